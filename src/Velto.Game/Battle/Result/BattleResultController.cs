namespace Velto;

/// <summary>Opens the popups that the result pages ask for, and sends the friend requests that the player has chosen.</summary>
public partial class BattleResultController : BattleResultControllerBase
{
    InGameType _inGameType = InGameType.NORMAL;

    // Asked for each time: the Works come and go with the battle scene.
    IBattleWork? BattleWork =>
        _inGameType switch
        {
            InGameType.LABYRINTH => BattleLabyrinthWork.Instance,
            InGameType.HUNT => BattleHuntWork.Instance,
            _ => Velto.BattleWork.Instance,
        };

    protected override void SetupInGameType(BattleResultViewModel viewModel, InGameType type) => _inGameType = type;

    protected override void AddFriendRequestList(BattleResultViewModel viewModel, IFriendData friend)
    {
        if (viewModel.FriendRequestDataCollection.Count < viewModel.BattleResultData?.FriendSpaceCount)
        {
            viewModel.FriendRequestDataCollection.Add(friend);
            // At once: the button says "Asked", and the game may be closed on this page.
            WorkManager.FriendListWork.ExecuteRequest(friend.UserId, null, OnApiError, OnMissionComplete);
            return;
        }
        viewModel.IsShowingPopup = true;
        PublishSimplePopup(
            static (_, data) =>
            {
                data.Title = I18nHelper.Get("CONFIRM");
                data.BodyText = I18nHelper.Get("FRIEND_REQUEST_MAX_CAUTION");
                data.ButtonType = PopupFooterButtonType.CLOSE;
                data.SimplePopupType = SimplePopupType.SIMPLE_NO_TITLE;
            },
            onClose: _ => viewModel.IsShowingPopup = false
        );
    }

    protected override void ShowFriendMaxPopup(BattleResultViewModel viewModel) =>
        ShowCaution("BATTLE_RESULT_FRIEND_REQUEST_MAX_CAUTION_POPUP");

    protected override void ShowSelectFriendCellCautionPopup(BattleResultViewModel viewModel) =>
        ShowCaution("BATTLE_RESULT_SELECT_FRIEND_REQUEST_CELL_CAUTION_POPUP");

    void ShowCaution(string key) =>
        PublishSimplePopup(
            (_, data) =>
            {
                data.BodyText = I18nHelper.Get(key);
                data.ButtonType = PopupFooterButtonType.CLOSE;
                data.SimplePopupType = SimplePopupType.SIMPLE_NO_TITLE;
                data.DynamicBgType = DynamicBgType.BLACK;
                data.BGType = SimplePopupBgType.IN_GAME;
            }
        );

    // The page asks again as long as a character keeps a flag, so each closing clears exactly one.
    protected override void ShowBattleResultFragmentsClearPopup(BattleResultViewModel viewModel)
    {
        var target = FindCharacter(viewModel, static chara => chara.IsReinForcedPassiveSkill || chara.IsReinForcedSpecialSkill);
        var popup = Kernel.Create<BattleResultFragmentsClearPopupViewModel>()!;
        popup.BattleResultData = viewModel.BattleResultData;
        popup.TargetCharaId = target?.CharacterId;
        popup.IsPassive = target is { IsReinForcedPassiveSkill: true };
        popup.IsSpecial = target is { IsReinForcedPassiveSkill: false };
        popup.OnPopupClosed.Subscribe(_ =>
        {
            if (popup.IsPassive)
                target?.IsReinForcedPassiveSkill = false;
            else
                target?.IsReinForcedSpecialSkill = false;
        });
        ShowUntilClosed(viewModel, popup, popup.IsFinishFragmentsClearPopupProperty, "BATTLE_RESULT_FRAGMENTS_CLEAR");
    }

    protected override void ShowBattleResultFragmentsOpenPopup(BattleResultViewModel viewModel)
    {
        var target = FindCharacter(viewModel, static chara => chara.IsOpendQuest);
        var popup = Kernel.Create<BattleResultFragmentsOpenPopupViewModel>()!;
        popup.BattleResultData = viewModel.BattleResultData;
        popup.OnPopupClosed.Subscribe(_ => target?.IsOpendQuest = false);
        ShowUntilClosed(viewModel, popup, popup.IsFinishFragmentsOpenPopupProperty, "BATTLE_RESULT_FRAGMENTS_OPEN_TITLE");
    }

    protected override void ShowBattleResultScoreDetailPopup(BattleResultViewModel viewModel)
    {
        var popup =
            _inGameType == InGameType.LABYRINTH
                ? Kernel.Create<LabyrinthBattleResultScoreDetailPopupViewModel>()!
                : Kernel.Create<BattleResultScoreDetailPopupViewModel>()!;
        popup.BattleResultData = viewModel.BattleResultData;
        ShowUntilClosed(viewModel, popup, popup.IsFinishScoreDetailPopupProperty, "BATTLE_RESULT_SCORE_DETAIL_TITLE");
    }

    static BattleResultCharacter? FindCharacter(BattleResultViewModel viewModel, Func<BattleResultCharacter, bool> isMeant) =>
        viewModel.BattleResultData?.CharacterResultInfo.Values.FirstOrDefault(isMeant);

    void ShowUntilClosed(BattleResultViewModel viewModel, PopupViewModel popup, Observable<bool> isFinish, string titleKey)
    {
        popup.OnPopupClosed.Subscribe(_ => viewModel.IsShowingPopup = false);
        ShowUntilFinished(viewModel, popup, isFinish, titleKey);
    }

    void ShowUntilFinished(BattleResultViewModel viewModel, PopupViewModel popup, Observable<bool> isFinish, string titleKey)
    {
        viewModel.IsShowingPopup = true;
        isFinish.Subscribe(finished => viewModel.IsShowingPopup = !finished);
        popup.Id = View.FamilyOf(popup.GetType());
        popup.PopupData = new GenericPopupData { Title = I18nHelper.Get(titleKey) };
        Publish(new RequestPopupEvent { Popup = popup });
    }
}
