namespace Velto;

/// <summary>A command that must be over before the next one begins.</summary>
public interface ICommandEvent;
