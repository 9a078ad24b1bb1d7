namespace Velto;

/// <summary>One line of the battle log; without a message it gets the one of its effect and type.</summary>
public class BattleLogData
{
    public string battleUserName = "";
    public string battleCharaName = "";
    public string message = "";
    public int conversionHp;
    public SkillEffectType effectType;
    public BattleLogType type;
    public bool isMyUser;
}
