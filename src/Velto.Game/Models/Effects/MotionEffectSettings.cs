namespace Velto;

/// <summary>The effects that belong to one motion.</summary>
public class MotionEffectSettings(List<MotionEffectSetting>? list)
{
    public List<MotionEffectSetting>? list = list;
}
