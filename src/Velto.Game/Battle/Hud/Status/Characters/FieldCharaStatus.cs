namespace Velto;

/// <summary>The name and the bars that go with a fighter over the field.</summary>
public class FieldCharaStatus : CharaStatusBase
{
    const float READY_EFFECT_SCALE = 30;
    public static readonly Color OFFLINE_COLOR = new(0.6f, 0.6f, 0.6f);

    [Scene(Optional = true)]
    protected AttributeIcon? _attributeIcon;

    [Scene(Optional = true)]
    protected Label? _nameText;

    [Scene(Optional = true)]
    protected FieldHpGauge? _hpGauge;

    [Scene(Optional = true)]
    protected FieldKpGauge? _kpGauge;

    [Scene(Optional = true)]
    protected GaugeBase? _chargeGauge;

    [Scene]
    protected FieldBuffIcons _buffIcons;

    [Scene(Optional = true)]
    protected Image? _spMaxIcon,
        _spWaitIcon;

    [Scene(Optional = true)]
    InScreenAdjuster? _adjuster;

    protected float _spValue;
    protected bool _isDead;
    bool _isSpecialReady;

    public SceneObject CachedTr => Object;

    public bool IsEnemy
    {
        set => _hpGauge.Live?.IsEnemy = value;
    }

    protected override void OnWake()
    {
        ShowSpMark();
        _hpGauge.Live?.OnValueDownAction += OnDownHp;
    }

    public void Show() => Object.Active = true;

    public void Hide() => Object.Active = false;

    public override void ChangeHp(int current, int max) => _hpGauge.Live?.ChangeValue(current, max);

    public override void ChangeKp(int rest) => _kpGauge.Live?.ChangeValue(rest, InGameDefine.MAX_KP);

    public override void ChangeSp(float rest)
    {
        _spValue = rest;
        ShowSpMark();
    }

    public override void ChangeExecutableSpAttack(bool executable)
    {
        _isSpecialReady = executable;
        ShowSpMark();
        if (_spMaxIcon.Live is { IsRunning: true } mark)
            mark.Object.PlayHudEffect(EffectDefine.EF_DROP_00, READY_EFFECT_SCALE);
    }

    public override void OnChangeIsOnline(bool isOnline)
    {
        if (InGameView.Data.InGameType != InGameType.HUNT)
            _nameText.Live?.Color = isOnline ? Color.White : OFFLINE_COLOR;
    }

    public override void OnChangeName(string name) => _nameText.Live?.Text = name;

    public override void OnChangeActiveCharacter(bool isActive) => Object.Active = isActive;

    public override void ChangeIsDead(bool isDead)
    {
        _isDead = isDead;
        ShowSpMark();
    }

    public override void ChangeAttribute(Attribute attribute) => _attributeIcon.Live?.UpdateIcon(attribute);

    public override void ChangeBuff(IBuffStatus[]? buffStatus) => _buffIcons.ChangeBuff(buffStatus);

    public override void AllClearBuff() => _buffIcons.ClearAllBuffIcons();

    /// <param name="diff">By how much it must move to lie inside.</param>
    public bool IsInScreen(SceneObject? parentCanvasRectTr, out Vector2 diff)
    {
        diff = default;
        return _adjuster.Live?.IsInScreen(parentCanvasRectTr, out diff) ?? true;
    }

    public void SetStatusPosition(Vector2 pos) => Object.Offset = pos;

    // Finished, not stopped: it would wander off by what is left of each trembling.
    protected void OnDownHp()
    {
        Tween.Finish(Object);
        Object.Shake(0.2f, strength: new(1, 1, 0));
    }

    // Who is sealed when he has gathered all must wait too, and nothing else tells him.
    void ShowSpMark()
    {
        var isFull = _spValue >= 1 && !_isDead;
        _spMaxIcon.Live?.Enabled = isFull && _isSpecialReady;
        _spWaitIcon.Live?.Enabled = isFull && !_isSpecialReady;
    }
}
