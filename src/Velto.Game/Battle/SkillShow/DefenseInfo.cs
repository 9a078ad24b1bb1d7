namespace Velto;

/// <summary>A defense that is to be shown, or its end.</summary>
public class DefenseInfo
{
    public string UserId { get; set; } = "";
    public string ExecuteBattheCharaId { get; set; } = "";
    public DefenseState State { get; set; }

    /// <summary>The player at this machine gave the sign.</summary>
    public bool IsMyTrigger { get; set; }
}
