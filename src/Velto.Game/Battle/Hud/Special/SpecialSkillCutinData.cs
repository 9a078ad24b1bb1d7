namespace Velto;

/// <summary>What a cut-in shows of one who joins a cross.</summary>
public class SpecialSkillCutinData
{
    public string assetId = "";
    public int limitBreak;
    public Attribute attribute;
    public string? charaVoiceId;
}
