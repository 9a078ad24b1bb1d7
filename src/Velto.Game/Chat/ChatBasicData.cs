namespace Velto;

/// <summary>What every chat message tells about its sender. Other players read these names.</summary>
public class ChatBasicData
{
    public string name = "";
    public string leaderAssetId = "";
    public int leaderRarity;
    public int limitBreakCount;
}
