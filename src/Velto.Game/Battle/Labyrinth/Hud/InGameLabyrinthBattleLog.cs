namespace Velto;

/// <summary>In the labyrinth the log names the character, and tells of attacks that belong to nobody.</summary>
public class InGameLabyrinthBattleLog : InGameBattleLog
{
    public override string CreateBattleLogMessage(BattleLogData data)
    {
        var name = string.IsNullOrEmpty(data.battleCharaName) ? data.battleUserName : data.battleCharaName;
        return data.type switch
        {
            BattleLogType.CHAIN or BattleLogType.CHARGE_DAMAGE or BattleLogType.SPECIAL_DAMAGE or BattleLogType.BURN_DAMAGE =>
                string.Format(data.message, name, -data.conversionHp),
            BattleLogType.CHAIN_SKILL
            or BattleLogType.CHARGE_SKILL
            or BattleLogType.SPECIAL_SKILL
            or BattleLogType.DEBUFF
            or BattleLogType.CHARA_REVIVE
            or BattleLogType.USER_REVIVE
            or BattleLogType.SKILL_FLASH => string.Format(data.message, name),
            BattleLogType.SPECIAL_RECOVER or BattleLogType.RECOVER => string.Format(data.message, name, data.conversionHp),
            BattleLogType.CHARA_DEAD => string.Format(I18nHelper.Get("INGAME_BATTLE_LOG_LABYRINTH_CHARACTER_DEAD"), name),
            BattleLogType.USER_DEAD => I18nHelper.Get("INGAME_BATTLE_LOG_LABYRINTH_USER_DEAD"),
            BattleLogType.BREAK_ENEMY or BattleLogType.QUEST_START or BattleLogType.KILL_ENEMY or BattleLogType.CHARGE_CONNECT_SKILL =>
                data.message,
            BattleLogType.CHARGE_CONNECT_DAMAGE => string.Format(data.message, -data.conversionHp),
            BattleLogType.CHARGE_CONNECT_RECOVER => string.Format(data.message, data.conversionHp),
            _ => "",
        };
    }

    public override string ResolveDisplayColorCode(BattleLogData data) =>
        data.type switch
        {
            BattleLogType.CHARGE_CONNECT_DAMAGE => "#FFAA84FF",
            BattleLogType.CHARGE_CONNECT_SKILL => "#FCFF00FF",
            BattleLogType.CHARGE_CONNECT_RECOVER => "#48FFA7FF",
            _ => base.ResolveDisplayColorCode(data),
        };
}
