namespace Velto;

/// <summary>The aura that warns of a boss's special skill.</summary>
public class ExBossSpSkillReserveSetting
{
    /// <summary>The bone that it follows; the waist when there is none of that name.</summary>
    public string followTargetTFName = "";
    public Vector3 offset;

    /// <summary>The shares of the wait at which it grows.</summary>
    public float[] changeTimes = [];
}
