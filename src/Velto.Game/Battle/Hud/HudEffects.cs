namespace Velto;

/// <summary>How the HUD plays effects: on one of its own parts, and without their sounds.</summary>
static class HudEffects
{
    public static EffectBase? PlayHudEffect(this SceneObject on, string id, float scale, float duration = 0) =>
        EffectViewManager.Instance.PlayEffectOnUI(on, id, scale, duration, isMute: true);
}
