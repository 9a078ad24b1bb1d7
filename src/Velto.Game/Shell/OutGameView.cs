namespace Velto;

/// <summary>Shows the present content between header and footer.</summary>
public class OutGameView : OutGameViewBase
{
    [Scene]
    SceneObject _mainContentsContainer;

    [Scene]
    SceneObject _headerFooterObj;

    [Scene]
    HeaderView _header;

    [Scene]
    FooterView _footer;

    [Scene]
    OutGameAudioManager _audio;

    protected override void OnWake()
    {
        _mainContentsContainer.Name = "MainContentsContainer";
        Screen.FocusChanged += OnFocusChanged;
    }

    protected override void OnDestroyed() => Screen.FocusChanged -= OnFocusChanged;

    void OnFocusChanged(bool gained)
    {
        if (gained)
            ExecuteApplicationFocused();
    }

    protected override void AfterBind()
    {
        base.AfterBind();
        Kernel.Events.Publish(new BlurBgTargetSourceChangeEvent { targetSourceRoots = [Object, _mainContentsContainer] });
    }

    protected override void CurrentContentChanged(ContentViewModel? value)
    {
        if (value is not null)
            Run(ChangeContent(value));
    }

    protected override void IsHeaderFooterVisibleChanged(bool value) => _headerFooterObj.Active = value;

    async Routine ChangeContent(ContentViewModel contentVM)
    {
        _mainContentsContainer.DestroyChildren();
        var type = OutGame!.CurrentContentsType;
        if (Template.Find("OutGame/Contents/" + FamilyOf(contentVM.GetType())) is not { } template)
        {
            Kernel.Container.Controller<OutGameController>()?.GiveUp(type);
            return;
        }
        var loaded = 0;
        _audio.LoadBGM(type, () => loaded++);
        _audio.LoadSE(type, () => loaded++);
        // Without a view nobody else would end it, and it would pass for the content on screen for ever.
        try
        {
            await Wait.Until(() => loaded > 1);
        }
        finally
        {
            if (loaded <= 1)
                contentVM.Dispose();
        }
        if (type != OutGameContentsType.ADV) // a story brings its own
            _audio.PlayBGM(type);
        Instantiate<ContentView>(template, contentVM, _mainContentsContainer);
        EffectViewManager.Instance.IsEnableTapEffect = true;
    }
}
