namespace Velto;

/// <summary>Set while the game talks to its server.</summary>
public class ConnectingDisplayData;
