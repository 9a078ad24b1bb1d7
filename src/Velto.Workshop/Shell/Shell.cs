namespace Velto.Workshop;

/// <summary>The menus' frame with a popup over it, each from its own scene as in the game.</summary>
[WholeGame]
public sealed class Shell : Component
{
    protected override void OnWake() => Run(Open());

    async Routine Open()
    {
        await Wait.Seconds(0.5f);
        VeltoSceneManager.LoadOutGameScene(null, null);
        await Wait.Seconds(0.5f);
        var kernel = Engine.Current.Kernel;
        foreach (var header in kernel.Container.Manager<HeaderViewModel>())
            Samples.Find("Header", null)!.Invoke(null, [header]);
        foreach (var footer in kernel.Container.Manager<FooterViewModel>())
            Samples.Find("Footer", null)!.Invoke(null, [footer]);
        foreach (var shell in kernel.Container.Manager<OutGameViewModel>())
            shell.IsHeaderFooterVisible = true;
    }

    public void Ask() => Run(AskLater());

    async Routine AskLater()
    {
        await Wait.Seconds(1.5f);
        var kernel = Engine.Current.Kernel;
        var popup = kernel.Create<SimplePopupViewModel>()!;
        Samples.Find("SimplePopup", null)!.Invoke(null, [popup]);
        kernel.Events.Publish(new RequestPopupEvent { Popup = popup });
    }
}

static class ShellSamples
{
    [Sample]
    static void Plain(Shell shell) { }

    [Sample]
    static void Asking(Shell shell) => shell.Ask();
}
