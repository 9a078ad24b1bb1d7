namespace Velto;

/// <summary>What the player himself did in a battle. It is kept on this machine, so that an interrupted battle goes on counting.</summary>
public class BattleMyScore
{
    public string BattleId { get; set; } = "";
    public bool IsSkillFlash { get; set; }
    public string? SkillFlashCharacterId { get; set; }
    public int SpecialAttackCount { get; set; }
    public int CrossSpecialAttackCount { get; set; }
    public int QuickCount { get; set; }

    /// <summary>Said something in the battle's chat.</summary>
    public bool IsTalk { get; set; }
    public bool IsCharacterChange { get; set; }
    public int CharacterChangeCount { get; set; }
    public int UseAllKp { get; set; }
    public int UseDefenseKp { get; set; }
    public int MaxDamage { get; set; }
    public bool IsAuto { get; set; }
    public int DefenseCount { get; set; }

    public BattleMyScore() { }

    public BattleMyScore(string battleId)
    {
        BattleId = battleId;
        if (
            VeltoUserDataStorageUtility.GetStorage<BattleMyScore>(VeltoUserDataStorageKey.BATTLE_SCORE) is not { } stored
            || stored.BattleId != battleId
        )
            return;
        IsCharacterChange = stored.IsCharacterChange;
        IsSkillFlash = stored.IsSkillFlash;
        SkillFlashCharacterId = stored.SkillFlashCharacterId;
        IsTalk = stored.IsTalk;
        QuickCount = stored.QuickCount;
        SpecialAttackCount = stored.SpecialAttackCount;
        CrossSpecialAttackCount = stored.CrossSpecialAttackCount;
        UseAllKp = stored.UseAllKp;
        UseDefenseKp = stored.UseDefenseKp;
        MaxDamage = stored.MaxDamage;
        IsAuto = stored.IsAuto;
        DefenseCount = stored.DefenseCount;
    }

    public void SaveStrage() => VeltoUserDataStorageUtility.SaveStorage(VeltoUserDataStorageKey.BATTLE_SCORE, this);

    /// <summary>Only the first time counts.</summary>
    public void SetSkillFlash(string characterId)
    {
        if (IsSkillFlash)
            return;
        IsSkillFlash = true;
        SkillFlashCharacterId = characterId;
        SaveStrage();
    }

    public void IncrQuickCount()
    {
        QuickCount++;
        SaveStrage();
    }

    public void IncrSpecialAttackCount()
    {
        SpecialAttackCount++;
        SaveStrage();
    }

    public void IncrDefenseCount()
    {
        DefenseCount++;
        SaveStrage();
    }

    // These change often; the next save takes them along.
    public void IncrCrossSpecialAttackCount() => CrossSpecialAttackCount++;

    public void SetDamage(int damage) => MaxDamage = Math.Max(MaxDamage, damage);

    public void IncrUseKp(int useKp, bool isDefense)
    {
        UseAllKp += useKp;
        if (isDefense)
            UseDefenseKp += useKp;
    }

    public void SetTalk()
    {
        if (IsTalk)
            return;
        IsTalk = true;
        SaveStrage();
    }

    public void SetAuto()
    {
        if (IsAuto)
            return;
        IsAuto = true;
        SaveStrage();
    }

    public void IncrCharacterChangeCount()
    {
        CharacterChangeCount++;
        if (IsCharacterChange)
            return;
        IsCharacterChange = true;
        SaveStrage();
    }
}
