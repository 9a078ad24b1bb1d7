/*
 * Words the lines of the battle log and puts them on the screen one at a time. LogLine builds the
 * data, and every line ends in UpdateBattleLogVM, which looks up missing words, makes room in the
 * shared BattleLogList and waits until the line is shown. Tell starts that in the background,
 * while OnAddActiveBuffStatus lets its caller wait. Keys are put together from enum names and from
 * ranges of SkillEffectType, so renaming a member changes its key, and inserting one between a
 * DARK and a WIND bound puts it into that group.
 */
using static Velto.SkillEffectType;

namespace Velto;

public partial class BattleViewModelHelper
{
    /// <summary>
    /// Enum names are appended directly, so the closing underscore is part of every key:
    /// CHAIN_SKILL becomes INGAME_BATTLE_LOG_CHAIN_SKILL.
    /// </summary>
    const string LOG_KEY = "INGAME_BATTLE_LOG_";

    /// <param name="character">None for what concerns the player without naming anybody.</param>
    /// <param name="key">None for a line that is worded from its effect.</param>
    public static BattleLogData LogLine(BattleCharacter? character, BattleLogType type, string? key) =>
        new()
        {
            battleCharaName = character?.Name ?? "",
            battleUserName = character?.BattleUser.Name ?? "",
            isMyUser = character?.BattleUser.IsMyUser ?? true,
            type = type,
            message = key is null ? "" : I18nHelper.Get(key),
        };

    /// <summary>Ends when the log shows the line. One for which there are no words is left out.</summary>
    public async Routine UpdateBattleLogVM(BattleLogData data)
    {
        // A line made without a key arrives with an empty message and is worded here from its
        // effect. Only the skill types get words that way; others come back empty and are dropped
        // below.
        if (string.IsNullOrEmpty(data.message))
            data.message = ResolveSkillEffectTypeToMessage(data.effectType, data.type);
        if (data.message.Length == 0)
            return;
        var log = BattleLogVM;
        // Room is made before adding, and only above the limit. If the limit were 5, a list of 5
        // would grow to 6, and the next line would first bring it back to 5.
        while (log.BattleLogList.Count > InGameDefine.BATTLE_LOG_DISPLAY_MAX)
        {
            // Held in a local because index 0 is another line once the removal is done, and the
            // filter must still recognise the one that went.
            var oldest = log.BattleLogList[0];
            await WaitUntilExecuteVMCommand(
                () => log.BattleLogList.Remove(oldest),
                log.BattleLogDataRemoved.Where(removed => removed.Argument == oldest)
            );
        }
        await WaitUntilExecuteVMCommand(() => log.BattleLogList.Add(data), log.BattleLogDataAdded.Where(added => added.Argument == data));
    }

    /// <summary>One after the other: a line waits for the oldest one to go, and the next would overtake it.</summary>
    void Tell(params BattleLogData[] lines)
    {
        // Not awaited, so the caller goes on at once. The order is kept within one call only:
        // lines that belong together have to be passed together.
        Run(TellAll());

        async Routine TellAll()
        {
            foreach (var line in lines)
                await UpdateBattleLogVM(line);
        }
    }

    /// <summary>
    /// Expects the death to be decided already, since it asks the user whether he has anyone left.
    /// </summary>
    void LogDeath(BattleCharacter character)
    {
        if (character.IsEnemy())
        {
            var line = LogLine(character, BattleLogType.KILL_ENEMY, "INGAME_BATTLE_LOG_KILL_ENEMY");
            // LogLine took this flag from the fallen enemy's own user. It is set by hand so that
            // the kill appears on the player's side.
            line.isMyUser = true;
            Tell(line);
            return;
        }
        var fallen = LogLine(character, BattleLogType.CHARA_DEAD, "INGAME_BATTLE_LOG_CHARACTER_DEAD");
        if (character.BattleUser.IsDead)
            Tell(fallen, LogLine(character, BattleLogType.USER_DEAD, "INGAME_BATTLE_LOG_USER_DEAD"));
        else
            Tell(fallen);
    }

    /// <summary>Tells of those that harm a player's character.</summary>
    public async Routine OnAddActiveBuffStatus(BattleCharacter chara, IEnumerable<SkillEffectType> effectTypes)
    {
        foreach (var effect in effectTypes)
        {
            var line = LogLine(chara, BattleLogType.DEBUFF, null);
            // Worded here because DEBUFF is not a skill type, and UpdateBattleLogVM would find
            // nothing for it.
            line.message = ResolveBuffTypeToMessage(effect);
            await UpdateBattleLogVM(line);
        }
    }

    // ---- words for effects; empty where there are none

    public static string ResolveBuffTypeToMessage(SkillEffectType effectType) =>
        I18nHelper.Get($"{LOG_KEY}DEBUFF_{WeakeningOfAttribute(effectType) ?? effectType.ToString()}");

    /// <summary>
    /// Both halves must have words, or the line stays empty and is left out. DARK_RESIST_UP from a
    /// CHAIN_SKILL looks up the keys ending in ATTRIBUTE_RESIST_UP and CHAIN_SKILL, and puts the
    /// second text before the first with a space between.
    /// </summary>
    public static string ResolveSkillEffectTypeToMessage(SkillEffectType effectType, BattleLogType logType)
    {
        var isSkill =
            logType
            is BattleLogType.CHAIN_SKILL
                or BattleLogType.CHARGE_SKILL
                or BattleLogType.SPECIAL_SKILL
                or BattleLogType.CHARGE_CONNECT_SKILL;
        return
            isSkill
            && I18nHelper.Get(KeyOfEffect(effectType)) is { Length: > 0 } effect
            && I18nHelper.Get(LOG_KEY + logType) is { Length: > 0 } prefix
            ? $"{prefix} {effect}"
            : "";
    }

    // The six attributes share their words.
    static string? WeakeningOfAttribute(SkillEffectType effect) =>
        effect switch
        {
            >= DARK_ATTRIBUTE_DOWN and <= WIND_ATTRIBUTE_DOWN => "ATTRIBUTE_DOWN",
            >= DARK_RESIST_DOWN and <= WIND_RESIST_DOWN => "ATTRIBUTE_RESIST_DOWN",
            >= DARK_SKILL_DOWN and <= WIND_SKILL_DOWN => "ATTRIBUTE_SKILL_DOWN",
            _ => null,
        };

    /// <summary>Of the words that follow the name of whoever did it.</summary>
    public static string KeyOfEffect(SkillEffectType effect) =>
        LOG_KEY
        + effect switch
        {
            >= BLIND and <= CHARGE_AND_SPECIAL_SEAL or FAINT or FROZEN or BURN or CHARM => $"JAMMING_{effect}",
            BREAK_INCREASE or >= PHYSICAL_ATTACK_DOWN and <= CRITICAL_DOWN or SCORE_BONUS_UP => $"ENEMY_DEBUFF_{effect}",
            _ when WeakeningOfAttribute(effect) is { } weakening => "ENEMY_DEBUFF_" + weakening,
            >= DARK_SKILL_UP and <= WIND_SKILL_UP => "ATTRIBUTE_SKILL_UP",
            >= DARK_ATTRIBUTE_UP and <= WIND_ATTRIBUTE_UP or SELF_ATTRIBUTE_UP => "ATTRIBUTE_UP",
            >= DARK_RESIST_UP and <= WIND_RESIST_UP => "ATTRIBUTE_RESIST_UP",
            >= DARK_REFLECT_DAMAGE and <= WIND_REFLECT_DAMAGE => "ATTRIBUTE_REFLECT",
            >= DARK_ABSORPTION_DAMAGE and <= WIND_ABSORPTION_DAMAGE => "ATTRIBUTE_ABSORPTION",
            _ => effect.ToString(),
        };
}
