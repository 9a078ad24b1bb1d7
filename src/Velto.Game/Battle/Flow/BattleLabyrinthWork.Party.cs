namespace Velto;

// All characters stand in front. The player turns their heads and chooses their temper; the rest they do themselves.
public partial class BattleLabyrinthWork
{
    long _changeAiStartTime,
        _changeAiEndTime;

    // ---- at whom

    public override void SetTargetting(int randomSeed)
    {
        var random = new BattleRandom(randomSeed);
        foreach (var enemy in CurrentEnemyParty.GetBattleCharacters(false))
            enemy.SetTargettingBattleCharacter(GetTargettingCharacter(enemy, random));
        var target = CurrentEnemyParty.GetAliveCharacters().FirstOrDefault();
        Mark(target);
        if (target is null)
            return;
        foreach (var character in GetMyBattleUser().BattleCharacters)
            character.SetTargettingBattleCharacter(target);
    }

    /// <summary>The player sees one enemy marked.</summary>
    void Mark(BattleCharacter? target)
    {
        foreach (var enemy in CurrentEnemyParty.GetBattleCharacters(true))
            enemy.IsTargetedEnemy = enemy == target;
    }

    /// <summary>Rather somebody against whose element he is strong.</summary>
    public BattleCharacter? GetTargettingCharacter(BattleCharacter character, BattleRandom? random)
    {
        var candidates = GetTargettingCharacters(
            character.IsEnemy() ? PlayerParty : CurrentEnemyParty,
            character.Attribute.GetStrongAttribute(character.IsPlayer())
        );
        return random is null ? candidates.FirstOrDefault()
            : candidates.Count == 0 ? null
            : candidates[random.Next(candidates.Count)];
    }

    public List<BattleCharacter> GetTargettingCharacters(BattleParty targetParty, Attribute strongAttr) =>
        targetParty.GetAliveCharactersByAttribute(strongAttr, true).ToList() is { Count: > 0 } weak
            ? weak
            : [.. targetParty.GetBattleCharacters(true).Where(static character => !character.IsDead())];

    IEnumerable<BattleCharacter> Fighters => PlayerParty.GetBattleCharacters(false);

    /// <summary>The next enemy on that side of the one whom the party fights now.</summary>
    public BattleCharacter? GetTargettingBattleCharacter(TargetingChangeType targetingChangeType) =>
        CurrentEnemyParty.GetAliveCharacters().Skip(1).Any()
        && Array.Find(MyBattleUser.BattleCharacters, static character => !character.IsDead())
            is { TargettingBattleCharacter: not null } first
            ? GetTargettingBattleCharacter(first, targetingChangeType)
            : null;

    public override void ChangeTarget(TargetingChangeType targetingChangeType, OnSent? onComplete = null, Action? onExecutedCommand = null)
    {
        if (GetTargettingBattleCharacter(targetingChangeType) is not { } target)
        {
            Refuse(onComplete, onExecutedCommand);
            return;
        }
        // Nothing is shown before the rules have it, so there is nothing to wait for once it is sent. Here true means that all went well.
        ChangeTargetCharaAll(
            target.Id,
            isSent =>
            {
                onComplete?.Invoke(isSent);
                onExecutedCommand?.Invoke();
            }
        );
    }

    public override void ChangeTargetCharaAll(string targetCharaId, Action<bool>? onComplete = null)
    {
        if (GetBattleCharacter(targetCharaId) is not { } target || !target.IsEnemy())
        {
            onComplete?.Invoke(false);
            return;
        }
        Mark(target);
        Run(ChangeTargetCharas([.. Fighters.Where(static character => !character.IsDead())], target, onComplete));
    }

    /// <summary>Whoever fought him goes on with the one whom the player has marked.</summary>
    public override void AutoChangePlayerTarget(string deadCharacterId, Action<bool>? onComplete = null)
    {
        var standing = CurrentEnemyParty.GetAliveCharacters().ToList();
        if ((standing.Find(static enemy => enemy.IsTargetedEnemy) ?? standing.FirstOrDefault()) is not { } target)
            return;
        Mark(target);
        var movers = Fighters.Where(character => character.TargettingBattleCharacter?.Id == deadCharacterId).ToList();
        if (movers.Count == 0)
            onComplete?.Invoke(true);
        else
            Run(ChangeTargetCharas(movers, target, onComplete));
    }

    // ---- everybody is active

    protected override bool IsActiveLogic(bool isFront) => true;

    public override void InitBattleCharacters()
    {
        foreach (var character in Fighters)
            character.BattleStartInitialization();
        foreach (var character in Fighters)
            ActiveStartInitialization(character);
        foreach (var enemy in CurrentEnemyParty.GetActiveBattleCharacters())
        {
            enemy.BattleStartInitialization();
            ActiveStartInitialization(enemy);
        }
    }

    public override void ActiveStartInitialization(BattleParty battleParty)
    {
        foreach (var character in battleParty.GetBattleCharacters(false))
            ActiveStartInitialization(character);
    }

    // The strategy's share goes into the rate: most frames bring a single point, of which there is no third.
    protected override int RecoverKpLogic(BattleCharacter character, ref long kpCheckTime) =>
        RecoverKp(
            character,
            ref kpCheckTime,
            true,
            (1 + character.CurrentAiTypeKpBonusRate)
                * (character.ActionState == BattleActionState.DEFENSE ? VeltoConfig.INGAME_KP_DEFENSE_CHARACTER_RATE : 1)
        );

    protected override void EnemySkillReserveLogic(ReserveEnemySkillInfo reserveEnemySkill, BattleSnapshotCharacter snapshot)
    {
        var stored = snapshot.ReserveEnemySkill;
        reserveEnemySkill.ReserveTargetChara(
            stored.AiPatternIndex,
            stored.EnemySkillIndex,
            stored.TargetBattleCharacterId,
            stored.ReserveTime,
            stored.ExecuteTime
        );
    }

    /// <summary>Whoever steps back lets go of what he was about to do.</summary>
    public override void ChangeCharaAfterTask(BattleUser targetBattleUser, BattleCharacter beforeBattleCharacter)
    {
        if (!targetBattleUser.IsMyUser || targetBattleUser.IsAuto)
            return;
        var party = targetBattleUser.BattleParty;
        if (party.CrossWaitCharacters.Exists(waiting => waiting.Id == beforeBattleCharacter.Id))
            CrossWait(beforeBattleCharacter, beforeBattleCharacter.Id != party.CrossWaitParentBattleCharacter?.Id, true);
        SpRegenerationEnd(beforeBattleCharacter);
        Defense(beforeBattleCharacter, DefenseState.CANCEL, null, null);
    }

    public override void ResetBattleActionState()
    {
        foreach (var character in Fighters)
            character.InterruptAiExecute = false;
        base.ResetBattleActionState();
    }

    // ---- what time brings to them

    protected override void CheckCrossSpecialSkillCommand()
    {
        if (PlayerParty.CrossWaitCount == 0)
            return;
        foreach (var character in PlayerParty.CrossWaitCharacters)
            if (PlayerParty.CheckCrossWaitCancel(character))
            {
                CrossWait(character, character.Id != PlayerParty.CrossWaitParentBattleCharacter?.Id, true);
                return;
            }
    }

    protected override void CheckAndSendExpireBuffCommand()
    {
        foreach (var enemy in CurrentEnemyParty.GetActiveBattleCharacters())
            CheckAndSendExprireBuffCommand(enemy);
        foreach (var user in PlayerParty.ActiveBattleUsers)
        foreach (var character in user.BattleCharacters)
            CheckAndSendExprireBuffCommand(character);
    }

    protected override void CheckPoisonAndRegeneCommand()
    {
        foreach (var enemy in CurrentEnemyParty.GetActiveBattleCharacters())
            CheckTicks(enemy);
        foreach (var user in PlayerParty.ActiveBattleUsers)
        foreach (var character in user.BattleCharacters)
            CheckTicks(character);
    }

    // ---- their temper

    public override BattleAiTypeInfo? AiTypeInfo => BattleData?.CurrentBattleAiTypeInfo;
    public override BattleAiType AiType => AiTypeInfo?.aiType ?? BattleAiType.NONE;

    public override void SetBattleAiType(BattleAiType aiType)
    {
        if (PlayerParty is null || aiType == AiType)
            return;
        _changeAiStartTime = BattleDateTime.GetNow();
        _changeAiEndTime = BattleDateTime.AddMilliSeconds(
            _changeAiStartTime,
            (int)(VeltoConfig.INGAME_LABYRINTH_STRATEGY_COOLDOWN_TIME * 1000)
        );
        BattleData.CurrentBattleAiTypeInfo = GetAiTypeInfo(aiType);
        if (AiTypeInfo is null)
            Log.Error("Cannot get CurrentAiBonus");
        else
            foreach (var character in PlayerParty.GetBattleCharacters(true))
                character.SetBattleAiType(AiTypeInfo);
    }

    public override BattleAiTypeInfo? GetAiTypeInfo(BattleAiType aiType)
    {
        var words = GameState.Utility;
        return !ServiceContainer.VeltoMasterToDictionaryManager.LabyrinthTacticsPatternMasterMap.SafeTryGetValue(
            words.BattleAiTypeEnumToString(aiType),
            out var row
        )
            ? null
            : new()
            {
                aiType = aiType,
                attackRate = words.ConvertRateCommonSettings(row.parameters.attack),
                defenseRate = words.ConvertRateCommonSettings(row.parameters.defense),
                kpRate = words.ConvertRateCommonSettings(row.parameters.kp),
            };
    }

    /// <summary>The seconds until it may be changed again.</summary>
    public override float GetChangeAiTypeCoolDownGauge()
    {
        var now = BattleDateTime.GetNow();
        return now >= _changeAiEndTime || _changeAiStartTime == 0 || _changeAiStartTime >= _changeAiEndTime
            ? 0
            : VeltoConfig.INGAME_LABYRINTH_STRATEGY_COOLDOWN_TIME - Math.Max(now - _changeAiStartTime, 0) / 1e7f;
    }
}
