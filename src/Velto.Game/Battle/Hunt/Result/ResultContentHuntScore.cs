namespace Velto;

/// <summary>The page of a hunt's result: the points, then what they do to the player's rate, and then to his grade.</summary>
public class ResultContentHuntScore : ResultContentBase
{
    const float OUTSIDE = 2000,
        SLIDE_DURATION = 0.6f;

    [Scene]
    ResultHuntPoint _huntPoint;

    [Scene]
    ResultHuntRate _huntRate;

    [Scene]
    ResultHuntRank _huntRank;

    [Scene]
    SceneObject _rootRect;
    HuntResultStep _step;
    Tween? _nowTween;

    /// <summary>The player has tapped after all has been shown.</summary>
    public bool ScreenTapped { get; private set; }

    public override void SetUp(BattleResultData resultData)
    {
        IsSkip = resultData.data?.HuntRate is null;
        if (resultData.data is not { HuntRate: { } rate } result)
            return;
        ScreenTapped = false;
        _step = HuntResultStep.NONE;
        _huntPoint.Setup(result.UserScoreInfos, resultData.myBattleUserId ?? "");
        _huntRate.Setup(rate);
        _huntRank.Setup(rate);
        _rootRect.SetAnchoredPosX(OUTSIDE);
    }

    public override async Routine StartResult()
    {
        _parent.UpdateLabel(I18nHelper.Get("HUNT_BATTLE_RESULT_LABEL"));
        await _rootRect.MoveTo(Vector2.Zero, SLIDE_DURATION, Ease.OutQuart);
        await Play(_huntPoint.Show, HuntResultStep.STEP1);
        await Play(_huntRate.Show, HuntResultStep.STEP2);
        await Play(_huntRank.Show, HuntResultStep.STEP3);
        await Wait.Until(() => ScreenTapped);
    }

    Wait Play(Func<Action, Tween> show, HuntResultStep step)
    {
        _nowTween = show(() => _step = step);
        return Wait.Until(() => _step == step);
    }

    public override void OnTapScreen()
    {
        if (_step == HuntResultStep.STEP3)
            ScreenTapped = true;
        else if (_nowTween is { IsRunning: true })
            _nowTween.Finish();
    }

    public override async Routine Hide() => await _rootRect.MoveXTo(-InGameView.UI.CanvasSize.X, SLIDE_DURATION, Ease.OutQuart);

    /// <summary>A tap ends one panel at a time instead.</summary>
    public override Routine SkipEffect() => Routine.Done;
}
