/*
 * Turns commands for chain, charge, special, passive and enemy skills, defence and swaps into
 * result objects. The overloads that take a command or only a character look up the skill and hand
 * it on; those that take a skill check whether it can be used, build one BattleRandom from the
 * seed and let ExecuteActiveSkill work out the effects. Costs and gains in KP and SP are written
 * into the result, not booked here. What these methods do change themselves is the passive marks
 * of a character, an enemy's reserved skill and the auto mark of the player's score.
 */
namespace Velto;

// What fighters can do. Whoever can't do it now gets none.
public partial class BattleSkill
{
    /// <summary>
    /// SELF in a skill means the attribute of whoever uses it.
    /// </summary>
    static Attribute AttributeOf(ISkillData skill, BattleCharacter executer) =>
        skill.Attribute == Attribute.SELF ? executer.Attribute : skill.Attribute;

    /// <summary>
    /// Burn damage to the executor goes behind the skill's own results. It is added to the list
    /// passed in; with neither results nor burn the array is empty, not null.
    /// </summary>
    ISkillResult[] WithBurn(List<SkillResult>? results, BattleCharacter executer)
    {
        if (GetBurnDamageSkillResult(executer) is { } burn)
            (results ??= []).Add(burn);
        return [.. results ?? []];
    }

    // That auto play has helped is remembered for the player's own records.
    static T Played<T>(T result, BattleCharacter executer)
    {
        // The result passes through unchanged, so a call can wrap the whole expression; as the
        // argument is built first, the mark comes after the skill has been worked out.
        if (executer.BattleUser is { IsMyUser: true, IsAuto: true } user)
            user.BattleParty.BattleData.BattleMyScore?.SetAuto();
        return result;
    }

    /// <summary>The confused and the charmed may do something else than they meant to. Only they draw.</summary>
    ISkillData? GetJammedSkill(
        BattleCharacter character,
        BattleRandom random,
        string confusedPhysical,
        string confusedMagic,
        string charmedPhysical,
        string charmedMagic
    )
    {
        // Charm is looked at only if confusion has not struck, so confusion wins when both apply,
        // and fewer draws may be made.
        var isConfused = BattleUtility.IsConfusionSkill(character, random);
        if (!isConfused && !BattleUtility.IsCharmSkill(character, random))
            return null;
        // Without a weapon the physical skill is taken. A confused character with a magic weapon
        // gets confusedMagic. If no such skill is found, the null makes callers go on with the
        // intended one.
        var isMagic = character.AttackWeapon is { } weapon && WeaponDataManager.IsMagicSkillWeaponCategory(weapon.Category);
        return GameState.Utility.GetSkillDataFromMaster(
            isConfused
                ? isMagic
                    ? confusedMagic
                    : confusedPhysical
                : isMagic
                    ? charmedMagic
                    : charmedPhysical
        );
    }

    // ---- chain skills, paid with KP

    public IBattleSkillResult? ExecuteChainSkill(BattleCharacter? executeBattleCharacter, IChainSkillCommandData? command) =>
        executeBattleCharacter is null || command is null
            ? null
            : ExecuteChainSkill(
                command.IsQuick,
                executeBattleCharacter.ChainSkill.GetSafeValue(command.Gear)?.SkillData,
                command.Gear,
                executeBattleCharacter,
                command.IsPlayerAi,
                command.RandomSeed
            );

    /// <summary>
    /// Settles which skill is really used: a jammed one first, then one learned in this moment,
    /// else the chosen one. The overload with useKp then carries it out.
    /// </summary>
    public IBattleSkillResult? ExecuteChainSkill(
        bool isQuick,
        ISkillData? inputSkill,
        int gear,
        BattleCharacter executeCharacter,
        bool isPlayerAi,
        int randomSeed
    )
    {
        if (inputSkill is null || executeCharacter.IsCanNotAct())
            return null;
        // The same random serves the jam check and the effects, so one draw more or less here
        // shifts all that follow.
        var random = new BattleRandom(randomSeed);
        var jammed = GetJammedSkill(
            executeCharacter,
            random,
            VeltoConfig.INGAME_CONFUSION_CHAIN_PHYSICAL_SKILL_ID,
            VeltoConfig.INGAME_CONFUSION_CHAIN_MAGIC_SKILL_ID,
            VeltoConfig.INGAME_CHARM_CHAIN_PHYSICAL_SKILL_ID,
            VeltoConfig.INGAME_CHARM_CHAIN_MAGIC_SKILL_ID
        );
        // What is learned in this moment costs nothing.
        if (jammed is null && executeCharacter.GetSkillFlash(inputSkill.SkillType) is { } learned)
            return ExecuteChainSkill(isQuick, true, learned, gear, 0, executeCharacter, isPlayerAi, random);
        // The cost is that of the skill really used, so a jammed skill is paid at its own price
        // and not at that of the chosen one.
        var skill = jammed ?? inputSkill;
        return ExecuteChainSkill(
            isQuick,
            false,
            skill,
            gear,
            GetUseKp(skill, isQuick, executeCharacter),
            executeCharacter,
            isPlayerAi,
            random
        );
    }

    /// <summary>
    /// Takes skill and cost as settled: it neither checks whether the character can act nor looks
    /// for jamming again.
    /// </summary>
    public BattleSkillResult? ExecuteChainSkill(
        bool isQuick,
        bool isSkillFlash,
        ISkillData execSkill,
        int gear,
        int useKp,
        BattleCharacter executeCharacter,
        bool isPlayerAi,
        BattleRandom random
    )
    {
        // Without effects there is no result and so no cost. This is checked before burn is added,
        // or burn alone would pass for a successful skill.
        if (
            ExecuteActiveSkill(executeCharacter, execSkill, AttributeOf(execSkill, executeCharacter), gear, random)
            is not { Count: > 0 } results
        )
            return null;
        return Played(
            new BattleSkillResult
            {
                ExecuteBattleCharacter = executeCharacter,
                SkillFlash = isSkillFlash,
                ExecuteSkillData = execSkill,
                GainSp = BattleSkillUtils.GetGainSpForSkill(execSkill, executeCharacter),
                UseKp = useKp,
                SkillResultList = WithBurn(results, executeCharacter),
                SkillType = SkillType.CHAIN,
                Quick = isQuick,
                Gear = gear,
                IsPlayerAi = isPlayerAi,
                ConfusionAttack = IsConfusionAttack(execSkill.SkillId),
            },
            executeCharacter
        );
    }

    // ---- charge skills, which take time to come back

    public IBattleSkillResult? ExecuteChargeSkill(BattleCharacter? executeBattleCharacter, IChargeSkillCommandData? command)
    {
        // A missing command ends quietly, while an index without a charge skill is logged as an
        // error.
        if (executeBattleCharacter is null || command is null)
            return null;
        if (executeBattleCharacter.ChargeSkill.GetSafeValue(command.ExecuteSkillIndex) is { } slot)
            return ExecuteChargeSkill(slot.SkillData, executeBattleCharacter, command.IsPlayerAi, command.RandomSeed);
        Log.Error(
            $"ExecuteChargeSKill is Failure! target chargeSkill is not found : {command.ExecuteCharacterId} index : {command.ExecuteSkillIndex}"
        );
        return null;
    }

    /// <summary>
    /// Being sealed stops charge skills as well as being unable to act. Unlike a chain skill, one
    /// without effects still gives a result, whose list then holds burn or nothing.
    /// </summary>
    public IBattleSkillResult? ExecuteChargeSkill(ISkillData? inputSkill, BattleCharacter executeCharacter, bool isPlayerAi, int randomSeed)
    {
        if (inputSkill is null || executeCharacter.IsCanNotAct() || executeCharacter.IsChargeSkillSeal)
            return null;
        var random = new BattleRandom(randomSeed);
        var jammed = GetJammedSkill(
            executeCharacter,
            random,
            VeltoConfig.INGAME_CONFUSION_CHARGE_PHYSICAL_SKILL_ID,
            VeltoConfig.INGAME_CONFUSION_CHARGE_MAGIC_SKILL_ID,
            VeltoConfig.INGAME_CHARM_CHARGE_PHYSICAL_SKILL_ID,
            VeltoConfig.INGAME_CHARM_CHARGE_MAGIC_SKILL_ID
        );
        // Learning is not asked about for a jammed character, so SkillFlash is never set together
        // with a jammed skill.
        var learned = jammed is null ? executeCharacter.GetSkillFlash(inputSkill.SkillType) : null;
        var skill = jammed ?? learned ?? inputSkill;
        return Played(
            new BattleSkillResult
            {
                ExecuteBattleCharacter = executeCharacter,
                SkillFlash = learned is not null,
                GainSp = BattleSkillUtils.GetGainSpForSkill(skill, executeCharacter),
                ExecuteSkillData = skill,
                SkillResultList = WithBurn(
                    ExecuteActiveSkill(executeCharacter, skill, AttributeOf(skill, executeCharacter), 0, random),
                    executeCharacter
                ),
                SkillType = SkillType.CHARGE,
                IsPlayerAi = isPlayerAi,
                ConfusionAttack = IsConfusionAttack(skill.SkillId),
            },
            executeCharacter
        );
    }

    // ---- special skills, which take a full gauge

    public IBattleSkillResult? ExecuteSpecialSkill(BattleCharacter? executeBattleCharacter, int crossCount, int randomSeed)
    {
        // The gauge is not checked here; a character without a special skill is logged as an
        // error.
        if (executeBattleCharacter is null)
            return null;
        if (executeBattleCharacter.SpecialAttack is { } skill)
            return ExecuteSpecialSkill(skill, executeBattleCharacter, crossCount, randomSeed);
        Log.Error($"ExecuteSpecialSkill is Failure! target SpecialAttackSkill is not found : {executeBattleCharacter.Id}");
        return null;
    }

    /// <param name="crossCount">How many strike together: the more, the harder.</param>
    public IBattleSkillResult? ExecuteSpecialSkill(ISkillData? execSkill, BattleCharacter executeCharacter, int crossCount, int randomSeed)
    {
        // Neither jamming nor learning is looked at for special skills, so the random made below
        // goes straight to the effects.
        if (execSkill is null || executeCharacter.IsCanNotAct() || executeCharacter.IsSpecialSeal)
            return null;
        // One who strikes alone asks for gear 0 and three together ask for gear 2; the clamp keeps
        // this between the first and the fourth gear.
        var gear = Math.Clamp(crossCount - 1, VeltoConfig.SKILL_GEAR_FIRST, VeltoConfig.SKILL_GEAR_FOURTH);
        // Nothing achieved means null, so the full gauge named in UseSp is not part of any result.
        if (
            ExecuteActiveSkill(executeCharacter, execSkill, AttributeOf(execSkill, executeCharacter), gear, new BattleRandom(randomSeed))
            is not { Count: > 0 } results
        )
            return null;
        return Played(
            new BattleSkillResult
            {
                ExecuteBattleCharacter = executeCharacter,
                ExecuteSkillData = execSkill,
                SkillResultList = WithBurn(results, executeCharacter),
                UseSp = VeltoConfig.INGAME_MAX_SP,
                SkillType = SkillType.SPECIAL,
                Gear = gear,
                ConfusionAttack = IsConfusionAttack(execSkill.SkillId),
            },
            executeCharacter
        );
    }

    // ---- passive skills, when a character comes to the front

    public IBattleSkillResult? ExecutePassiveSkill(BattleCharacter executeCharacter, int randomSeed)
    {
        // Both marks must be set to stop here. With the buffs done but the following charge skill
        // still open, the method runs again for the latter.
        if (executeCharacter is { IsPassiveExecute: true, IsPassiveActiveSkillExecute: true })
            return null;
        var random = new BattleRandom(randomSeed);
        // The character's own passive skill comes before those of the weapons, and all share one
        // random, so the order of the weapons below must stay fixed.
        var results = GetPassiveSkillResult(executeCharacter, executeCharacter.PassiveSkill, false, random) ?? [];
        foreach (
            var weapon in new[]
            {
                executeCharacter.AttackWeapon,
                executeCharacter.DefenseWeapon,
                executeCharacter.AccessoryWeapon,
                executeCharacter.BioWeapon,
            }
        )
            if (
                weapon is not null
                && GameState.Utility.IsExecuteWeaponPassiveSkill(
                    weapon.PassiveSkill,
                    executeCharacter.PassiveSkill,
                    weapon.Attribute,
                    executeCharacter.Attribute
                )
            )
                results.AddRange(GetPassiveSkillResult(executeCharacter, weapon.PassiveSkill, true, random) ?? []);
        // The marks come after all skills have been gathered: GetPassiveSkillResult reads them for
        // each one, and marking earlier would shut out the weapons.
        executeCharacter.SetExecutePassive();
        // Marked only if a charge skill was really noted. A character who was not active keeps the
        // chance for a later call.
        if (results.Exists(static result => result.ExecutePassiveChargeSkillId is not null))
            executeCharacter.SetExecutePassiveChargeSkill();
        return new BattleSkillResult
        {
            ExecuteBattleCharacter = executeCharacter,
            SkillResultList = [.. results],
            SkillType = SkillType.PASSIVE,
        };
    }

    /// <summary>
    /// Gives null for a skill without effects, and a possibly empty list otherwise. Buffs are
    /// worked out at once; an ACTIVE_SKILL effect only leaves its id in the results and is not
    /// executed here.
    /// </summary>
    public List<SkillResult>? GetPassiveSkillResult(
        BattleCharacter executeCharacter,
        ISkillData? skill,
        bool isWeaponSkill,
        BattleRandom random
    )
    {
        if (skill?.SkillEffects is not { Length: > 0 } effects)
            return null;
        var results = new List<SkillResult>();
        foreach (var effect in effects)
            if (effect.Effect != SkillEffectType.ACTIVE_SKILL)
            {
                // Keeps buffs from being given twice when a later call comes for the charge skill
                // alone.
                if (!executeCharacter.IsPassiveExecute)
                    results.AddRange(BattleSkillManager.BuffPassiveSkill.Execute(effect, executeCharacter, isWeaponSkill, random));
            }
            else if (executeCharacter.IsActive && !executeCharacter.IsPassiveActiveSkillExecute)
                results.Add(new() { ExecutePassiveChargeSkillId = effect.Id });
        return results;
    }

    /// <summary>A charge skill that a passive one has let follow.</summary>
    public IBattleSkillResult ExecuteCharacterPassiveChargeSkill(BattleCharacter executeBattleCharacter, IChargeSkillCommandData command)
    {
        // The skill comes from the master data by the id in the command, not from the character's
        // slots. If it is not found, the attribute is NONE and a result is still returned.
        var skill = GameState.Utility.GetSkillDataFromMaster(command.PassiveSkillId);
        return new BattleSkillResult
        {
            ExecuteBattleCharacter = executeBattleCharacter,
            SkillType = SkillType.CHARGE,
            ExecuteSkillData = skill,
            SkillResultList =
            [
                .. ExecuteActiveSkill(
                    executeBattleCharacter,
                    skill,
                    skill?.Attribute ?? Attribute.NONE,
                    0,
                    new BattleRandom(command.RandomSeed)
                ) ?? [],
            ],
        };
    }

    // ---- enemies

    public IBattleSkillResult? ExecuteEnemySkill(BattleCharacter? executeBattleCharacter, IEnemySkillCommandData? command)
    {
        // Tells three meanings of the index apart: defence, a jammed skill, or a place in the
        // enemy's own skill set.
        if (executeBattleCharacter is null || command is null)
            return null;
        // Defence needs no skill and returns before any lookup. No KP is set, unlike in
        // ExecuteDefense.
        if (command.ExecuteSkillIndex == VeltoConfig.INGAME_ENEMY_AI_DEFENSE_SKILL_INDEX)
            return new BattleSkillResult { ExecuteBattleCharacter = executeBattleCharacter, IsDefneseExecute = true };
        // Jamming is already contained in the index of the command, so no draw is made for it
        // here. The enemy's own set is asked only if the master data has no skill for the
        // translated index.
        var skill =
            GameState.Utility.GetSkillDataFromMaster(BattleUtility.EnemyJammingSkillIndexToId(command.ExecuteSkillIndex))
            ?? executeBattleCharacter.EnemySkillSets.GetSafeValue(command.ExecuteSkillIndex);
        if (skill is not null)
            return ExecuteEnemySkill(skill, executeBattleCharacter, command.RandomSeed);
        Log.Error(
            $"ExecuteEnemySkill is Failure! target chargeSkill is not found : {command.ExecuteCharacterId} index : {command.ExecuteSkillIndex}"
        );
        return null;
    }

    /// <summary>
    /// With a skill given there is always a result, even when it has no effects and the list holds
    /// nothing or just burn.
    /// </summary>
    public IBattleSkillResult? ExecuteEnemySkill(ISkillData? execSkill, BattleCharacter executeCharacter, int randomSeed)
    {
        if (execSkill is null)
            return null;
        // Chain skills cost KP and leave a reserved skill standing; other types cost none and
        // cancel it.
        var isChain = execSkill.SkillType == SkillType.CHAIN;
        // What it had announced is either this or forgotten.
        if (!isChain)
            executeCharacter.ReserveEnemySkillInfo?.Cancel();
        return new BattleSkillResult
        {
            ExecuteBattleCharacter = executeCharacter,
            UseKp = isChain ? GetUseKp(execSkill, false, executeCharacter) : 0,
            SkillResultList = WithBurn(
                ExecuteActiveSkill(executeCharacter, execSkill, AttributeOf(execSkill, executeCharacter), 0, new BattleRandom(randomSeed)),
                executeCharacter
            ),
            SkillType = execSkill.SkillType,
            ExecuteSkillData = execSkill,
            ConfusionAttack = IsConfusionAttack(execSkill.SkillId),
        };
    }

    // ---- without a skill

    public IBattleSkillResult? ExecuteDefense(BattleCharacter? executeCharacter) =>
        executeCharacter is null || executeCharacter.IsCanNotAct()
            ? null
            : new BattleSkillResult
            {
                ExecuteBattleCharacter = executeCharacter,
                IsDefneseExecute = true,
                UseKp = VeltoConfig.INGAME_DEFENSE_USE_KP,
            };

    /// <summary>
    /// Describes the change without making it: BattleCharacter is the one now in front,
    /// TargetBattleCharacter the one to replace him. If the player may not bring him to the front,
    /// the answer is null.
    /// </summary>
    public CharacterChangeResult? ExecuteSwapActiveCharacter(BattleUser user, BattleCharacter targetCharacter) =>
        !user.CanTakeFront(targetCharacter)
            ? null
            : new CharacterChangeResult
            {
                BattleCharacter = user.ActiveBattleCharacter,
                TargetBattleCharacter = targetCharacter,
                ChangeTime = BattleDateTime.GetNow(),
            };
}
