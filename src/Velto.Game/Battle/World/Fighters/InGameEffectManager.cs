namespace Velto;

/// <summary>Plays the effects of the battle world.</summary>
public class InGameEffectManager : Singleton<InGameEffectManager>
{
    public void PlayRewardBoxDropEffect(SceneObject box, float delay) { }

    public void PlayRewardBoxOpenEffect(SceneObject box, int lv, float delay) { }

    public void StopRewardBoxOpenEffect(SceneObject box, Action? onComplete)
    {
        onComplete?.Invoke();
    }
}
