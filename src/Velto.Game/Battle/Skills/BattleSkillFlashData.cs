namespace Velto;

/// <summary>The skill that a fighter learns by a flash once the battle has come to a certain wave.</summary>
public class BattleSkillFlashData
{
    public BattleSkillFlashData(string characterId, int waveIndex, string flashSkillId)
    {
        CharacterId = characterId;
        WaveIndex = waveIndex;
        FlashSkill = GameState.Utility.GetSkillDataFromMaster(flashSkillId);
        SkillType = FlashSkill?.SkillType ?? SkillType.NONE;
    }

    public string CharacterId { get; }
    public int WaveIndex { get; }
    public ISkillData? FlashSkill { get; }
    public SkillType SkillType { get; }

    public bool IsHit(int wave, string executeCharacterId, SkillType executeSkillType) =>
        FlashSkill is not null && wave >= WaveIndex && executeCharacterId == CharacterId && executeSkillType == SkillType;
}
