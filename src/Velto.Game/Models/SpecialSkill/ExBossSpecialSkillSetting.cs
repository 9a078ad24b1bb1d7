namespace Velto;

/// <summary>The staging of the greatest bosses, who announce their special skill and crack the screen with it.</summary>
public class ExBossSpecialSkillSetting : SpecialSkillSetting
{
    public ExBossSpSkillReserveSetting spReserveSetting = new();

    /// <summary>One time for each stage of the crack; there are two.</summary>
    public float[] interfaceBreakTiming = [];
}
