namespace Velto;

public partial class InGameUser
{
    const float FRONT_WIDTH = 20,
        DETOUR = 3.5f,
        DUST_SCALE = 0.78f;
    static readonly Color DustColor = new(0.85f, 0.81f, 0.7f, 0.34f);

    public string? TargetUserId { get; set; }
    public InGameUser? TargetUser => IsPlayerUser ? World.GetEnemyUser(TargetUserId) : World.GetPlayerUser(TargetUserId);

    public TargetUserInfo TargetUserInfo =>
        TargetUser is { ActiveCharacter: { } character } target ? new(target.Id, character.EnemySize, target.Position) : default;

    /// <summary>Of an enemy: his side as the own player sees it.</summary>
    public PositionType EnemyPositionType { get; set; }

    bool IsFighting => !IsAllCharacterDead && State == BattleState.WAVE_BATTLE;

    protected override void OnFrame()
    {
        if (!IsPlayerUser)
            LookAtTargetUser();
        FollowRules();
    }

    public virtual void LookAtTargetUser()
    {
        if (ActiveCharacter is not { IsCantOperation: true })
            FaceTarget();
    }

    void FaceTarget()
    {
        if (TargetUser is { } target)
            Object.LookAt(target.GlobalPosition);
    }

    public void UpdateEnemyPositionType(Vector3 myUserPosition) =>
        EnemyPositionType = Vector3.Cross(-myUserPosition, Position - myUserPosition).Y switch
        {
            < -FRONT_WIDTH => PositionType.LEFT,
            >= FRONT_WIDTH => PositionType.RIGHT,
            _ => PositionType.FRONT,
        };

    /// <summary>The next living one in that direction; the last one alive is found again.</summary>
    public string? GetTargetUserId(TargetingChangeType type)
    {
        if (World.GetUser(TargetUserId) is not { Index: var position })
            return null;
        var others = World.GetOtherParty(IsPlayerUser);
        var count = others.GetUserCount();
        for (var step = 0; step < count; step++)
        {
            position = (position + (type == TargetingChangeType.LEFT ? -1 : 1)) % count;
            if (position < 0)
                position = count - 1;
            if (others.GetUser(position) is { IsAllCharacterDead: false } found)
                return found.Id;
        }
        return null;
    }

    public void ChangeTargetUser(TargetingChangeType type, Action? fireCommand) => TurnTo(GetTargetUserId(type), fireCommand, null);

    /// <param name="onComplete">Not called when the target is only noted: outside a fight, or when he is dead.</param>
    public void ChangeTargetUser(string? targetUserId, Action? fireCommand, Action? onComplete)
    {
        if (IsPlayerUser)
        {
            _isShowableChara = true;
            ActiveCharacter?.Show();
        }
        if (targetUserId == TargetUserId || targetUserId == Id)
            onComplete?.Invoke();
        else
            TurnTo(targetUserId, fireCommand, onComplete);
    }

    void TurnTo(string? targetUserId, Action? fireCommand, Action? onComplete)
    {
        if (string.IsNullOrEmpty(targetUserId))
            return;
        Tell(targetUserId);
        if (!IsFighting || ActiveCharacter is not { } character)
            TargetUserId = targetUserId;
        else if (!character.RegisterChangeTargetAction(fireCommand, () => ChangeTargetUserAction(targetUserId), Settle))
            Tell(TargetUserId); // he is busy, and stays with the old one

        void Tell(string? id)
        {
            if (IsMyUser)
                InGameView.Data.MyTargetUserId = id;
            InGameView.UI.SetUserTarget(Id, id);
        }

        void Settle()
        {
            OnCompleteTargetChange();
            onComplete?.Invoke();
        }
    }

    public void ChangeTargetUserAction(string targetUserId)
    {
        if (!IsPlayerUser)
        {
            TargetUserId = targetUserId;
            LookAtTargetUser();
        }
        else if (TryGetPlayerPosition(targetUserId, out var goal) && goal != Position)
            MoveWithChangeTarget(targetUserId, goal);
        else
            TargetUserId = targetUserId; // nowhere to go, but he must notice when this one falls too
    }

    public void MoveWithChangeTarget(string targetUserId, Vector3 goalPos)
    {
        Tween.Stop(Object);
        TargetUserId = targetUserId;
        var isAcross = TargetUser?.EnemyPositionType == PositionType.FRONT;
        if (IsMyUser && ActiveCharacter is not null)
        {
            World.TryChangeCameraState(CameraState.CHANGE_TARGET);
            InGameView.UI.OnChangeMyTarget(false);
            World.UpdateEnemyPositionType(goalPos);
        }
        LookAtTargetUser();
        ActiveCharacter?.ExecuteChangeTarget();
        var seconds = InGameView.Data.Tempo.targetChangeDuration;
        var ease = IsMyUser ? Ease.Linear : Ease.InOutCirc;
        var way = goalPos - Position;
        // Straight on he would run through the enemies.
        var run = isAcross
            ? Object.FollowPath([Position + way / 2 + way.Side * DETOUR, goalPos], seconds, ease)
            : Object.MoveTo(goalPos, seconds, ease);
        // Another character may have come in on the way, or he was paralysed in his last step.
        run.OnDone(FaceTarget);
    }

    public void OnCompleteTargetChange()
    {
        if (!IsFighting)
            return;
        if (!World.IsMyCharaSPAttackExecuting())
            InGameView.UI.UpdateFieldStatus();
        EffectViewManager.Instance.PlayEffect(
            new(Object)
            {
                id = EffectDefine.EF_SMOKE_00,
                color = DustColor,
                scaleFactor = DUST_SCALE,
            }
        );
        if (IsMyUser)
            World.TryChangeCameraState(CameraState.BATTLE);
        ActiveCharacter?.ChangeIdleState();
        LookAtTargetUser();
        ActiveCharacter?.OnCompleteTargetChange();
    }
}
