namespace QVX;

/// <summary>Brings the SDK's answers to the game for programs that never call <see cref="QVXBase.Init(Environment, Action?, Action{DTO.Error}?)"/>.</summary>
[Spare]
public sealed class CallbackPoller : Component
{
    const string goName = "QvxPoller";

    public static void Create()
    {
        if (Engine.Current.Root.Find(goName) is null)
            new SceneObject(goName, Engine.Current.Root).Add<CallbackPoller>();
    }

    protected override void OnFrame() => QVXBase.CallAll();
}
