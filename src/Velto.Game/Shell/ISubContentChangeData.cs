namespace Velto;

/// <summary>What a content opens with; only the content itself knows the class.</summary>
public interface ISubContentChangeData;
