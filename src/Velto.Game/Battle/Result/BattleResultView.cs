namespace Velto;

/// <summary>Starts the result pages over a darkened world, and turns their wishes into commands.</summary>
public class BattleResultView : BattleResultViewBase
{
    static readonly Color Dimmed = Color.Bytes(0, 0, 0, 159);

    [Scene]
    Image _image;

    [Scene]
    Gradient _reopenGradient;
    bool _isDirectResult;
    string? _myBattleUserId;
    InGameType _ingameType;

    // None where the view is opened alone.
    InGameResult? _result => Object.GetAbove<InGameResult>();

    protected override void IsBattleResultChanged(bool value)
    {
        if (!value)
            return;
        if (BattleResult is { BattleResultData: null, StartBattleResultData: not null })
            QuestResultOnReboot();
        else
            QuestResult();
    }

    protected override void IsShowingPopupChanged(bool value) => _result?.IsShowingPopup = value;

    protected override void IsDirectResultChanged(bool value)
    {
        if (!value)
            return;
        _isDirectResult = true;
        _reopenGradient.Enabled = true;
        _image.Enabled = true;
        _image.Color = Color.White;
    }

    protected override void IsSoloModeChanged(bool value) => _result?.IsSoloMode = value;

    protected override void IsTutorialChanged(bool value) => _result?.IsTutorialChanged(value);

    protected override void InGameTypeChanged(InGameType value)
    {
        ExecuteSetupInGameType(value);
        _ingameType = value;
    }

    protected override void MyBattleUserIdChanged(string? value) => _myBattleUserId = value;

    void QuestResult()
    {
        _image.Enabled = true;
        if (!_isDirectResult)
            _image.Color = Dimmed;
        var resultData = new BattleResultData
        {
            data = BattleResult!.BattleResultData,
            onFriendRequestButtonTappedHandler = OnFriendRequestButtonTappedDelegate,
            addFriendRequestList = OnAddFriendRequestList,
            onBattleSkillFlashPopup = ExecuteShowBattleResultSkillFlashPopup,
            onFriendMaxPopup = ExecuteShowFriendMaxPopup,
            onShowFriendRequestBlurBg = ExecuteShowFriendRequestBlurBg,
            onHideFriendRequestBlurBg = ExecuteHideFriendRequestBlurBg,
            onFriendRequestCheckboxRemainConfirmPopup = ExecuteShowFriendRequestFinishConfirmPopup,
            myBattleUserId = _myBattleUserId,
            ingameType = _ingameType,
        };
        _result?.StartBattleResult(resultData, ExecuteBattleResultComplete, ShowPopup, _isDirectResult);
    }

    void QuestResultOnReboot() =>
        _result?.StartBattleResult(
            new() { startResultData = BattleResult!.StartBattleResultData },
            ExecuteBattleResultComplete,
            ShowPopup,
            false
        );

    void ShowPopup(BattleResultPopupType type)
    {
        switch (type)
        {
            case BattleResultPopupType.SKILL_FLASH:
                ExecuteShowBattleResultSkillFlashPopup();
                break;
            case BattleResultPopupType.FRAGMENTS_OPEN:
                ExecuteShowBattleResultFragmentsOpenPopup();
                break;
            case BattleResultPopupType.FRAGMENTS_CLEAR:
                ExecuteShowBattleResultFragmentsClearPopup();
                break;
            case BattleResultPopupType.SCORE_DETAIL:
                ExecuteShowBattleResultScoreDetailPopup();
                break;
        }
    }

    void OnAddFriendRequestList(IFriendData friend) => ExecuteAddFriendRequestList(friend);

    void OnFriendRequestButtonTappedDelegate(List<IFriendData> list)
    {
        if (list.Count == 0)
        {
            ExecuteShowSelectFriendCellCautionPopup();
            return;
        }
        BattleResult!.FriendRequestDataCollection.RemoveAll();
        list.ForEach(BattleResult.FriendRequestDataCollection.Add);
        ExecuteShowBattleResultFriendRequestPopup();
    }
}
