namespace Velto;

/// <summary>The board with the chain of challenges, which a button beside it opens and closes.</summary>
public class HomeChallengeMission : Component
{
    const float _btnScaleMin = 0.7f;

    [Scene]
    Template<HomeChallengeMissionView> _challengeMissionTemplate;

    [Scene]
    HomeChallengeMissionToggleBtn _challengeMissionBtn;

    [Scene]
    SceneObject _board;
    Sequence? _sequence;
    HomeChallengeMissionView? _challengeMission;

    public Action? OnChallengeBtnClick;

    /// <summary>Hears that the board has opened, or closed.</summary>
    public Action<bool>? OnToggled;
    public bool IsOpen => _board.Active;

    protected override void OnWake()
    {
        _board.Active = false;
        _board.Alpha = 0;
        _board.Scale = new(_btnScaleMin);
        _challengeMissionBtn.OnClickHandler = () => OnChallengeBtnClick?.Invoke();
        _challengeMissionBtn.Object.Active = false;
        _challengeMissionBtn.ShowOpenView();
    }

    public HomeChallengeMissionView UpdateData(TrophyChallengeData data)
    {
        _challengeMissionBtn.SetRate(data.stateTabData.CurrentState, data.stateTabData.TotalState);
        _challengeMissionBtn.UpdateImage(data.challengeGroupId);
        _challengeMissionBtn.ShowReward(data.challengeTabData.CurrentTrophy?.Phases?[0].IsPhaseClear == true);
        Clear();
        _challengeMissionBtn.Object.Active = true;
        _challengeMission = _challengeMissionTemplate.Create(_board);
        _challengeMission.UpdateData(data);
        if (IsOpen)
            _challengeMission.InitTabs();
        return _challengeMission;
    }

    public void Stamp() => _challengeMission.Live?.Stamp();

    /// <summary>For when all challenges are done.</summary>
    public void DestroyView()
    {
        Clear();
        _challengeMissionBtn.Object.Active = false;
        if (IsOpen)
            Hide();
    }

    void Clear()
    {
        if (_challengeMission.Live is { } old)
        {
            old.OnChallengeBtnClick = null;
            old.OnRecieveBtnClick = null;
            old.Object.Destroy();
        }
        _challengeMission = null;
    }

    public void Show()
    {
        if (_challengeMission.Live is not { } missions)
            return; // nothing is left to do
        _sequence?.Stop();
        _board.Active = true;
        _sequence = new Sequence().At(0, _board.FadeTo(1, 0.2f, Ease.Linear)).At(0, _board.ScaleTo(1, 0.2f, Ease.OutQuart));
        _challengeMissionBtn.ShowCloseView();
        missions.InitTabs();
        OnToggled?.Invoke(true);
    }

    public void Hide()
    {
        _sequence?.Stop();
        _sequence = new Sequence()
            .At(0, _board.FadeTo(0, 0.1f, Ease.Linear))
            .At(0, _board.ScaleTo(_btnScaleMin, 0.1f, Ease.OutQuart))
            .Then(() => _board.Active = false);
        _challengeMissionBtn.ShowOpenView();
        OnToggled?.Invoke(false);
    }
}
