namespace Velto.Server;

/// <summary>Tables that only the services read; they stand in the same files as the master tables.</summary>
public sealed class ServerTables
{
}
