namespace Velto;

/// <summary>While this button can be seen, the back key taps it. A popup above it comes first.</summary>
public class BackKeyTap : Component
{
    protected override void OnEnabled() => Pointer.Back += Tap;

    protected override void OnDisabled() => Pointer.Back -= Tap;

    bool Tap()
    {
        var popup = Pointer.HitsAt(default) is [var topmost, ..] ? topmost.GetAbove<PopupView>() : null;
        if (popup != null && popup != Object.GetAbove<PopupView>())
            return false;
        Object.Get<VeltoButtonBase>()?.OnClick();
        return true;
    }
}
