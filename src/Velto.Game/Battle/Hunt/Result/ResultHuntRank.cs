namespace Velto;

/// <summary>What a hunt has done to the player's grade: his rate travels along the graph, and a new grade is celebrated where it crosses a line.</summary>
public class ResultHuntRank : Component
{
    const int NONE = -1;
    const float BADGE_SCALE = 2.8f,
        SLAM_SCALE = 8.4f,
        BADGE_Y = 30,
        BADGE_DURATION = 1,
        BURST_AFTER = 0.9f,
        PAUSE = 0.8f;

    [Scene]
    Image _beforeRankImage,
        _afterRankImage,
        _arrowToArrow;

    [Scene]
    Label _upperRankText,
        _lowerRankText;

    [Scene]
    ResultHuntGraph _graph;

    [Scene]
    SceneObject _fxContainer;
    float _visibleUpperDiff,
        _visibleLowerDiff;
    int _beforeUpperThreshold = NONE,
        _beforeLowerThreshold = NONE,
        _afterUpperThreshold = NONE,
        _afterLowerThreshold = NONE;
    int _beforeRate,
        _afterRate;

    public void Setup(BattleHuntRate data)
    {
        var thresholds = data.BattleHuntRateThresholds ?? [];
        _beforeRate = data.BeforeRate;
        _afterRate = data.AfterRate;
        (_beforeLowerThreshold, _beforeUpperThreshold) = LimitsOf(thresholds, data.BeforeGrade);
        (_afterLowerThreshold, _afterUpperThreshold) = LimitsOf(thresholds, data.AfterGrade);
        ShowBadge(_beforeRankImage, data.BeforeGrade, alpha: 1);
        ShowBadge(_afterRankImage, data.AfterGrade, alpha: 0);
        ShowDistances(_beforeRate, _beforeLowerThreshold, _beforeUpperThreshold);
        _graph.Setup(Array.ConvertAll(thresholds, static each => each.Threshold), _beforeRate, _afterRate);
    }

    /// <summary>Where the grade begins, and where the next one does; the lowest can't be lost, and the best is the last.</summary>
    static (int Lower, int Upper) LimitsOf(BattleHuntRateThreshold[] thresholds, HuntGrade grade)
    {
        return (grade == HuntGrade.E ? NONE : Of(grade), grade == HuntGrade.SS ? NONE : Of(grade + 1));

        int Of(HuntGrade wanted) => Array.Find(thresholds, each => each.Grade == wanted)?.Threshold ?? NONE;
    }

    static void ShowBadge(Image badge, HuntGrade grade, float alpha)
    {
        badge.Sprite = HuntShapes.GradeOf(grade);
        badge.UseNativeSize();
        badge.Alpha = alpha;
        badge.Object.Scale = new(BADGE_SCALE);
        badge.Object.SetAnchoredPosY(BADGE_Y);
    }

    // ---- how far it is to the next grades

    void ShowDistances(int rate, int lower, int upper)
    {
        if (upper < 1)
            _upperRankText.Text = "";
        else
            SetUpper(upper - rate);
        if (lower < 1)
            _lowerRankText.Text = "";
        else
            SetLower(rate - lower + 1);
    }

    void SetUpper(float distance)
    {
        _visibleUpperDiff = distance;
        _upperRankText.Text = I18nHelper.Get("HUNT_BATTLE_RESULT_UPPER_TEXT", (int)MathF.Round(distance));
    }

    void SetLower(float distance)
    {
        _visibleLowerDiff = distance;
        _lowerRankText.Text = I18nHelper.Get("HUNT_BATTLE_RESULT_LOWER_TEXT", (int)MathF.Round(distance));
    }

    Tween CountUpper(int distance, float seconds) =>
        Tween.Property(this, static r => r._visibleUpperDiff, static (r, v) => r.SetUpper(v), distance, seconds, Ease.Linear, float.Lerp);

    Tween CountLower(int distance, float seconds) =>
        Tween.Property(this, static r => r._visibleLowerDiff, static (r, v) => r.SetLower(v), distance, seconds, Ease.Linear, float.Lerp);

    // ---- the way to the new rate

    /// <summary>Which part of a second it takes to the line that is crossed; 0 when the grade stays.</summary>
    float WayToLine()
    {
        var gain = _afterRate - _beforeRate;
        if (gain > 0)
            return _beforeUpperThreshold >= 1 && _afterRate >= _beforeUpperThreshold
                ? (_beforeUpperThreshold - _beforeRate) / (float)gain
                : 0;
        return _beforeLowerThreshold >= 1 && _afterRate < _beforeLowerThreshold
            ? (_beforeRate - _beforeLowerThreshold + 1) / (float)-gain
            : 0;
    }

    public Tween Show(Action onComplete)
    {
        var isUp = _afterRate > _beforeRate;
        var toLine = WayToLine();
        var show = new Sequence().For(this);
        if (toLine > 0)
        {
            show.At(0, _graph.MoveGraphArrowToViaPosition(toLine));
            if (isUp)
                Rise(show, toLine);
            else
                Fall(show, toLine);
        }
        var rest = (toLine > 0 ? toLine + BADGE_DURATION : 0) + PAUSE;
        show.At(rest, _graph.MoveGraphArrowToFinPosition(1 - toLine));
        if (_afterLowerThreshold > 0)
            show.At(rest, CountLower(_afterRate - _afterLowerThreshold + 1, 1 - toLine));
        if (_afterUpperThreshold > 0)
            show.At(rest, CountUpper(_afterUpperThreshold - _afterRate, 1 - toLine));
        return show.OnDone(End);

        void End()
        {
            ShowDistances(_afterRate, _afterLowerThreshold, _afterUpperThreshold);
            _graph.DOComplete();
            onComplete();
        }
    }

    void Rise(Sequence show, float toLine)
    {
        show.At(0, CountUpper(0, toLine));
        if (_beforeLowerThreshold > 0)
            show.At(0, CountLower(_beforeUpperThreshold - _beforeLowerThreshold + 1, toLine));
        _afterRankImage.Object.Scale = new(SLAM_SCALE);
        show.At(toLine, () => ShowDistances(_afterLowerThreshold, _afterLowerThreshold, _afterUpperThreshold))
            .At(toLine, _afterRankImage.Object.ScaleTo(BADGE_SCALE, BADGE_DURATION, Ease.InExpo))
            .At(toLine, _beforeRankImage.FadeTo(0, BADGE_DURATION))
            .At(toLine, _afterRankImage.FadeTo(1, BADGE_DURATION, Ease.InExpo))
            .At(toLine + BURST_AFTER, Burst);
    }

    void Fall(Sequence show, float toLine)
    {
        show.At(0, CountLower(0, toLine));
        if (_beforeUpperThreshold > 0)
            show.At(0, CountUpper(_beforeUpperThreshold - _beforeLowerThreshold, toLine));
        _afterRankImage.Object.SetAnchoredPosY(2 * BADGE_Y);
        show.At(toLine, () => ShowDistances(_afterUpperThreshold, _afterLowerThreshold, _afterUpperThreshold))
            .At(toLine, _afterRankImage.Object.MoveYTo(BADGE_Y, BADGE_DURATION))
            .At(toLine, _afterRankImage.FadeTo(1, BADGE_DURATION))
            .At(toLine, _beforeRankImage.Object.MoveYTo(0, BADGE_DURATION))
            .At(toLine, _beforeRankImage.FadeTo(0, BADGE_DURATION));
    }

    void Burst()
    {
        _fxContainer.PlayHudEffect(EffectDefine.EF_POPUP_00, scale: 150);
        HudSounds.Play(SEAudioDefine.INGAME_SHINE_20);
    }

    /// <summary>Keeps the badges joined to the pointer.</summary>
    protected override void OnFrame()
    {
        const float level = 77;
        var y = _graph.GetArrowPosition().Y - 308.5f;
        _arrowToArrow.Object.Offset = new(0, (y + 68) * 0.5f + 6);
        _arrowToArrow.Object.Size = new(7, MathF.Abs(y - level));
    }
}
