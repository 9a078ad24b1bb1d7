namespace Velto;

/// <summary>The back key for whoever belongs to one scene: its listeners are dropped when the next scene comes.</summary>
public class AndroidKeyDetector : Component
{
    public delegate void BackButtonEvent();

    public static AndroidKeyDetector Instance => Engine.Current.Root.GetOrAdd<AndroidKeyDetector>();

    public event BackButtonEvent? onPressedBack;

    protected override void OnWake()
    {
        Pointer.Back += OnBack;
        Engine
            .Current.Kernel.Events.OnEvent<SceneEvent>()
            .Where(static scene => scene.State == SceneState.Loading)
            .Subscribe(_ => onPressedBack = null)
            .EndWith(this);
    }

    protected override void OnDestroyed() => Pointer.Back -= OnBack;

    bool OnBack()
    {
        var listeners = onPressedBack;
        listeners?.Invoke();
        return listeners is not null;
    }
}
