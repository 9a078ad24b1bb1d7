namespace Velto;

/// <summary>A character's SP in the labyrinth: the dark over its picture lifts as they grow. It decides what its panel says.</summary>
public class LabyrinthMyCharaSpGauge : GaugeBase
{
    const float SMALLEST_STEP = 0.01f,
        SECONDS_PER_RATIO = 10,
        PARALYSIS_SCALE = 180;
    static readonly Color LABYRINTH_SP_GAUGE_MULTIPLY_COLOR = Color.Bytes(37, 38, 38, 190),
        LABYRINTH_DEAD_SP_GAUGE_MULTIPLY_COLOR = Color.Bytes(114, 114, 114, 129);

    [Scene]
    LabyrinthMyCharaSpStates _myCharaSpStates;

    [Scene]
    LabyrinthZorvSign _zorvSign;

    InGameLabyrinthChargeSkillSet _chargeSkillSet = null!;
    EffectBase? _paralysisEffect;
    readonly Queue<float> _ratioQue = [];
    Routine? _queueCheckRoutine;
    float _ratio,
        _latestEnquedValue,
        _nowSpValue;
    bool _isDead,
        _isExecutableSpAttack,
        _isParentExist,
        _isCrossParent,
        _isSpExecuting,
        _isCrossWaiting,
        _isCrossWaitReserved,
        _isAutoMode;

    public override SceneObject? RootRect => _bgGauge.Live?.Object;
    LabyrinthMyCharaSkillSetCover _skillSetCover => _chargeSkillSet.ChargeSkillCover;
    Glide Counting => field ??= new(this, () => _ratio, ShowRatio);

    protected override void OnWake()
    {
        _myCharaSpStates.OnChangeState(LabyrinthPercentageType.NONE, 0);
        _zorvSign.Hide();
    }

    public void SetSkillSet(InGameLabyrinthChargeSkillSet set) => _chargeSkillSet = set;

    // ---- what the battle says

    public void OnChangeIsDead(bool isDead)
    {
        _isDead = isDead;
        ChangeSpStatus();
    }

    public void OnChangeSpExecutable(bool isExecutableSpAttack)
    {
        _isExecutableSpAttack = isExecutableSpAttack;
        ChangeSpStatus();
    }

    public void OnChangeCrossWaitParent(bool isParentExist, bool isCrossParent)
    {
        _isParentExist = isParentExist;
        _isCrossWaiting = _isCrossParent = isCrossParent;
        ChangeSpStatus();
    }

    public void OnChangeCrossWaiting(bool isCrossWaiting)
    {
        _isCrossWaiting = isCrossWaiting || _isCrossParent;
        ChangeSpStatus();
    }

    public void OnChangeSpExecuting(bool isSpExecuting)
    {
        _isSpExecuting = isSpExecuting;
        ChangeSpStatus();
    }

    public void ReserveCrossWait()
    {
        _isCrossWaitReserved = true;
        _skillSetCover.ShowReserve();
    }

    /// <summary>The flick comes to nothing: he was busy when the wave ended, or the battle has refused it.</summary>
    public void CancelReserve()
    {
        if (!_isCrossWaitReserved)
            return;
        _isCrossWaitReserved = false;
        ChangeSpStatus();
    }

    public void OnAutoMode(bool isAutoMode)
    {
        _isAutoMode = isAutoMode;
        ChangeSpStatus();
    }

    public void OnChangeIsParalysis(bool isParalysis)
    {
        if (isParalysis && _paralysisEffect.Live is null && CharaEffectUtil.TryGetStatusButAssetName(SkillEffectType.PARALYSIS, out var id))
            _paralysisEffect = Object.PlayHudEffect(id!, PARALYSIS_SCALE);
        if (isParalysis)
            return;
        _paralysisEffect.Live?.Stop();
        _paralysisEffect = null;
    }

    // ---- what the panel shows

    public void ChangeSpStatus()
    {
        ChangeMainGaugeColor(_isDead ? LABYRINTH_DEAD_SP_GAUGE_MULTIPLY_COLOR : LABYRINTH_SP_GAUGE_MULTIPLY_COLOR);
        if (_isDead || !(_isSpExecuting || _isCrossWaiting && _isExecutableSpAttack))
            ShowSkills();
        else if (_isSpExecuting)
            ShowStriking();
        else
            OnChangeCrossWait();
    }

    void ShowStriking()
    {
        _isCrossWaitReserved = false;
        ShowNothing();
        _skillSetCover.Show(isSpExecuting: true);
    }

    public void OnChangeCrossWait()
    {
        _isCrossWaitReserved = false;
        ShowNothing();
        _skillSetCover.Show(isSpExecuting: false);
        _chargeSkillSet.Hide();
    }

    void ShowNothing()
    {
        StopQueCheck();
        _myCharaSpStates.OnChangeState(LabyrinthPercentageType.NONE, _ratio);
        _zorvSign.Hide();
    }

    void ShowSkills()
    {
        var isFull = !_isDead && _nowSpValue >= 1;
        var isReady = isFull && _isExecutableSpAttack;
        if (isFull)
            StopQueCheck();
        if (!isReady)
            _isCrossWaitReserved = false;
        var type =
            isReady ? LabyrinthPercentageType.EXECUTABLE
            : isFull ? LabyrinthPercentageType.WAIT
            : LabyrinthPercentageType.PERCENTAGE;
        _myCharaSpStates.OnChangeState(type, _ratio);
        if (!isReady || _isAutoMode)
            _zorvSign.Hide();
        else
            _zorvSign.Show(_isParentExist && !_isCrossParent ? ZorvArrowType.ZORV : ZorvArrowType.OK);
        _chargeSkillSet.ImmediateShow();
        // The flash of a flick lasts until the battle has answered.
        if (!_isCrossWaitReserved)
            _skillSetCover.SetAutoMode(_isAutoMode);
    }

    // ---- the number

    public override void OnChangeGaugeLength(float ratio)
    {
        MainFill.To(1 - ratio, CHANGE_DURATION);
        var wasFull = _nowSpValue >= 1;
        _nowSpValue = ratio;
        if (ratio == _ratio && ratio < 1)
            ShowRatio(ratio);
        if (wasFull != ratio >= 1)
            ChangeSpStatus();
        if (_ratioQue.Count > 0 && Math.Abs(ratio - _latestEnquedValue) < SMALLEST_STEP)
            return;
        _ratioQue.Enqueue(ratio);
        _latestEnquedValue = ratio;
        if (_queueCheckRoutine is null or { IsEnded: true } && IsRunning)
            StartQueCheck();
    }

    public void StartQueCheck() => _queueCheckRoutine = Run(QueCheck());

    public void StopQueCheck()
    {
        Counting.Stop();
        _queueCheckRoutine?.Stop();
        _queueCheckRoutine = null;
        _ratioQue.Clear();
        _ratio = _nowSpValue;
    }

    async Routine QueCheck()
    {
        while (true)
        {
            // The last of several small steps may have been left out of the queue.
            if (!Counting.IsRunning && (_ratioQue.Count > 0 || _ratio != _nowSpValue))
                CountTo(_ratioQue.TryDequeue(out var next) ? next : _nowSpValue);
            await Wait.Frame;
        }
    }

    void CountTo(float ratio) => Counting.To(ratio, Math.Min(Math.Abs(ratio - _ratio) * SECONDS_PER_RATIO, CHANGE_DURATION));

    void ShowRatio(float ratio)
    {
        _ratio = ratio;
        if (_nowSpValue < 1 || _isDead)
            _myCharaSpStates.OnChangeState(LabyrinthPercentageType.PERCENTAGE, ratio);
    }
}
