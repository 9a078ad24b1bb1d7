namespace Velto;

/// <summary>While this button can be seen, the back key taps it. A popup or the chat above it comes first.</summary>
public class BackKeyTap : Component
{
    protected override void OnEnabled() => Pointer.Back += Tap;

    protected override void OnDisabled() => Pointer.Back -= Tap;

    bool Tap()
    {
        var topmost = Pointer.HitsAt(default).FirstOrDefault();
        if (IsBelow<PopupView>(topmost) || IsBelow<ChatView>(topmost))
            return false;
        Object.Get<VeltoButtonBase>()?.OnClick();
        return true;
    }

    bool IsBelow<TWindow>(SceneObject? topmost)
        where TWindow : Component => topmost?.GetAbove<TWindow>() is { } window && window != Object.GetAbove<TWindow>();
}
