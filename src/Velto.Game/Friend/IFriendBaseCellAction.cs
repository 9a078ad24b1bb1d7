namespace Velto;

/// <summary>Who owns a simple row of a friend.</summary>
[Spare]
public interface IFriendBaseCellAction;
