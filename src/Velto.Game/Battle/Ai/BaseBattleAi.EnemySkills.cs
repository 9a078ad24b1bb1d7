/*
 * Chooses an enemy's next action from its master data and present state. GetExecuteEnemySkill is
 * the way in: a reserved skill whose time has come goes first, then the patterns in their order,
 * then a default chain, and confusion or charm may swap the result through Replace. A lone special
 * or charge skill passes through twice, first as a reservation with an execution time, later as an
 * action built by Fire. Null means that nothing is sent for now. The virtual aiming methods settle
 * the target, so a kind of battle can aim differently without touching the choice of skill.
 */
namespace Velto;

public abstract partial class BaseBattleAi
{
    /// <summary>What an enemy does next; one that is confused or charmed may lose himself in another skill.</summary>
    protected AiExecuteSkill? GetExecuteEnemySkill(BattleCharacter enemyCharacter, BattleRandom random)
    {
        var decision = GetExecuteEnemySkillWithoutConfusion(enemyCharacter, random);
        // Reservations pass unchanged, so a lone charge skill can be swapped only later, when Fire
        // brings it out. A decision that contains a special skill is left alone.
        if (
            decision is null
            || decision.IsReserve
            || !enemyCharacter.IsConfusion && !enemyCharacter.IsCharm
            || Uses(decision, SkillType.SPECIAL)
        )
            return decision;
        // Confusion is asked first and its answer is final, even a null that leaves the enemy idle
        // for this pass. Charm is asked only when confusion doesn't take hold.
        if (BattleUtility.IsConfusionSkill(enemyCharacter, random))
            return GetExecuteEnemyConfusionSkill(enemyCharacter, decision);
        return BattleUtility.IsCharmSkill(enemyCharacter, random) ? GetExecuteEnemyCharmSkill(enemyCharacter, decision) : decision;
    }

    /// <summary>
    /// The stronger attack power selects the pair of skill ids, and Replace picks the chain or the
    /// charge one according to the decision.
    /// </summary>
    AiExecuteSkill? GetExecuteEnemyConfusionSkill(BattleCharacter enemyCharacter, AiExecuteSkill aiExecuteSkill) =>
        IsPhysicalCharacter(enemyCharacter)
            ? Replace(
                enemyCharacter,
                aiExecuteSkill,
                VeltoConfig.INGAME_CONFUSION_ENEMY_CHAIN_PHYSICAL_SKILL_ID,
                VeltoConfig.INGAME_CONFUSION_ENEMY_CHARGE_PHYSICAL_SKILL_ID
            )
            : Replace(
                enemyCharacter,
                aiExecuteSkill,
                VeltoConfig.INGAME_CONFUSION_ENEMY_CHAIN_MAGIC_SKILL_ID,
                VeltoConfig.INGAME_CONFUSION_ENEMY_CHARGE_MAGIC_SKILL_ID
            );

    AiExecuteSkill? GetExecuteEnemyCharmSkill(BattleCharacter enemyCharacter, AiExecuteSkill aiExecuteSkill) =>
        IsPhysicalCharacter(enemyCharacter)
            ? Replace(
                enemyCharacter,
                aiExecuteSkill,
                VeltoConfig.INGAME_CHARM_ENEMY_CHAIN_PHYSICAL_SKILL_ID,
                VeltoConfig.INGAME_CHARM_ENEMY_CHARGE_PHYSICAL_SKILL_ID
            )
            : Replace(
                enemyCharacter,
                aiExecuteSkill,
                VeltoConfig.INGAME_CHARM_ENEMY_CHAIN_MAGIC_SKILL_ID,
                VeltoConfig.INGAME_CHARM_ENEMY_CHARGE_MAGIC_SKILL_ID
            );

    /// <summary>
    /// Rewrites the given decision in place: target, pattern index and action state stay, only the
    /// skill changes. Null if the decision has no skills, is neither chain nor charge, or the
    /// replacement can't be found or paid for.
    /// </summary>
    static AiExecuteSkill? Replace(BattleCharacter enemy, AiExecuteSkill decision, string chainId, string chargeId)
    {
        if (decision.ExecuteSkills is not { Length: > 0 } || decision.ExecuteSkillIndexes is not { Length: > 0 })
            return null;
        var isChain =
            Uses(decision, SkillType.CHAIN) || decision.ExecuteSkillIndexes.Contains(VeltoConfig.INGAME_ENEMY_AI_DEFENSE_SKILL_INDEX);
        if (!isChain && !Uses(decision, SkillType.CHARGE))
            return null;
        var skill = GameState.Utility.GetSkillDataFromMaster(isChain ? chainId : chargeId);
        // Only a chain replacement must be affordable: with 2 Kp against a cost of 3 the enemy
        // does nothing, while a charge replacement isn't checked.
        if (skill is null || isChain && enemy.Kp < skill.Kp)
            return null;
        // Both lists are replaced together, one entry each, so that index and skill go on naming
        // the same thing.
        decision.ExecuteSkillIndexes = [BattleUtility.EnemyJammingSkillIdToIndex(skill.SkillId)];
        decision.ExecuteSkills = [skill];
        return decision;
    }

    static bool Uses(AiExecuteSkill decision, SkillType type) => decision.ExecuteSkills?.Any(skill => skill.SkillType == type) == true;

    /// <summary>
    /// Equal powers count as physical.
    /// </summary>
    static bool IsPhysicalCharacter(BattleCharacter enemyCharacter) =>
        enemyCharacter.GetPhysicalAttackPower() >= enemyCharacter.GetMagicAttackPower();

    AiExecuteSkill? GetExecuteEnemySkillWithoutConfusion(BattleCharacter enemy, BattleRandom random)
    {
        // Comes before the reservation check, so even a skill that is due isn't fired from here
        // while the enemy can't act.
        if (enemy.EnemySkillSets is not { Length: > 0 } || enemy.EnemyAi is not { } ai || enemy.IsCanNotAct())
            return null;
        if (ai.patterns is { } patterns)
        {
            // A due reservation precedes the patterns. One still waiting blocks nothing here: the
            // enemy may use chains meanwhile, and TryPattern only refuses a second reservation.
            if (enemy.ReserveEnemySkillInfo is var reserved && reserved.IsReserved() && BattleDateTime.GetNow() >= reserved.ExecuteTime)
                return Fire(enemy, random);
            // The order of the master data is the priority: the first pattern with a decision
            // wins, and isOver ends the search without one.
            for (var i = 0; i < patterns.Length; i++)
            {
                var decision = TryPattern(enemy, ai, i, random, out var isOver);
                if (decision is not null || isOver)
                    return decision;
            }
        }
        return Usual(enemy, ai, random);
    }

    /// <summary>The announced skill, now that its time has come.</summary>
    AiExecuteSkill Fire(BattleCharacter enemy, BattleRandom random)
    {
        var reserved = enemy.ReserveEnemySkillInfo;
        // Rebuilt wholly from what was stored at the reservation, with no new look at trigger, Kp
        // or seals. IsReserve stays unset, which is what lets confusion and charm reach a charge
        // skill now.
        var decision = new AiExecuteSkill
        {
            ExecPatternIndex = reserved.AiPatternIndex,
            BattleActionState = StateOf(reserved.EnemySkill!),
            ExecuteSkills = [reserved.EnemySkill!],
            ExecuteSkillIndexes = [reserved.EnemySkillIndex],
            IsUpdateChargeSkillCooldownTime = true,
        };
        AimReserved(decision, enemy, random);
        return decision;
    }

    /// <summary>None when this pattern doesn't apply. It may also use up the enemy's turn without an action.</summary>
    AiExecuteSkill? TryPattern(BattleCharacter enemy, EnemyAiMasterResponseData ai, int index, BattleRandom random, out bool isOver)
    {
        // Stays false on each early return, so that the caller goes on to the next pattern.
        isOver = false;
        var pattern = ai.patterns[index];
        if (!enemy.IsExecuteAiSkillPattern(index, pattern.count, pattern.cool_down))
            return null;
        var trigger = GetEnemyAiTriggerResult(enemy, pattern.trigger, pattern.triggers);
        if (!trigger.TriggerResult)
            return null;
        // The draw yields an index into the chains. An index without a chain, or a chain without
        // entries, drops the pattern.
        if (
            pattern.chains.GetSafeValue(GameState.Utility.GetRouletteChoice(pattern.chains, static chain => chain.probability))
            is not { chain: { } entries } chain
        )
            return null;

        // The entries mix skill indexes with marker values. Markers must be dealt with before
        // Cost, which would take them for skill indexes.
        if (entries.Contains(VeltoConfig.INGAME_ENEMY_AI_LIMIT_RESET_SKILL_INDEX))
        {
            // With a usable charge skill there is nothing to lift, and a reservation must not be
            // disturbed; the pattern is then passed over without being counted.
            if (enemy.IsUseEnemyChargeSkill() || enemy.ReserveEnemySkillInfo.IsReserved())
                return null;
            enemy.ResetEnemyChargeSkillLimitEndTime();
            Count();
            isOver = true;
            return null;
        }
        if (entries.Contains(VeltoConfig.INGAME_ENEMY_AI_DEFENSE_SKILL_INDEX))
        {
            if (enemy.Kp < VeltoConfig.INGAME_DEFENSE_USE_KP)
                return null;
            Count();
            // The duration is in seconds: 3 becomes 3000 milliseconds.
            return new()
            {
                IsDefense = true,
                DefenseMilliSec = chain.duration * 1000,
                ExecPatternIndex = index,
                ExecuteSkillIndexes = [.. entries],
                BattleActionState = BattleActionState.DEFENSE,
            };
        }

        // The whole chain must be affordable at once. CheckExecuteChainSkill stands last, so it is
        // asked only about chains that have a skill and enough Kp.
        var (first, count, kp) = Cost(enemy, entries);
        if (first is null || enemy.Kp < kp || !CheckExecuteChainSkill(enemy, kp, random))
            return null;
        // Only a special or charge skill standing alone is announced; a charge skill followed by a
        // chain skill runs as an ordinary chain. The count covers existing skills, so an entry
        // without a skill beside a charge skill still leaves it alone.
        var isReserve = count == 1 && first.SkillType is SkillType.SPECIAL or SkillType.CHARGE;
        if (
            isReserve
            && (
                enemy.ReserveEnemySkillInfo.IsReserved()
                || (first.SkillType == SkillType.SPECIAL ? enemy.IsSpecialSeal : !enemy.IsUseEnemyChargeSkill() || enemy.IsChargeSkillSeal)
            )
        )
            return null;
        // Aim reads the first skill of its list; the check of `first` above guarantees that there
        // is one, since both lists drop the same entries.
        if (
            (
                isReserve
                    ? Restrict(first, enemy, trigger.BattleCharacter)
                    : Aim(GetEnemySkillList(enemy.EnemySkillSets, entries), enemy, trigger.BattleCharacter)
            )
            is not { } decision
        )
            return null;
        // All drawn entries are copied, also those that Cost passed over, so there may be more
        // indexes than skills.
        decision.ExecuteSkillIndexes = [.. entries];
        decision.ExecPatternIndex = index;
        decision.BattleActionState = BattleActionState.CHAIN_SKILL;
        if (!isReserve)
            return decision;

        if (chain.wait == 0)
            Log.Error($"EnemyAI wait time is default value!!!!  enemyAiId : {ai.enemy_ai_id} patternIndex : {index}");
        decision.IsReserve = true;
        decision.ReserveTime = BattleDateTime.GetNow();
        // The wait is in seconds, the default in milliseconds: a wait of 5 adds 5000, a wait of 0
        // adds the default as it stands.
        decision.ExecuteTime = BattleDateTime.AddMilliSeconds(
            decision.ReserveTime,
            chain.wait == 0 ? VeltoConfig.INGAME_DEFAULT_RESERVE_TIME : chain.wait * 1000
        );
        decision.BattleActionState = StateOf(first);
        return decision;

        // Other skills are counted by their command, for all members.
        void Count()
        {
            enemy.CountUpSkillPattern(index);
            enemy.UpdateSkillPatternCoolDownEndTime(index, pattern.cool_down);
        }
    }

    /// <summary>
    /// The fallback when no pattern decides. It needs the same Kp and chain check as a pattern, and
    /// also returns null if nobody can be aimed at.
    /// </summary>
    AiExecuteSkill? Usual(BattleCharacter enemy, EnemyAiMasterResponseData ai, BattleRandom random)
    {
        if (
            ai.default_chains.GetSafeValue(GameState.Utility.GetRouletteChoice(ai.default_chains, static chain => chain.probability))
            is not { chain: { } entries }
        )
        {
            Log.Error($"enemy default skill master is faild enemyCharacterId : {enemy.CharacterId}");
            return null;
        }
        var (_, count, kp) = Cost(enemy, entries);
        if (count == 0)
            Log.Error($"enemy default skill master is null or empty enemyCharacterId : {enemy.CharacterId}");
        // An empty chain costs 0 Kp and would pass the Kp test, so the count is tested by itself.
        if (count == 0 || enemy.Kp < kp || !CheckExecuteChainSkill(enemy, kp, random))
            return null;
        // Pattern index -1 says that no pattern stands behind this decision.
        var decision = new AiExecuteSkill
        {
            ExecuteSkills = GetEnemySkillList(enemy.EnemySkillSets, entries),
            ExecuteSkillIndexes = [.. entries],
            BattleActionState = BattleActionState.CHAIN_SKILL,
            ExecPatternIndex = -1,
        };
        return AimAtRandom(decision, enemy, random) ? decision : null;
    }

    /// <summary>
    /// Meant for announced skills. A chain skill would come out as IDLE, which is why chain
    /// decisions set their state themselves.
    /// </summary>
    static BattleActionState StateOf(ISkillData skill) =>
        skill.SkillType switch
        {
            SkillType.CHARGE => BattleActionState.CHARGE_SKILL,
            SkillType.SPECIAL => BattleActionState.SPECIAL_SKILL,
            _ => BattleActionState.IDLE,
        };

    /// <summary>Entries beyond the enemy's skills don't count.</summary>
    static (ISkillData? First, int Count, int Kp) Cost(BattleCharacter enemy, List<int> chain)
    {
        // With three skills costing 2, 4 and 3, the chain [0, 2, 9] gives the first skill, count 2
        // and 5 Kp. Repeated entries are paid for each time.
        ISkillData? first = null;
        int count = 0,
            kp = 0;
        foreach (var index in chain)
            if (enemy.EnemySkillSets.GetSafeValue(index) is { } skill)
            {
                first ??= skill;
                count++;
                kp += skill.Kp;
            }
        return (first, count, kp);
    }

    /// <summary>
    /// Keeps order and repetitions and leaves out the entries that Cost leaves out, so the skills
    /// are those that were paid for.
    /// </summary>
    static ISkillData[] GetEnemySkillList(ISkillData[] enemySkillSet, List<int> chainSkills) =>
        [.. chainSkills.Select(index => enemySkillSet.GetSafeValue(index)).OfType<ISkillData>()];

    // ---- at whom: users in most battles, characters in the labyrinth

    /// <summary>At the one whom the announcement named; if he is gone, at somebody else.</summary>
    protected virtual void AimReserved(AiExecuteSkill decision, BattleCharacter enemy, BattleRandom random)
    {
        // Without a named user the decision goes out with no target set here.
        if (enemy.ReserveEnemySkillInfo.TargetBattleUserId is not { } id)
            return;
        var target = enemy.BattleUser.BattleParty.BattleData.GetBattleUser(id);
        decision.TargetBattleUser = target?.IsAlive == true ? target : GetNpcRandomTargetBattleUser(enemy, random);
    }

    /// <summary>
    /// The first skill alone decides the target for the whole chain, so the list must not be empty.
    /// </summary>
    protected virtual AiExecuteSkill Aim(ISkillData[] skills, BattleCharacter executeCharacter, BattleCharacter? named) =>
        new() { ExecuteSkills = skills, TargetBattleUser = GetTargetBattleUser(skills[0], executeCharacter, named?.BattleUser) };

    /// <summary>
    /// Sets the target and reports whether there was one; on false, Usual drops the decision.
    /// </summary>
    protected virtual bool AimAtRandom(AiExecuteSkill decision, BattleCharacter executeCharacter, BattleRandom random) =>
        (decision.TargetBattleUser = GetNpcRandomTargetBattleUser(executeCharacter, random)) is not null;

    protected static BattleUser? GetNpcRandomTargetBattleUser(BattleCharacter execCharacter, BattleRandom random) =>
        BattleUtility.RandomSelect(execCharacter.BattleUser.BattleParty.GetOtherBattleParty().GetAliveUsers(), random);
}
