namespace Velto;

/// <summary>Three roles to choose from; the present one can't be chosen.</summary>
public class GuildRoleEditPopupView : GuildRoleEditPopupViewBase
{
    [Scene]
    SceneObject _container;

    readonly object _toggleGroup = new();
    readonly Dictionary<SortToggleButton, GuildRole> _toggleDictionary = [];
    MainButton? _okButton;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        SetupTitle(I18nHelper.Get("GUILD_ROLE"));
        SetupButton(PopupFooterButtonType.CONFIRM_OK);
        _okButton = GetButton("OK");
        _okButton.Live?.DisableTap();
        Setup();
        return base.CreatePopup(data);
    }

    void Setup()
    {
        CreateButton(GuildRole.LEADER, GuildRoleEditPopup!.IsActiveLeader);
        CreateButton(GuildRole.SUB_LEADER, GuildRoleEditPopup.IsActiveSubLeader);
        CreateButton(GuildRole.NORMAL, GuildRoleEditPopup.IsActiveMember);
    }

    void CreateButton(GuildRole role, bool active)
    {
        var button = CommonUIFactory.Instance.CreateSortToggleButton(
            _container,
            SortToggleButton.ButtonWidth.WIDTH_288,
            I18nHelper.Get($"GUILD_{role}")
        );
        button.SetToggleGroup(_toggleGroup);
        if (active)
            button.SetToggleHandler(_ => OnChanged());
        else
            button.DisableTap();
        _toggleDictionary[button] = role;
    }

    void OnChanged()
    {
        _okButton.Live?.EnableTap();
        GuildRoleEditPopup!.Role = ActiveRole();
    }

    GuildRole ActiveRole() => _toggleDictionary.FirstOrDefault(static entry => entry.Key.IsOn).Value;
}
