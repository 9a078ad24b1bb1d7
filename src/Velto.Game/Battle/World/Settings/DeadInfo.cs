namespace Velto;

/// <summary>The death of the last enemy, with its slow motion.</summary>
public class DeadInfo
{
    public float deadDuration = 1;
    public float rewardDuration = 1;
    public float startSlowmotionTime;
    public float slowmotionDuration;
    public float slowTimeScale = 1;
}
