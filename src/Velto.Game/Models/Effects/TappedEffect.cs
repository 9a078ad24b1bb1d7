namespace Velto;

/// <summary>Answers each touch with a small ring of light, over everything else.</summary>
public class TappedEffect : Component
{
    const float SCALE_FACTOR = 40;

    protected override void OnEnabled() => Pointer.Pressed += OnPressed;

    protected override void OnDisabled() => Pointer.Pressed -= OnPressed;

    // A further finger gets no ring.
    void OnPressed(PointerEvent touch)
    {
        if (EffectViewManager.Instance.IsEnableTapEffect && GetTouchCount() == 1)
            DisplayTappedEffect();
    }

    public void DisplayTappedEffect() =>
        EffectViewManager
            .Instance.PlayEffectOnUI(Object, EffectDefine.EF_TAP_00, SCALE_FACTOR, isMute: true)
            ?.Object.WorldPosition = new(GetTouchPosition(), 0);

    public static int GetTouchCount() => Pointer.Down.Count;

    /// <summary>Where the first finger is.</summary>
    public static Vector2 GetTouchPosition() => Pointer.Down is [var first, ..] ? first.Position : Pointer.Position;
}
