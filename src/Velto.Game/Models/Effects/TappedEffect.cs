namespace Velto;

/// <summary>Answers each touch with a small ring of light, over everything else.</summary>
public class TappedEffect : Component
{
    const float SCALE_FACTOR = 40;

    protected override void OnEnabled() => Pointer.Pressed += DisplayTappedEffect;

    protected override void OnDisabled() => Pointer.Pressed -= DisplayTappedEffect;

    void DisplayTappedEffect(PointerEvent touch)
    {
        var effects = EffectViewManager.Instance;
        if (!effects.IsEnableTapEffect || Pointer.Down[0] != touch)
            return;
        effects.PlayEffectOnUI(Object, EffectDefine.EF_TAP_00, SCALE_FACTOR, isMute: true)?.Object.WorldPosition = new(touch.Position, 0);
    }
}
