namespace Velto;

public partial class InGameUser
{
    const float RUN_IN_SECONDS = 2;
    static readonly Quaternion FacingTheLane = Turn.Degrees(0, -180, 0);

    Action? _onContinued;

    bool CanAct => !IsAllCharacterDead && ActiveCharacter is not { IsCantOperation: true };

    // ---- places

    public Vector3 ResolveEnemyPosition() =>
        ActiveCharacter is { Content: { } model } character
            ? _userPlaceInfo.ResolveEnemyPosition(Index, World.GetEnemyCount(), model.Radius, character.EnemySize)
            : Vector3.Zero;

    public Vector3 ResolvePlayerPosition()
    {
        TryGetPlayerPosition(TargetUserId, out var pos);
        return pos;
    }

    public bool TryGetPlayerPosition(string? targetEnemyUserId, out Vector3 pos)
    {
        var enemy = World.GetEnemyUser(targetEnemyUserId);
        if (enemy is { ActiveCharacter: { Content: { } model } character })
        {
            pos = _userPlaceInfo.ResolvePlayerPosition(FieldPotionIndex, enemy.Position, character.EnemySize, model.Radius);
            return true;
        }
        pos = enemy is null ? OffField : Vector3.Zero;
        return false;
    }

    public void ReloadPosition() => Object.Position = IsPlayerUser ? ResolvePlayerPosition() : ResolveEnemyPosition();

    public void ApplyTransform(TransformData? data)
    {
        if (data is null)
            return;
        Object.Position = data.Pos;
        Object.WorldRotation = data.angle.AsTurn;
    }

    // ---- phases

    public virtual void WaveReady()
    {
        if (!IsPlayerUser)
        {
            Object.Position = ResolveEnemyPosition();
            Object.Rotation = FacingTheLane;
        }
        else if (CanAct)
            Object.Position = InGameView.Data.WorldCharaInfo.GetWaveReadyInfo(Index);
        else
            return;
        LookAtTargetUser();
    }

    public void WaveStart(bool isPlayVoice, Action<bool>? onPlayVoice, Action? onComplete) =>
        Run(_WaveStart(isPlayVoice, onPlayVoice, onComplete));

    protected virtual async Routine _WaveStart(bool isPlayVoice, Action<bool>? onPlayVoice, Action? onComplete)
    {
        _isShowableChara = true;
        ActiveCharacter?.Show();
        if (IsPlayerUser)
            await RunIn(isPlayVoice, onPlayVoice);
        else if (ActiveCharacter is { } enemy)
            await enemy.ExecuteWaveStart(isPlayVoice, onPlayVoice);
        onComplete?.Invoke();
    }

    async Routine RunIn(bool isPlayVoice, Action<bool>? onPlayVoice)
    {
        // For a moment his target may still be one of the wave before.
        await Wait.Until(() => TargetUser is not null);
        var goal = ResolvePlayerPosition();
        if (CanAct && ActiveCharacter is { } character)
        {
            if (IsMyUser)
                World.UpdateEnemyPositionType(goal);
            Object.MoveTo(goal, RUN_IN_SECONDS, Ease.Linear).OnStep(LookAtTargetUser);
            await character.ExecuteWaveStart(isPlayVoice, onPlayVoice);
        }
        else
        {
            Object.Position = goal;
            FaceTarget();
            onPlayVoice?.Invoke(false);
        }
        LookAtTargetUser();
    }

    public virtual void BattleStart()
    {
        _isShowableChara = true;
        // A change that was still queued went with the queue at the end of the last wave.
        _isOnChangeChara = false;
        if (IsMyUser)
            World.UpdateEnemyPositionType(Position);
        if (IsAllCharacterDead && IsPlayerUser)
            ReloadPosition();
        if (IsPlayerUser || !IsAllCharacterDead)
            LookAtTargetUser();
        ActiveCharacter?.Show();
        ActiveCharacter?.ExecuteBattleStart();
    }

    public virtual void Join()
    {
        Object.Position = ResolvePlayerPosition();
        FaceTarget();
        ActiveCharacter?.Show();
        ActiveCharacter?.ExecuteJoin();
    }

    public virtual void WaveResult(WaveResultPattern pattern, bool isPlayVoice, Action<bool>? onPlayVoice)
    {
        Tween.Stop(Object);
        BringInNext();
        ActiveCharacter?.ExecuteWaveResult(pattern, isPlayVoice, isPlayed => onPlayVoice?.Invoke(isPlayed));
        ApplyTransform(_userPlaceInfo.ResolvePlayerWaveResultPosition(pattern, Index));
    }

    public virtual void ExecuteQuestResult(int resultIndex, bool isMvp)
    {
        // A run to another target would carry him out of the picture.
        Tween.Stop(Object);
        BringInNext();
        ApplyTransform(_userPlaceInfo.ResolvePlayerQuestResultPosition(resultIndex));
        ActiveCharacter?.ExecuteQuestResult(isMvp);
    }

    // Who fell together with the last enemy may still lie there, and the next one would come in over the pose.
    void BringInNext()
    {
        if (_isOnChangeChara)
            ActiveCharacter?.ClearActionQueue();
    }

    public virtual void ExecuteContinue(Action? onComplete)
    {
        _onContinued += onComplete;
        Run(Continue());
    }

    async Routine Continue()
    {
        if (ActiveCharacter is { } character)
            await character.ExecuteContinue();
        ActiveCharacter?.ExecuteBattleStart();
        ChangeTargetUser(TargetUserId, null, EndContinue);
    }

    void EndContinue()
    {
        var waiting = _onContinued;
        _onContinued = null;
        waiting?.Invoke();
    }
}
