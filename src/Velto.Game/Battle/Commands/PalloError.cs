namespace Velto;

/// <summary>The room has not answered to a command in time.</summary>
public class PalloError
{
    /// <summary>Sends the same record again.</summary>
    public Action? Retry { get; set; }

    /// <summary>How often it has happened to this record, this time included.</summary>
    public int RetryCount { get; set; }
    public CommandType ErrorCommandType { get; set; }
    public string ErrorCommandId { get; set; } = "";
}
