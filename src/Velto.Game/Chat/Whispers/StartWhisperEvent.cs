namespace Velto;

/// <summary>The player wants to talk to somebody alone.</summary>
public class StartWhisperEvent
{
    public required string userId;
    public string? userName;
    public string? leaderAssetId;
    public Rarity leaderRarity;
    public int limitBreakCount;
}
