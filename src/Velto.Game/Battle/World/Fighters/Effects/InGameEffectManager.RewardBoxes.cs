using static Velto.EffectDefine;

namespace Velto;

// The dust and the light of the boxes that enemies drop.
public partial class InGameEffectManager
{
    static readonly Vector3 BOX_DUST_PLACE = new(0, 0.1f, 0),
        BOX_LIGHT_PLACE = new(0, 0.3f, 0);
    const float BOX_LIGHT_FADE = 0.3f;

    readonly Dictionary<SceneObject, EffectBase> _rewardBoxOpenEffect = [];

    public void PlayRewardBoxDropEffect(SceneObject box, float delay) =>
        After(delay, () => PlayEffect(new(box) { id = EF_SMOKE_00, position = BOX_DUST_PLACE }));

    /// <param name="lv">1 for a silver light, 2 for a golden one; any other shows none.</param>
    public void PlayRewardBoxOpenEffect(SceneObject box, int lv, float delay)
    {
        if (lv is 1 or 2)
            After(delay, () => LightBox(box, isRarest: lv == 2));
    }

    void LightBox(SceneObject box, bool isRarest)
    {
        if (box == null)
            return;
        var light = PlayEffect(
            new(Object)
            {
                id = isRarest ? EF_REWARD_BOX_SSR : EF_REWARD_BOX_SR,
                position = box.WorldPosition + BOX_LIGHT_PLACE,
                isWorldPosition = true,
                rotation = Turn.Degrees(0, 0, 180),
                scaleFactor = isRarest ? 1.5f : 1,
            }
        );
        if (light is not { HasLoop: true })
            return;
        StopRewardBoxOpenEffect(box, null);
        _rewardBoxOpenEffect[box] = light;
    }

    public void StopRewardBoxOpenEffect(SceneObject box, Action? onComplete)
    {
        // Forgotten: boxes and lights are both used again, and not in the same pairs.
        if (!_rewardBoxOpenEffect.Remove(box, out var light))
        {
            onComplete?.Invoke();
            return;
        }
        light.Stop();
        light.DoFadeOut(BOX_LIGHT_FADE, onComplete);
    }
}
