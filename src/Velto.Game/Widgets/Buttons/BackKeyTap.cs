namespace Velto;

/// <summary>While this button can be seen, the back key taps it. What lies above its screen comes first.</summary>
public class BackKeyTap : Component
{
    protected override void OnEnabled() => Pointer.Back += Tap;

    protected override void OnDisabled() => Pointer.Back -= Tap;

    bool Tap()
    {
        if (Pointer.HitsAt(default) is [var topmost, ..] && Object.GetAbove<View>() is { } screen && !Sight.IsBelow(topmost, screen.Object))
            return false;
        Object.Get<VeltoButtonBase>()?.OnClick();
        return true;
    }
}
