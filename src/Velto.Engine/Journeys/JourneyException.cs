namespace Velto;

/// <summary>A step that a player could not have done, with what stood in the way.</summary>
public sealed class JourneyException(string message) : Exception(message);
