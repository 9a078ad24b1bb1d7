namespace Velto;

/// <summary>The page of what the quest brought: rank, money, points and finds, then the rewards that deserve a popup.</summary>
public class ResultContentReward : ResultContentBase
{
    const float UNIT_HEIGHT = 130,
        TWEEN_DURATION = 0.7f,
        CELL_INTERVAL = 0.07f;

    [Scene]
    LiquidLayout _liquidLayout;

    [Scene]
    ResultRewardPlayerStatusCell _playerStatus;

    [Scene]
    ResultPointCell _resultGold,
        _eventPoint;

    [Scene]
    ResultScoreCell _score;

    [Scene]
    ResultItemPanel _itemPanel;

    [Scene(2)]
    ResultRewardMiniPopupBase[] _miniPopupList;
    RewardContentState _state;
    BattleResultData _resultData = new();
    Routine? _resultRoutine;

    /// <summary>A page follows, so that a tap leads on.</summary>
    public bool IsEnableScreenTap { get; private set; }
    public bool ScreenTapped { get; private set; }
    public bool IsEndRewardResult { get; private set; }
    ResultPlayerExpGauge _playerExpGauge => _playerStatus.Object.AllBelow<ResultPlayerExpGauge>().First();
    ResultCellBase[] _resultRewardCells => [_playerStatus, _resultGold, _eventPoint, _score, _itemPanel];
    IEnumerable<ResultCellBase> ShownCells => _resultRewardCells.Where(static cell => cell.IsShow);

    public bool IsShowEventPt() => _resultData.data is { IsEvent: true, IsScoreQuest: true };

    public bool IsShowScore() => _resultData.data is { IsScoreQuest: true };

    public override void SetUp(BattleResultData resultData)
    {
        if (resultData.data is not { } result)
        {
            IsSkip = true;
            return;
        }
        ScreenTapped = false;
        _resultData = resultData;
        _resultGold.Setup(result.Gold);
        if (result.GuildTax > 0)
            _resultGold.SetNote(I18nHelper.Get("BATTLE_RESULT_GUILD_TAX", result.GuildTax));
        var freeHeight =
            SetUpPointCell(_eventPoint, IsShowEventPt(), result.EventPoint) + SetUpPointCell(_score, IsShowScore(), result.Score);
        _score.DetailButton.OnClickHandler = OnClickScoreDetailButton;
        foreach (var popup in _miniPopupList)
            popup.Setup(resultData);
        IsEnableScreenTap = resultData.RequestableUsers.Count > 0;
        _itemPanel.SetItemBoxNum(result.GoldBoxNum, result.SilverBoxNum, result.BronzeBoxNum);
        _itemPanel.SetItemGrid(result.BattleRewards?.Where(static reward => reward.RewardType is RewardType.ITEM or RewardType.WEAPON));
        _itemPanel.SetOffsetBgHeight(freeHeight);
        if (result.IsPartlyAmongPresents)
            _itemPanel.ShowPresentsText();
        _playerExpGauge.Setup(resultData);
        foreach (var cell in _resultRewardCells)
            cell.InitPosition();
        _liquidLayout.Execute();
    }

    /// <returns>The height that it leaves to the finds.</returns>
    float SetUpPointCell(ResultPointCell cell, bool isShown, int points)
    {
        cell.Object.Active = isShown;
        if (!isShown)
            return UNIT_HEIGHT;
        cell.SetResultData(_resultData.data!);
        cell.Setup(points);
        return 0;
    }

    public override async Routine StartResult()
    {
        _resultRoutine = Run(_StartResult());
        await Wait.Until(() => IsEndRewardResult);
    }

    async Routine _StartResult()
    {
        _state = RewardContentState.SHOW;
        _parent.UpdateTitle(I18nHelper.Get("BATTLE_RESULT_TITLE"));
        _parent.UpdateLabel(I18nHelper.Get("BATTLE_RESULT_REWARD"));
        _state = RewardContentState.TWEENING;
        await OneAfterAnother(ShownCells, CELL_INTERVAL, static cell => cell.ShowRoutine());
        _playerExpGauge.StartGaugeTween();
        foreach (var cell in ShownCells.OfType<ResultPointCell>())
            cell.StartNumberTween(TWEEN_DURATION);
        await Wait.Seconds(0.8f);
        if (_score.IsShow)
            await _score.OpenRank();
        await _itemPanel.OpenItemRewards();
        await ShowPopups();
    }

    async Routine ShowPopups()
    {
        await ShowRewardPopup();
        _state = RewardContentState.END;
        if (!IsEnableScreenTap)
            _parent.ActivateQuestListButton();
    }

    async Routine ShowRewardPopup()
    {
        var due = Array.FindAll(_miniPopupList, static popup => popup.IsEnabled);
        if (due.Length == 0)
            return;
        _state = RewardContentState.POPUP;
        await Wait.Seconds(0.3f);
        foreach (var popup in due)
        {
            popup.Object.Active = true;
            await popup.Show(OnEndShowMiniPopup);
            await Wait.Until(() => ScreenTapped);
            await popup.Hide(OnEndHideMiniPopup);
            popup.Object.Active = false;
            ScreenTapped = false;
        }
    }

    void OnEndShowMiniPopup() => _state = RewardContentState.POPUP_END;

    void OnEndHideMiniPopup() => _state = RewardContentState.POPUP;

    void OnClickScoreDetailButton() => _parent.ShowPopup(BattleResultPopupType.SCORE_DETAIL);

    public override void OnTapScreen()
    {
        switch (_state)
        {
            case RewardContentState.SHOW or RewardContentState.TWEENING:
                Run(SkipEffect());
                break;
            case RewardContentState.POPUP_END:
                ScreenTapped = true;
                break;
            case RewardContentState.END:
                ScreenTapped = IsEndRewardResult = IsEnableScreenTap;
                break;
        }
    }

    public override async Routine SkipEffect()
    {
        if (_state is not (RewardContentState.SHOW or RewardContentState.TWEENING))
            return;
        _resultRoutine?.Stop();
        foreach (var cell in ShownCells)
        {
            cell.SkipShowEffect();
            (cell as ResultPointCell)?.SkipNumberTween();
        }
        _playerExpGauge.SkipGaugeEffect();
        if (_score.IsShow)
            _score.SkipOpenRank();
        _itemPanel.SkipOpenItemRewards();
        await ShowPopups();
    }

    public override async Routine Hide()
    {
        foreach (var cell in ShownCells)
            Run(cell.HideRoutine());
        await Wait.Seconds(0.7f);
    }
}
