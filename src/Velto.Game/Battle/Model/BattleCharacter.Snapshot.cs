namespace Velto;

public partial class BattleCharacter
{
    public BattleSnapshotCharacter GetBattleSnapshotCharacter() =>
        new()
        {
            Id = Id,
            Index = Index,
            Hp = Hp,
            Kp = Kp,
            KpCheackTime = _kpCheckTime, // after the KP, whose reading moves it
            Sp = _sp,
            MaxHp = Param.Hp,
            BreakPoint = _breakPoint,
            BreakEndTime = _breakEndTime,
            BreakCount = _isBreak ? 1 : 0, // a member that doesn't know of the break would count other damage
            // Copies: the record may be packed on another thread while the battle goes on.
            SkillPatternCoolDownEndTimeDic = new(_skillPatternCoolDownEndTimeDic),
            UsedSkillPatternCountDic = new(_usedSkillPatternCountDic),
            IsFront = IsFront,
            IsPassiveExecute = IsPassiveExecute,
            IsPassiveActiveSkillExecute = IsPassiveActiveSkillExecute,
            ActionState = (int)ActionState,
            Hate = Hate,
            EnemyChargeSkillLimitEndTime = _enemyChargeSkillLimitEndTime,
            LastPoisonDamageTime = _lastCheckPoisonDamageTime,
            LastRegenerationTime = _lastCheckRegenerationTime,
            IsBattleStartInitialization = _isBattleStartInitialization,
            Sequence = Sequence,
            IsSkillFlash = IsSkillFlash,
            CooldownIncreaseCount = CooldownIncreaseCount,
            TargettingBattleCharacterId = TargettingBattleCharacter?.Id,
            ChargeSkills = ChargeSkill is { Length: > 0 }
                ? [.. ChargeSkill.Where(skill => skill is not null).Select(skill => skill.GetBattleSnapshotChargeSkill())]
                : null,
            Buff = Buff.GetBattleSnapshotBuff(),
            ReserveEnemySkill =
                ReserveEnemySkillInfo is { } reserved && reserved.IsReserved()
                    ? new()
                    {
                        EnemySkillIndex = reserved.EnemySkillIndex,
                        AiPatternIndex = reserved.AiPatternIndex,
                        TargetBattleUserId = reserved.TargetBattleUserId,
                        TargetBattleCharacterId = reserved.TargetBattleCharacterId,
                        ExecuteTime = reserved.ExecuteTime,
                        ReserveTime = reserved.ReserveTime,
                    }
                    : null,
            LastCrossWaitAddedTime = LastCrossWaitAddedTime,
        };

    public void ApplySnapshot(BattleSnapshotCharacter? snapshot)
    {
        if (snapshot is null)
            return;
        // The player's own characters start anew: what they were doing was lost with the screen that showed it.
        ActionState = BattleUser.IsMyUser ? BattleActionState.IDLE : (BattleActionState)snapshot.ActionState;
        _breakEndTime = snapshot.BreakEndTime;
        _breakPoint = snapshot.BreakPoint;
        _isBreak = snapshot.BreakCount > 0;
        _enemyChargeSkillLimitEndTime = snapshot.EnemyChargeSkillLimitEndTime;
        Hate = snapshot.Hate;
        Index = snapshot.Index;
        IsFront = snapshot.IsFront;
        IsPassiveExecute = snapshot.IsPassiveExecute;
        IsPassiveActiveSkillExecute = snapshot.IsPassiveActiveSkillExecute;
        _kp = snapshot.Kp;
        _kpCheckTime = snapshot.KpCheackTime;
        _lastCheckPoisonDamageTime = snapshot.LastPoisonDamageTime;
        _lastCheckRegenerationTime = snapshot.LastRegenerationTime;
        Param = new ParameterData(Param) { Hp = snapshot.MaxHp };
        _skillPatternCoolDownEndTimeDic = snapshot.SkillPatternCoolDownEndTimeDic ?? [];
        _sp = snapshot.Sp;
        Hp = snapshot.Hp;
        _usedSkillPatternCountDic = snapshot.UsedSkillPatternCountDic ?? [];
        Buff.ApplySnapshot(snapshot.Buff);
        _isBattleStartInitialization = snapshot.IsBattleStartInitialization;
        Sequence = snapshot.Sequence;
        IsSkillFlash = snapshot.IsSkillFlash;
        CooldownIncreaseCount = snapshot.CooldownIncreaseCount;
        TargettingBattleCharacter = BattleUser.BattleParty.GetOtherBattleParty()?.GetBattleCharacter(snapshot.TargettingBattleCharacterId);
        if (IsSkillFlash && BattleUser.IsMyUser)
            BattleUser.BattleParty.BattleData.BattleMyScore?.SetSkillFlash(CharacterId);
        if (snapshot.ChargeSkills is { Length: > 0 } stored && ChargeSkill is { Length: > 0 })
            ChargeSkill = [.. stored.Select(Restore).OfType<ChargeSkillData>()];
        if (snapshot.ReserveEnemySkill is null)
            ReserveEnemySkillInfo.Cancel();
        else
            EnemySkillReserveDelegate?.Invoke(ReserveEnemySkillInfo, snapshot);
        LastCrossWaitAddedTime = snapshot.LastCrossWaitAddedTime;

        ChargeSkillData? Restore(BattleSnapshotChargeSkill entry)
        {
            var skill = Array.Find(ChargeSkill, skill => skill.Index == entry.Index);
            skill?.ApplySnapshot(entry, IsFront, _ctBackRate, CooldownBonus);
            return skill;
        }
    }
}
