namespace Velto;

/// <summary>While this button can be seen, the back key taps it.</summary>
public class BackKeyTap : Component
{
    protected override void OnEnabled() => Pointer.Back += Tap;

    protected override void OnDisabled() => Pointer.Back -= Tap;

    bool Tap()
    {
        Object.Get<VeltoButtonBase>()?.OnClick();
        return true;
    }
}
