namespace Velto;

/// <summary>Who owns a simple row of a friend.</summary>
public interface IFriendBaseCellAction;
