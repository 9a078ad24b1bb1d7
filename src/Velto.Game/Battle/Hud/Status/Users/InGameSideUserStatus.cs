namespace Velto;

/// <summary>The panel of an enemy whom the player doesn't fight: over it, or at the edge of the screen. A tap turns him to it.</summary>
public class InGameSideUserStatus : InGameUserStatusBase
{
    const float FRONT_ALPHA = 0.5f,
        FADE_DURATION = 0.16f,
        ABOVE_HEAD = 1.5f,
        EDGE_DISTANCE = 120,
        LOWEST_Y = -249,
        HIGHEST_Y = 746,
        DOCK_Y = 298,
        DOCK_DURATION = 0.5f,
        SETTLE_DURATION = 0.3f,
        SLOW_CHASE = 0.05f,
        SETTLED_CHASE = 0.4f;

    [Scene]
    Template<SideEnemyCharaStatus> _statusTemplate;

    [Scene]
    HitArea _tapArea;

    [Scene]
    SceneObject _canvasGroup;

    [Scene]
    GestureButtonBase _gestureBtn;

    [Scene(3)]
    List<InGameSideUserPlayerStatus> _targetedPlayerStatusList;

    SceneObject? _rectTrParent,
        _rootCanvasRectTr;
    int _delayedCallId = -1;
    bool _isPositionUpdate;
    bool _isShow;
    Tween? _chaseValueTween;

    public bool IsShow
    {
        get => _isShow;
        set => _isShow = _tapArea.Enabled = value;
    }

    /// <summary>The share of the way to its enemy that it covers in a frame.</summary>
    public float ChaseSpeed { get; set; }

    SideEnemyCharaStatus Status => (SideEnemyCharaStatus)_charaStatuses[0];
    InGameUser? Enemy => InGameView.World.GetEnemyUser(_userId);
    float DockX => (_rootCanvasRectTr?.Size.X ?? Screen.Size.X) / 2 - EDGE_DISTANCE;

    protected override void OnWake()
    {
        CreateStatuses(_statusTemplate, _canvasGroup, count: 1);
        Status.Object.Index = 0;
        Status.Object.Active = false;
        IsShow = false;
        _gestureBtn.onClickAction += OnMyChangeTarget;
        _targetedPlayerStatusList.ForEach((marker, index) => marker.Setup(index));
    }

    protected override void OnLateFrame()
    {
        if (_isPositionUpdate)
            OnUpdatePosition();
    }

    public override void Identify(string identifier)
    {
        base.Identify(identifier);
        _targetedPlayerStatusList.ForEach((marker, index) => marker.Identify($"{identifier}P{index}"));
    }

    public void Init(SceneObject tr, SceneObject canvas)
    {
        _rectTrParent = tr;
        _rootCanvasRectTr = canvas;
    }

    public override void SetUserId(string battleUserId)
    {
        base.SetUserId(battleUserId);
        foreach (var marker in _targetedPlayerStatusList)
            marker.UpdateTargetUserId(battleUserId);
    }

    public void Show()
    {
        IsShow = true;
        FadeUpright(Enemy?.EnemyPositionType == PositionType.FRONT ? FRONT_ALPHA : 1);
        Status.Object.Active = true;
        Status.Show();
        foreach (var marker in _targetedPlayerStatusList)
            marker.CheckPlayerIconShowable();
    }

    public void Hide()
    {
        IsShow = false;
        FadeUpright(0);
        Status.Hide();
        foreach (var marker in _targetedPlayerStatusList)
            marker.Hide(true);
    }

    protected override void _OnChangeIsAllCharacterDead(bool isDead)
    {
        if (isDead)
            Hide();
    }

    public void OnWaveStart()
    {
        _isPositionUpdate = true;
        ChaseSpeed = 1;
    }

    public void OnUpdatePosition()
    {
        if (Enemy is not { ActiveCharacter: { } character } enemy)
            return;
        var above = enemy.GlobalPosition with { Y = character.Height + ABOVE_HEAD };
        if (!CoordinateUtils.TryGetWorldToUIPosition(_rectTrParent, InGameView.World.GetActiveCamera(), above, out var goal))
            return;
        goal = Vector2.Clamp(goal, new(-DockX, LOWEST_Y), new(DockX, HIGHEST_Y));
        Object.Offset += (goal - Object.Offset) * ChaseSpeed;
    }

    public void OnChangeMyTarget(bool isInstant)
    {
        _chaseValueTween?.Stop();
        ChaseSpeed = SLOW_CHASE;
        _isPositionUpdate = true;
        Tween.Stop(Object);
        DelayedCall.Cancel(_delayedCallId);
        _delayedCallId = DelayedCall.Execute(isInstant ? 0 : InGameView.Data.Tempo.targetChangeDuration, _OnChangeMyTarget, this);
    }

    public void _OnChangeMyTarget()
    {
        _chaseValueTween = Tween.Value(ChaseSpeed, SETTLED_CHASE, SETTLE_DURATION, speed => ChaseSpeed = speed, Ease.Linear);
        if (Enemy is not { } enemy)
            return;
        if (enemy.EnemyPositionType is PositionType.LEFT or PositionType.RIGHT)
            Dock(side: enemy.EnemyPositionType == PositionType.RIGHT ? 1 : -1);
        else
        {
            SetShownAlpha(FRONT_ALPHA);
            Object.TurnTo(Quaternion.Identity, SETTLE_DURATION, Ease.OutQuart);
        }
    }

    public void ShowChangeHpEffectText(int hp)
    {
        if (!IsShow)
            return;
        var text = InGamePoolObjectManager.Instance.GetPoolObject<InGameNumberEffectText>(Object);
        text.Object.Offset = default;
        text.ShowSideStatus(hp);
    }

    public void OnAttackedMyUser() => Status.OnAttackedMyUser();

    void Dock(int side)
    {
        SetShownAlpha(1);
        Object.MoveTo(new Vector2(side * DockX, DOCK_Y), DOCK_DURATION, Ease.OutQuart);
        Object.TurnTo(Turn.Degrees(-8, side * 11.5f, side * -11), DOCK_DURATION, Ease.OutQuart);
        _isPositionUpdate = false;
    }

    void FadeUpright(float alpha)
    {
        Tween.Stop(_canvasGroup);
        _canvasGroup.FadeTo(alpha, FADE_DURATION, Ease.OutSine);
        Tween.Stop(Object);
        Object.Rotation = Quaternion.Identity;
    }

    // A hidden panel is told of every change of target too; its markers must not come back with it.
    void SetShownAlpha(float alpha)
    {
        if (!IsShow)
            return;
        Tween.Stop(_canvasGroup);
        _canvasGroup.Alpha = alpha;
    }
}
