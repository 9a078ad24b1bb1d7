namespace Velto.Server;

/// <summary>What the services remember of a player beyond what the client is ever told.</summary>
public sealed class PlayerNotes
{
    /// <summary>The game day, counted from 1970, on which daily counts were last cleared.</summary>
    public long Day;

    /// <summary>Who shows this ticket is this player, until the next login.</summary>
    public string? Ticket;
}
