namespace Velto;

/// <summary>Everything that one use of a skill brings about. Nothing has changed yet: it is shown first and applied then.</summary>
public interface IBattleSkillResult
{
    BattleCharacter ExecuteBattleCharacter { get; }
    int UseKp { get; }
    int UseSp { get; }
    int GainSp { get; }

    /// <summary>A new skill was learned by it.</summary>
    bool SkillFlash { get; }
    bool Quick { get; }
    bool ConfusionAttack { get; }
    int Gear { get; }
    bool IsPlayerAi { get; }
    SkillType SkillType { get; }
    ISkillResult[] SkillResultList { get; }

    /// <summary>The skill that was really used; none for a defense.</summary>
    ISkillData? ExecuteSkillData { get; set; }
    bool IsDefneseExecute { get; }

    /// <summary>With all damage to one target as one.</summary>
    IBattleSkillResult UnitDamageSkillResult();
}
