namespace Velto;

/// <summary>The body of the battle's menu: whom to call for help or why nobody can come, auto play, and leaving.</summary>
public class OptionRescue : Component
{
    [Scene]
    Label _disableRescueText;

    [Scene]
    LabeledCheckBox _autoCheckBox;

    [Scene]
    SceneObject _groupButtonRectTr,
        _friendButtonRectTr,
        _guildButtonRectTr,
        _retireButtonRectTr;

    /// <summary>The quest itself allows nobody else; before <see cref="Setup"/>.</summary>
    public bool IsSoloQuest { get; set; }
    SubButton? _groupButton,
        _friendButton,
        _guildButton;

    public void Setup(
        Action onFriendResqueButtontTapped,
        Action onGroupRescueButtonTapped,
        Action onGuildRescueButtonTapped,
        Action onRetireButtonTapped,
        Action<bool> onAutoModeChanged,
        bool isAvailableFriendResqueRequest,
        bool isAvailableGroupResqueRequest,
        bool isAvailableGuildResqueRequest,
        bool isSoloPlayMode,
        bool isCapacityFull,
        bool isPreRescue,
        bool isAutoMode,
        bool isLastWave
    )
    {
        _autoCheckBox.Object.Active = !isPreRescue;
        if (!isPreRescue)
        {
            CreateRetireButton(_retireButtonRectTr, onRetireButtonTapped);
            _autoCheckBox.Setup(isAutoMode, onAutoModeChanged);
        }
        _disableRescueText.Object.Active = isSoloPlayMode || isLastWave || isCapacityFull;
        if (_disableRescueText.Object.Active)
        {
            _disableRescueText.Text = I18nHelper.Get(
                IsSoloQuest ? "QUEST_MATCHING_SOLO_ONLY"
                : isSoloPlayMode ? "BATTLE_MENU_IS_SOLO_MODE"
                : isLastWave ? "BATTLE_MENU_IS_LAST_WAVE"
                : "BATTLE_MENU_IS_ALL_ONLINE"
            );
            return;
        }
        _groupButton = CreateRescueButton(_groupButtonRectTr, "GROUP", onGroupRescueButtonTapped);
        _friendButton = CreateRescueButton(_friendButtonRectTr, "FRIEND", onFriendResqueButtontTapped);
        _guildButton = CreateRescueButton(_guildButtonRectTr, "GUILD", onGuildRescueButtonTapped);
        FriendRescueButtonAvailable(isAvailableFriendResqueRequest);
        GroupRescueButtonAvailable(isAvailableGroupResqueRequest);
        GuildRescueButtonAvailable(isAvailableGuildResqueRequest);
    }

    public void FriendRescueButtonAvailable(bool isAvailable) => SetAvailable(_friendButton, isAvailable);

    public void GroupRescueButtonAvailable(bool isAvailable) => SetAvailable(_groupButton, isAvailable);

    public void GuildRescueButtonAvailable(bool isAvailable) => SetAvailable(_guildButton, isAvailable);

    /// <summary>The same in the menus of all kinds of battle.</summary>
    public static MiniSubButton CreateRetireButton(SceneObject parent, Action onTapped)
    {
        var button = CommonUIFactory.Instance.CreateMiniSubButton(
            MiniSubButton.ButtonType.GRAY,
            parent,
            MiniSubButton.ButtonWidth.WIDTH_288,
            I18nHelper.Get("RETIRE")
        );
        button.OnClickHandler = onTapped;
        return button;
    }

    static SubButton CreateRescueButton(SceneObject parent, string labelKey, Action onTapped)
    {
        var button = CommonUIFactory.Instance.CreateSubButton(
            SubButton.ButtonType.BLUE,
            parent,
            SubButton.ButtonWidth.WIDTH_288,
            I18nHelper.Get(labelKey)
        );
        button.OnClickHandler = onTapped + button.DisableTap;
        return button;
    }

    static void SetAvailable(SubButton? button, bool isAvailable)
    {
        if (isAvailable)
            button?.EnableTap();
        else
            button?.DisableTap();
    }
}
