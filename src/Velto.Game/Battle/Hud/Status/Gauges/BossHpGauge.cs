namespace Velto;

/// <summary>A boss's hit points: up to six bars upon each other, a mark for each full one that is left, and a trail behind every hit.</summary>
public class BossHpGauge : GaugeBase
{
    public record FloatRange(float min, float max)
    {
        public bool IsInRange(float value) => min <= value && value <= max;

        public float ShareOf(float value) => Math.Clamp((value - min) / (max - min), 0, 1);
    }

    public const float GAUGE_COUNT_THRESHOLD_1 = 250_000,
        GAUGE_COUNT_THRESHOLD_2 = 500_000,
        GAUGE_COUNT_THRESHOLD_3 = 1_000_000,
        GAUGE_COUNT_THRESHOLD_4 = 2_500_000,
        GAUGE_COUNT_THRESHOLD_5 = 5_000_000;
    const float ICON_FADE_DURATION = 0.3f,
        LONGEST_MOVE = 1;

    [Scene(6)]
    List<Image> _mainGaugeList;

    [Scene(6)]
    List<SceneObject> _gaugeRootList;

    [Scene(5)]
    List<Image> _hpIcons;

    [Scene]
    Image _behindGauge;

    float _gaugeSpeed = 1,
        _behindGaugeTweenDelay = 0.8f;
    int _gaugeCount = 1;
    readonly Dictionary<int, FloatRange> _boundaryRangeDic = [];
    int _currentGaugeIndex;
    Tween? _changeGaugeLengthSequence;
    int _delayChangeGaugeLengthId = -1;
    Tween? _behindGaugeTweener;

    SceneObject Trail => _behindGauge.Object;

    /// <summary>Another boss has come: the next value counts the bars anew.</summary>
    public void Forget()
    {
        StopRoutines();
        DelayedCall.Cancel(_delayChangeGaugeLengthId);
        _changeGaugeLengthSequence?.Stop();
        _behindGaugeTweener?.Stop();
        _isInit = false;
    }

    public override void Init(float current, float total)
    {
        base.Init(current, total);
        _gaugeCount = CountBars(total);
        _boundaryRangeDic.Clear();
        for (var k = 0; k < _gaugeCount; k++)
            _boundaryRangeDic[k] = new((float)k / _gaugeCount, (k + 1f) / _gaugeCount);
        _currentGaugeIndex = _gaugeCount - 1;
        _gaugeRootList.ForEach((root, k) => root.Active = k < _gaugeCount);
        _hpIcons.ForEach((icon, k) => ResetIcon(icon, k < _currentGaugeIndex));
        foreach (var bar in _mainGaugeList)
            SetShare(bar.Object, 1);
        PutTrailBehind(_currentGaugeIndex, 1);
        OnChangeDownValue(current, total);
    }

    public override void OnChangeGaugeLength(float ratio) { }

    public override void OnChangeDownValue(float goal, float total)
    {
        if (!Object.ActiveInTree)
            return;
        var ratio = goal / total;
        if (ratio > _current / _total)
        {
            Log.Error("IsDamage is false");
            return;
        }
        if (FindBar(ratio) is not { } index)
            return;
        if (index == _currentGaugeIndex)
            ChangeGaugeLengthOnCurrentGaugeDown(ratio);
        else
            ChangeGaugeLengthOnBoundaryToDown(ratio, index);
    }

    public override void OnChangeUpValue(float goal, float total)
    {
        var ratio = goal / total;
        if (!Object.ActiveInTree || ratio <= _current / _total || FindBar(ratio) is not { } index)
            return;
        if (index == _currentGaugeIndex)
            ChangeGaugeLengthOnCurrentGaugeUp(ratio);
        else
            ChangeGaugeLengthOnBoundaryToUp(ratio, index);
    }

    public void ChangeGaugeLengthOnCurrentGaugeDown(float ratio)
    {
        var range = _boundaryRangeDic[_currentGaugeIndex];
        var result = range.ShareOf(ratio);
        var before = range.ShareOf(_current / _total);
        _changeGaugeLengthSequence?.Finish();
        if (Trail.Size.X < before * _mainGaugeWidth)
            SetShare(Trail, before);
        SetShare(Bar(_currentGaugeIndex), result);
        MoveTrailLater(result, TimeFor(result - before));
    }

    public void ChangeGaugeLengthOnCurrentGaugeUp(float ratio)
    {
        var range = _boundaryRangeDic[_currentGaugeIndex];
        var result = range.ShareOf(ratio);
        var seconds = TimeFor(result - range.ShareOf(_current / _total));
        _changeGaugeLengthSequence?.Finish();
        SettleTrail();
        _changeGaugeLengthSequence = Grow(Bar(_currentGaugeIndex), result, seconds).OnDone(() => SetShare(Trail, result));
    }

    public void ChangeGaugeLengthOnBoundaryToDown(float ratio, int resultGaugeIndex)
    {
        var result = _boundaryRangeDic[resultGaugeIndex].ShareOf(ratio);
        _changeGaugeLengthSequence?.Finish();
        _behindGaugeTweener?.Stop();
        PutTrailBehind(resultGaugeIndex, 1);
        for (var k = _currentGaugeIndex; k > resultGaugeIndex; k--)
            SetShare(Bar(k), 0);
        _currentGaugeIndex = resultGaugeIndex;
        SetShare(Bar(resultGaugeIndex), result);
        foreach (var icon in _hpIcons.Skip(resultGaugeIndex))
            FadeIcon(icon, isLit: false);
        MoveTrailLater(result, (1 - result) * _gaugeSpeed);
    }

    public void ChangeGaugeLengthOnBoundaryToUp(float ratio, int resultGaugeIndex)
    {
        var result = _boundaryRangeDic[resultGaugeIndex].ShareOf(ratio);
        foreach (var icon in _hpIcons.Take(resultGaugeIndex))
            FadeIcon(icon, isLit: true);
        _changeGaugeLengthSequence?.Finish();
        SettleTrail();
        var healing = new Sequence().For(this);
        for (var k = _currentGaugeIndex; k < resultGaugeIndex; k++)
            healing.Then(Grow(Bar(k), 1, _gaugeSpeed * (1 - Bar(k).Size.X / _mainGaugeWidth)));
        healing.Then(Grow(Bar(resultGaugeIndex), result, result * _gaugeSpeed));
        _currentGaugeIndex = resultGaugeIndex;
        _changeGaugeLengthSequence = healing.OnDone(() => PutTrailBehind(resultGaugeIndex, result));
    }

    public bool IsHpGaugeTweening() => _changeGaugeLengthSequence is { IsRunning: true } || _behindGaugeTweener is { IsRunning: true };

    static int CountBars(float total) =>
        total switch
        {
            <= GAUGE_COUNT_THRESHOLD_1 => 1,
            <= GAUGE_COUNT_THRESHOLD_2 => 2,
            <= GAUGE_COUNT_THRESHOLD_3 => 3,
            <= GAUGE_COUNT_THRESHOLD_4 => 4,
            <= GAUGE_COUNT_THRESHOLD_5 => 5,
            _ => 6,
        };

    // A ratio on a boundary belongs to the lower bar.
    int? FindBar(float ratio)
    {
        for (var k = 0; k < _gaugeCount; k++)
            if (_boundaryRangeDic[k].IsInRange(ratio))
                return k;
        Log.Error("Invalid gauge index");
        return null;
    }

    SceneObject Bar(int index) => _mainGaugeList[index].Object;

    float TimeFor(float share) => Math.Clamp(_gaugeSpeed * Math.Abs(share), CHANGE_DURATION, LONGEST_MOVE);

    void SetShare(SceneObject bar, float share) => bar.SetWidth(share * _mainGaugeWidth);

    Tween Grow(SceneObject bar, float share, float seconds) => bar.SizeTo(bar.Size with { X = share * _mainGaugeWidth }, seconds);

    void PutTrailBehind(int index, float share)
    {
        Trail.Parent = _gaugeRootList[index];
        Trail.Index = 0;
        SetShare(Trail, share);
    }

    void MoveTrailLater(float share, float seconds)
    {
        DelayedCall.Cancel(_delayChangeGaugeLengthId);
        _delayChangeGaugeLengthId = DelayedCall.Execute(_behindGaugeTweenDelay, Move, this);

        void Move()
        {
            _behindGaugeTweener?.Stop();
            _behindGaugeTweener = Grow(Trail, share, seconds);
        }
    }

    void SettleTrail() => _behindGaugeTweener?.Finish();

    static void ResetIcon(Image icon, bool isUsed)
    {
        Tween.Stop(icon);
        icon.Object.Active = isUsed;
        icon.Enabled = true;
        icon.Alpha = 1;
    }

    static void FadeIcon(Image icon, bool isLit)
    {
        Tween.Stop(icon);
        icon.Enabled |= isLit;
        icon.FadeTo(isLit ? 1 : 0, ICON_FADE_DURATION).OnDone(() => icon.Enabled = isLit);
    }
}
