namespace Velto;

/// <summary>The menu of a battle, built once from what its opener has set.</summary>
public class BattleOptionPopupView : BattleOptionPopupViewBase
{
    const float PRE_RESCUE_POPUP_SIZE = 630;

    [Scene]
    protected OptionRescue _rescue;

    [Scene]
    Label _difficultyText;

    protected override async Routine CreatePopup(GenericPopupData? data)
    {
        SetupTitle(data?.Title);
        SetupCloseButton();
        Setup();
        if (BattleOptionPopup!.DifficultyTitle is { Length: > 0 } difficulty)
        {
            _difficultyText.Enabled = true;
            _difficultyText.Text = difficulty;
        }
        await Wait.Frame;
    }

    protected virtual void Setup()
    {
        AddCloseButton();
        var menu = BattleOptionPopup!;
        _rescue.IsSoloQuest = menu.IsSoloQuest;
        _rescue.Setup(
            ExecuteOptionFriendRescuePopup,
            ExecuteOptionGroupRescueSelectPopup,
            ExecuteOptionGuildRescuePopup,
            ExecuteOptionRetirePopup,
            ExecuteOptionAutoChanged,
            menu.IsAvailableFriendRescueRequest,
            menu.IsAvailableGroupRescueRequest,
            menu.IsAvailableGuildRescueRequest,
            menu.IsSoloPlayMode,
            menu.IsCapacityFull,
            menu.IsPreRescue,
            menu.IsAuto,
            menu.IsLastWave
        );
    }

    protected override void IsAvailableFriendRescueRequestChanged(bool value) => _rescue.FriendRescueButtonAvailable(value);

    protected override void IsAvailableGroupRescueRequestChanged(bool value) => _rescue.GroupRescueButtonAvailable(value);

    protected override void IsAvailableGuildRescueRequestChanged(bool value) => _rescue.GuildRescueButtonAvailable(value);

    protected virtual void AddCloseButton()
    {
        if (BattleOptionPopup!.IsPreRescue)
            _bg.Object.SetHeight(PRE_RESCUE_POPUP_SIZE);
        AddFooterButton(MainButton.ButtonType.GRAY, "CLOSE", ExecuteClosePopup);
    }
}
