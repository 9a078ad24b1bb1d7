namespace Velto;

/// <summary>Base of the views of the guild's pages: hidden until the page is loaded, and again when it is left.</summary>
public class GuildContentView : GuildContentViewBase
{
    bool _loaded;

    protected override void AfterBind()
    {
        base.AfterBind();
        Object.Active = false;
    }

    protected override void LoadContentViewChanged(bool value)
    {
        if (!value)
            return;
        _loaded = true;
        Object.Active = true;
        Run(LoadContentView(GuildContent!.ContentData));
    }

    protected override void StartContentViewChanged(bool value)
    {
        if (value)
            Run(StartContentView());
    }

    protected override void UnloadContentViewChanged(bool value)
    {
        if (value)
            Run(UnloadContentView());
    }

    // Before the first load nothing is built that could follow; the load reads the data itself.
    protected override void ContentDataChanged(IGuildContentData? data)
    {
        if (_loaded)
            OnUpdateContentData(data);
    }

    async Routine LoadContentView(IGuildContentData? data)
    {
        try
        {
            await OnLoadContentView(data);
        }
        catch (Exception fault) when (Routine.IsFault(fault))
        {
            Kernel.Container.Manager<OutGameViewModel>().First?.ExecuteBreakDown(fault);
            return;
        }
        ExecuteGuildContentLoaded();
    }

    async Routine StartContentView()
    {
        await OnStartContentView();
        ExecuteGuildContentStarted();
    }

    async Routine UnloadContentView()
    {
        await OnUnloadContentView();
        ExecuteGuildContentUnloaded();
        Object.Active = false;
    }

    /// <summary>Build the page. It runs at every visit, below the loading screen.</summary>
    protected virtual async Routine OnLoadContentView(IGuildContentData? data) { }

    protected virtual async Routine OnStartContentView() { }

    protected virtual async Routine OnUnloadContentView() { }

    /// <summary>The data has changed since the page was first loaded.</summary>
    protected virtual void OnUpdateContentData(IGuildContentData? data) { }
}
