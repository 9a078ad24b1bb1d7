namespace Velto;

/// <summary>A line of a calendar's guide and the gesture that goes with it.</summary>
public sealed record LogincampaignCharacterInfo
{
    public CommonAnimType motion;
    public CharacterDefine.Face face;
    public string message = "";
}
