namespace Velto;

/// <summary>Breathes light around the button that leads into a hunt.</summary>
public class HuntButtonGlow : Component
{
    const float BREATH = 0.9f;

    protected override void OnEnabled()
    {
        Object.Alpha = 1;
        Object.FadeTo(0.35f, BREATH, Ease.InOutSine).Repeat(back: true);
    }

    protected override void OnDisabled() => Tween.Stop(Object);
}
