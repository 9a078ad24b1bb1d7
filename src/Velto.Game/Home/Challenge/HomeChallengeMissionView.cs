namespace Velto;

/// <summary>Two pages: what to do next and what it brings, and the whole way with its large rewards.</summary>
public class HomeChallengeMissionView : Component
{
    const int CONTENT_WIDTH = 420,
        TRACK = 330;
    static readonly Color GRAY = Color.Bytes(153, 153, 153),
        RED = Color.Bytes(232, 65, 18);

    [Scene]
    VeltoButtonBase _challengeBtn,
        _receiptBtn;

    [Scene]
    HorizontalSlider _slider;

    [Scene]
    SceneObject _tabContainer,
        _challengeContent,
        _stateContent,
        _stepAnchor,
        _featureRewardsAnchor;

    [Scene]
    Template<HomeChallengeRewardCell> _homeChallengeRewardCellTemplate;

    [Scene]
    Template<Label> _stepTextTemplate;

    [Scene]
    Label _rewardDesc,
        _rewardHint,
        _stateRateText;

    [Scene]
    Image _bar;

    [Scene]
    HomeChallengeMissionClear _clearEffect;
    VeltoTab? _tab;
    Routine? _slideRoutine;

    public Action<OutGameContentsType>? OnChallengeBtnClick;
    public Action<IUserTrophyData>? OnRecieveBtnClick;

    public void InitTabs()
    {
        if (_tab != null)
            return;
        List<VeltoTabData> tabs =
        [
            new(I18nHelper.Get("CHALLENGE_MISSION_TAB1"), OnClickChallengeTab),
            new(I18nHelper.Get("CHALLENGE_MISSION_TAB2"), OnClickStateTab),
        ];
        _tab = CommonUIFactory.Instance.CreateTab(
            tabs,
            _tabContainer,
            VeltoTab.TabWidth.WIDTH_410,
            VeltoTab.TabHeight.HEIGHT_80,
            VeltoTab.TabFontSize.FONTSIZE_MINI
        );
        _tab.Object.Offset = default;
        _tab.Bg.Enabled = false;
    }

    public void OnClickChallengeTab() => Slide(0, _stateContent, _challengeContent, moveToLeft: false);

    public void OnClickStateTab() => Slide(1, _challengeContent, _stateContent, moveToLeft: true);

    void Slide(int tab, SceneObject from, SceneObject to, bool moveToLeft)
    {
        _tab?.UpdateSelected(tab);
        _slideRoutine?.Stop();
        _slideRoutine = Run(_slider.ChangeSlideContent(from, to, CONTENT_WIDTH, moveToLeft, null, false));
    }

    public void UpdateData(TrophyChallengeData data)
    {
        SetupChallengeContent(data);
        SetupStateContent(data);
        _stateContent.Active = false;
    }

    public void SetupChallengeContent(TrophyChallengeData missions)
    {
        var data = missions.challengeTabData;
        _homeChallengeRewardCellTemplate
            .Create(_challengeContent)
            .Show(I18nHelper.Get("CHALLENGE_MISSION_NEXT_REWARD_TITLE"), data.Rewards, Color.Named("gold"));
        _rewardDesc.Text = data.Description;
        _rewardHint.Text = data.Hint;
        var isClear = data.CurrentTrophy!.Phases![0].IsPhaseClear;
        _challengeBtn.Object.Active = !isClear;
        _receiptBtn.Object.Active = isClear;
        _challengeBtn.OnClickHandler = () => OnChallengeBtnClick?.Invoke(data.CurrentTrophy.Destination);
        _receiptBtn.OnClickHandler = () => OnRecieveBtnClick?.Invoke(data.CurrentTrophy);
    }

    /// <summary>The reward has come.</summary>
    public void Stamp() => _clearEffect.Show();

    public void SetupStateContent(TrophyChallengeData missions)
    {
        var data = missions.stateTabData;
        _bar.Fill = data.TotalState > 0 ? (float)data.CurrentState / data.TotalState : 0;
        _stateRateText.Text = I18nHelper.Get("CHALLENGE_MISSION_STATE_RATE", data.CurrentState, data.TotalState);
        foreach (var step in data.FeaturedStates.Prepend(0))
        {
            var number = _stepTextTemplate.Create(_stepAnchor);
            number.Text = $"{step}";
            number.Object.Offset = new(TRACK * step / (float)Math.Max(1, data.TotalState), 0);
        }
        for (var i = 0; i < data.Rewards.Count && i < data.FeaturedStates.Count; i++)
        {
            var cell = _homeChallengeRewardCellTemplate.Create(_featureRewardsAnchor);
            var step = data.FeaturedStates[i];
            cell.Object.Offset = new(0, i * -95);
            var isReached = data.CurrentState >= step;
            cell.Show(
                I18nHelper.Get(isReached ? "CHALLENGE_MISSION_FEATURE_REWARD_TITLE_HAVE" : "CHALLENGE_MISSION_FEATURE_REWARD_TITLE", step),
                data.Rewards[i],
                isReached ? RED : GRAY
            );
        }
    }
}
