namespace Velto.Server;

/// <summary>Other services keep the players of this folder: two would overwrite each other's work.</summary>
public sealed class AlreadyRunningException(string folder, Exception cause)
    : IOException($"The services are running already for the players in {folder}.", cause);
