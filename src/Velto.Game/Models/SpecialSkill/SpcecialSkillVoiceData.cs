namespace Velto;

/// <summary>A shout during a special skill.</summary>
public class SpcecialSkillVoiceData
{
    public SpecialSkillVoice voice;
    public float delay;

    /// <summary>How often the mouth moves to it.</summary>
    public int lipCount = 1;
    public int priority = 5;
}
