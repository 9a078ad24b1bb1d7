#nullable disable
namespace Velto;

/// <summary>Everything that worked on a fighter.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class BattleSnapshotBuff
{
    public BattleSnapshotPassiveBuff[] WeaponSelfPassiveBuffs { get; set; }
    public BattleSnapshotPassiveBuff[] CharacterSelfPassiveBuffs { get; set; }
    public BattleSnapshotPassiveBuff[] CharacterDeckPassiveBuffs { get; set; }
    public BattleSnapshotActiveBuff[] CharacterSelfActiveBuffs { get; set; }
    public BattleSnapshotActiveBuff[] CharacterOtherActiveBuffs { get; set; }
    public BattleSnapshotActiveBuff[] CharacterDeckActiveBuffs { get; set; }
    public BattleSnapshotActiveBuff[] Debuffs { get; set; }
    public BattleSnapshotActiveBuff[] Jammings { get; set; }
    public int BlindCount { get; set; }
    public int PoisonCount { get; set; }
    public int ParalysisCount { get; set; }
    public int ConfusionCount { get; set; }
    public int CurseCount { get; set; }
    public int SpecialSealCount { get; set; }
    public int ChargeSkillSealCount { get; set; }
    public int BuffCleanseCount { get; set; }
    public string[] DeletedIdsByEffectType { get; set; }
    public int FaintCount { get; set; }
    public int FrozenCount { get; set; }
    public int DizzyCount { get; set; }
    public int BurnCount { get; set; }
    public int CharmCount { get; set; }
    public int DeathSentenceCount { get; set; }
    public int DebuffIncreaseCount { get; set; }
    public BattleSnapshotPassiveBuff[] WeaponDeckPassiveBuffs { get; set; }
}
