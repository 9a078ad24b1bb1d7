namespace Velto;

/// <summary>The labyrinth's pair of boss panels: the target's lies in front, the other's pale behind it.</summary>
public class InGameLabyrinthBossUserStatuses : InGameViewModuleBase
{
    public const string STATUS_ID = "LabyrinthBossUserStatus";
    const float BEHIND_ALPHA = 0.4f,
        PART_DURATION = 0.07f;
    static readonly Vector2 HIDDEN = new(0, 290);

    [Scene(2)]
    InGameLabyrinthBossUserStatus[] _statuses;

    [Scene]
    SceneObject _rootRectTr,
        _rootCanvasGroup;

    Vector2 _targetedAnchoredPos = new(-25, 0),
        _notTargetedAnchoredPos = new(-11, 10),
        _onSwitchHidePos = new(-65, -24),
        _onSwitchShowPos = new(25, 34);
    bool _isInitialized;

    protected override void OnWake()
    {
        foreach (var (index, panel) in _statuses.Index())
            panel.Identify(STATUS_ID + index);
        Place(_statuses[0], _statuses[1]);
    }

    public void Show()
    {
        InGameTweenUtility.KillAllTweens(false, _rootRectTr, _rootCanvasGroup);
        // A boss who comes alone is never switched to.
        if (_statuses[1].IsHidden)
            Place(_statuses[0], _statuses[1]);
        _rootCanvasGroup.Alpha = 1;
        _rootRectTr.MoveTo(Vector2.Zero, 0.4f, Ease.OutQuart);
    }

    public void Hide()
    {
        InGameTweenUtility.KillAllTweens(false, _rootRectTr, _rootCanvasGroup);
        _rootRectTr.MoveTo(HIDDEN, 0.45f, Ease.InCubic);
        _rootCanvasGroup.FadeTo(0, 0.4f, Ease.InCubic);
    }

    public void Switch(string? targetCharaId)
    {
        var targeted = Array.Find(_statuses, panel => panel.ActiveCharaId is { } id && id == targetCharaId);
        var other = Array.Find(_statuses, panel => panel.ActiveCharaId != targetCharaId);
        if (targeted is null || other is null)
            return;
        if (_isInitialized)
            Exchange(targeted, other);
        else
            Place(targeted, other);
        _isInitialized = true;
    }

    public void OnAttackedMyUser(string? executeId) => (GetStatus(executeId) as BossCharaStatus)?.OnAttackedMyUser();

    public CharaStatusBase? GetStatus(string? battleCharaId) =>
        _statuses.Select(panel => panel.GetStatus(battleCharaId)).FirstOrDefault(static status => status != null);

    void Place(InGameLabyrinthBossUserStatus targeted, InGameLabyrinthBossUserStatus other)
    {
        Tween.Finish(this);
        targeted.RootRectTr.Offset = _targetedAnchoredPos;
        targeted.RootCanvasGroup.Alpha = 1;
        other.RootRectTr.Offset = _notTargetedAnchoredPos;
        other.RootCanvasGroup.Alpha = BEHIND_ALPHA;
        Order(targeted, other);
    }

    static void Order(InGameLabyrinthBossUserStatus targeted, InGameLabyrinthBossUserStatus other)
    {
        other.SetInFront(false);
        targeted.SetInFront(true);
    }

    void Exchange(InGameLabyrinthBossUserStatus targeted, InGameLabyrinthBossUserStatus other)
    {
        Tween.Finish(this);
        new Sequence()
            .For(this)
            .At(0, other.RootRectTr.MoveTo(_onSwitchHidePos, PART_DURATION))
            .At(0, targeted.RootRectTr.MoveTo(_onSwitchShowPos, PART_DURATION))
            .At(PART_DURATION, () => Order(targeted, other))
            .At(PART_DURATION, other.RootRectTr.MoveTo(_notTargetedAnchoredPos, 0.15f))
            .At(PART_DURATION, other.RootCanvasGroup.FadeTo(BEHIND_ALPHA, 0.1f))
            .At(PART_DURATION, targeted.RootRectTr.MoveTo(_targetedAnchoredPos, 0.1f))
            .At(PART_DURATION, targeted.RootCanvasGroup.FadeTo(1, 0.1f));
    }
}
