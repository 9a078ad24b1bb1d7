namespace Velto.InGame;

// What the battle log says of the players' skills, one line after the other.
public abstract partial class BaseCommandHandler
{
    async Routine LogChainSkill(BattleCharacter character, IChainSkillCommandResult result)
    {
        var results = result.SkillResults;
        if (result.IsSkillFlash)
            await Write(character, BattleLogType.SKILL_FLASH, "INGAME_BATTLE_LOG_SKILL_FLASH");
        if (VMHelper.FindBattleCharaVM(character.Id) is { } shown)
        {
            // A chain is told once, when its last gear has struck.
            if (result.ChainSkillGear == VeltoConfig.SKILL_GEAR_FIRST)
            {
                shown.ChainTotalDamage = 0;
                shown.IsChainSeenFromStart = true;
            }
            shown.ChainTotalDamage += Total(results.Where(IsDamage));
            if (result.ChainSkillGear == VeltoConfig.SKILL_GEAR_FOURTH && shown.IsChainSeenFromStart)
                await Write(character, BattleLogType.CHAIN, "INGAME_BATTLE_LOG_CHAIN", shown.ChainTotalDamage);
            await LogBurn(character, results);
        }
        await LogRevive(character, results, BattleLogType.CHAIN_SKILL);
        await LogEffects(character, results, BattleLogType.CHAIN_SKILL, BattleLogType.RECOVER, "INGAME_BATTLE_LOG_CHAIN_RECOVER");
    }

    async Routine LogChargeSkill(BattleCharacter character, IChargeSkillCommandResult result)
    {
        var results = result.SkillResults;
        if (result.IsSkillFlash)
            await Write(character, BattleLogType.SKILL_FLASH, "INGAME_BATTLE_LOG_SKILL_FLASH");
        await LogDamages(character, results, BattleLogType.CHARGE_DAMAGE, "INGAME_BATTLE_LOG_CHARGE_DAMAGE");
        await LogBurn(character, results);
        await LogRevive(character, results, BattleLogType.CHARGE_SKILL);
        await LogEffects(
            character,
            WithoutRevivals(results),
            BattleLogType.CHARGE_SKILL,
            BattleLogType.RECOVER,
            "INGAME_BATTLE_LOG_CHARGE_RECOVER"
        );
    }

    async Routine LogSpecialSkill(BattleCharacter character, ISkillResult[] results)
    {
        await LogDamages(character, results, BattleLogType.SPECIAL_DAMAGE, "INGAME_BATTLE_LOG_SPECIAL_DAMAGE");
        await LogBurn(character, results);
        await LogRevive(character, results, BattleLogType.SPECIAL_SKILL);
        await LogEffects(
            character,
            WithoutRevivals(results),
            BattleLogType.SPECIAL_SKILL,
            BattleLogType.SPECIAL_RECOVER,
            "INGAME_BATTLE_LOG_SPECIAL_RECOVER"
        );
    }

    /// <summary>One line for each target.</summary>
    protected async Routine LogDamages(BattleCharacter? character, ISkillResult[] results, BattleLogType type, string key)
    {
        foreach (var hits in results.Where(IsDamage).GroupBy(static result => result.TargetId))
            await Write(character, type, key, Total(hits));
    }

    Routine LogBurn(BattleCharacter character, ISkillResult[] results) =>
        Array.FindAll(results, static result => result.IsBurnDamage) is { Length: > 0 } burns
            ? Write(character, BattleLogType.BURN_DAMAGE, "INGAME_BATTLE_LOG_BURN_DAMAGE", Total(burns))
            : Routine.Done;

    protected Routine LogRevive(BattleCharacter? character, ISkillResult[] results, BattleLogType type) =>
        Array.Exists(results, IsRevival) ? Write(character, type, null, effect: SkillEffectType.REVIVE) : Routine.Done;

    /// <summary>One line for each result that heals, and one for each other kind of effect, whomever it reaches.</summary>
    protected async Routine LogEffects(
        BattleCharacter? character,
        ISkillResult[] results,
        BattleLogType type,
        BattleLogType healType,
        string healKey
    )
    {
        var told = new HashSet<SkillEffectType>();
        foreach (var result in results)
        {
            if (result.IsMiss || result.ConversionHp < 0 || IsBlowAtFallen(result))
                continue;
            var heals = result.ConversionHp > 0;
            if (!heals && !told.Add(result.SkillEffectType))
                continue;
            await Write(character, heals ? healType : type, heals ? healKey : null, result.ConversionHp, result.SkillEffectType);
        }
    }

    Routine Write(BattleCharacter? character, BattleLogType type, string? key, int hp = 0, SkillEffectType effect = SkillEffectType.NONE)
    {
        var line = BattleViewModelHelper.LogLine(character, type, key);
        line.conversionHp = hp;
        line.effectType = effect;
        return VMHelper.UpdateBattleLogVM(line);
    }

    static bool IsDamage(ISkillResult result) => result is { ConversionHp: < 0, IsMiss: false, IsBurnDamage: false };

    static bool IsBlowAtFallen(ISkillResult result) => result is { ConversionHp: 0, AttackUserId: not null };

    static bool IsRevival(ISkillResult result) => result.SkillEffectType == SkillEffectType.REVIVE;

    protected static ISkillResult[] WithoutRevivals(ISkillResult[] results) => Array.FindAll(results, static result => !IsRevival(result));

    static int Total(IEnumerable<ISkillResult> results) => results.Sum(static result => result.ConversionHp);
}
