namespace Velto;

/// <summary>Two large buttons, to found a guild and to find one, and the help.</summary>
public class GuildMenuView : GuildMenuViewBase
{
    [Scene]
    VeltoRawImage _bg;

    [Scene]
    SceneObject _helpButtonContainer,
        _createModuleLockContainer,
        _searchModuleLockContainer;

    [Scene]
    VeltoButtonBase _createButton,
        _searchButton;

    VeltoButtonBase? _helpButton;

    protected override async Routine OnLoadContentView(IGuildContentData? data)
    {
        Setup(data as GuildMenuData);
        await Answer.To(done => _bg.UpdateImage(ABInfoResolver.GetGuildBGInfo(), (_, _) => done()));
    }

    void Setup(GuildMenuData? data)
    {
        if (data is null)
        {
            Log.Error("data is null");
            return;
        }
        _helpButton =
            _helpButton.Live
            ?? CommonUIFactory.Instance.CreateMiniSubButton(
                MiniSubButton.ButtonType.BLUE,
                _helpButtonContainer,
                MiniSubButton.ButtonWidth.WIDTH_210,
                I18nHelper.Get("HELP")
            );
        _helpButton.OnClickHandler = ShowHelp;
        Setup(_createButton, ShowCreate, data.CreateEnabled, _createModuleLockContainer);
        Setup(_searchButton, ShowSearch, data.SearchEnabled, _searchModuleLockContainer);
    }

    // At each visit anew: the player may have reached the rank since the last one.
    static void Setup(VeltoButtonBase button, Action onClick, bool isEnabled, SceneObject lockContainer)
    {
        button.OnClickHandler = onClick;
        lockContainer.DestroyChildren();
        if (isEnabled)
        {
            button.EnableTap();
            return;
        }
        button.DisableTap();
        CommonUIFactory
            .Instance.CreateModuleLockLabel(lockContainer, default, 0, ModuleLockLabel.Size.L)
            .SetConditionText(I18nHelper.Get("MODULE_LOCK_GUILD_CREATE", VeltoCommonSetting.guild.CREATE_CONDITION_RANK));
    }

    void ShowCreate() => ExecuteChangeGuildContent(typeof(GuildCreatePopupViewModel));

    void ShowSearch() => ExecuteChangeGuildContent(typeof(GuildSearchViewModel));

    void ShowHelp() => ExecuteShowGuildHelp();
}
