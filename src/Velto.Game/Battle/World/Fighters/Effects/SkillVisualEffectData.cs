namespace Velto;

/// <summary>What a skill has done and who used it, for the effects on its targets.</summary>
public struct SkillVisualEffectData(
    ISkillData? skillData,
    ISkillResult[]? skillResults,
    InGameCharacter executeChara,
    bool disableHitEffect = false
)
{
    public ISkillData? skillData = skillData;
    public ISkillResult[]? skillResults = skillResults;
    public int charaLv = executeChara.CharaLv;
    public Attribute charaAttr = executeChara.CharaAttr;
    public Rarity charaRarity = executeChara.CharaRarity;
    public bool isPlayer = executeChara.IsPlayerCharacter;

    /// <summary>The blows have been shown one by one already.</summary>
    public bool disableHitEffect = disableHitEffect;
    public InGameCharacter executeChara = executeChara;
}
