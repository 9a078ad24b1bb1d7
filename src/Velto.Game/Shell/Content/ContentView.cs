namespace Velto;

/// <summary>Base of all screens between header and footer.</summary>
public class ContentView : ContentViewBase
{
    protected override void AfterBind()
    {
        base.AfterBind();
        ExecuteContentCreated();
    }

    protected override void OnLoadContentViewChanged(bool value)
    {
        if (value)
            Run(LoadView());
    }

    protected override void OnStartContentViewChanged(bool value)
    {
        if (value)
            OnStartContentView();
    }

    async Routine LoadView()
    {
        try
        {
            await OnLoadContentView();
        }
        catch (Exception fault) when (Routine.IsFault(fault))
        {
            Kernel.Container.Manager<OutGameViewModel>().First?.ExecuteBreakDown(fault);
            return;
        }
        ExecuteContentLoaded();
    }

    /// <summary>Build the screen from what the controller has fetched. It must end, or the loading screen stays.</summary>
    protected virtual async Routine OnLoadContentView() => await Wait.Frame;

    /// <summary>The loading screen is gone: begin with what the player should see from its start.</summary>
    protected virtual void OnStartContentView() { }
}
