namespace Velto;

// One member decides for the enemies and for those who have left. When he leaves himself, the server names another one.
public abstract partial class BaseBattleWork
{
    readonly Queue<string> _migrationHostCheckRequest = [];
    Routine? _migrationHostCheck;

    public bool IsOnlineUser(BattleUser battleUser) => BattleCommandManager.IsJoinRoomUser(battleUser.Id);

    /// <summary>For the host's reports. The server refuses them from one who has been replaced meanwhile; his successor makes them anew.</summary>
    OnFail WhileHost(OnFail onFail, Action? onReplaced = null) =>
        error =>
        {
            if (IsHost)
                onFail(error);
            else
                onReplaced?.Invoke();
        };

    /// <summary>The room gives up a host of whom it hears nothing. While he loads, he has nothing else to say.</summary>
    public void StayInTouch()
    {
        if (IsHost)
            BattleCommandManager.SetReconnectDuration(true, null);
    }

    // ---- what the room tells

    [Spare]
    protected void _OnPalloRoomJoinUser(string userId) { }

    protected void _OnPalloRoomLeaveUser(string leaveUserId)
    {
        Log.Info($"OnLeaveUser userId:{leaveUserId}");
        OnLeaveBattle?.Invoke(leaveUserId);
        LeaveUser(leaveUserId);
        MigrationHostCheckRequest(leaveUserId);
    }

    protected void _OnPreCloseForPause()
    {
        if (!IsSoloMode && IsHost)
            BattleCommandManager.SendMigrationHostEvent(null, null);
    }

    protected void _OnClose(bool onPause, bool onBye)
    {
        if (onPause || IsSoloMode || BattleProgressState == BattleProgressState.BATTLE_RESULT)
            return;
        OnTimeOutError();
        OnDisconnect?.Invoke();
    }

    /// <summary>What begins the line of the log when somebody left who was never there.</summary>
    protected virtual string LeaveUserTag => "LeaveUser";

    /// <summary>From now on the host plays for him.</summary>
    public virtual void LeaveUser(string leaveUserId)
    {
        if (PlayerParty is not { } party)
            return;
        if (party.GetBattleUser(leaveUserId) is not { } user)
        {
            Log.Error($"[{LeaveUserTag}] LeaveUser Is NULL : USER_ID = {leaveUserId}");
            return;
        }
        user.LeaveToHost(isFighting: BattleProgressState == BattleProgressState.BATTLE);
        if (!IsHost)
            return;
        // He can't end himself what he has begun, and others may wait for it.
        var character = user.ActiveBattleCharacter;
        switch (character.ActionState)
        {
            case BattleActionState.SPECIAL_SKILL when character == party.CrossWaitParentBattleCharacter:
                SkillComplete(MyUserId, character.Id, CommandType.SPECIAL_SKILL);
                break;
            case BattleActionState.CHAIN_SKILL:
                SkillComplete(MyUserId, character.Id, CommandType.CHAIN_SKILL);
                break;
            case BattleActionState.CHARGE_SKILL:
                SkillComplete(MyUserId, character.Id, CommandType.CHARGE_SKILL);
                break;
            case BattleActionState.CROSS_WAIT_PARENT:
                CrossWait(character, false, true);
                break;
            case BattleActionState.DEFENSE:
                Defense(character, DefenseState.CANCEL, null, null);
                break;
        }
        TakeOver(user);
    }

    /// <summary>The next of his characters comes forward.</summary>
    protected virtual void TakeOver(BattleUser user)
    {
        if (user.ActiveBattleCharacter.IsDead())
            SendChangeCharacterForDead(user.ActiveBattleCharacter);
    }

    // ---- who is the host now?

    public void MigrationHostCheckRequest(string leaveUserId)
    {
        _migrationHostCheckRequest.Enqueue(leaveUserId);
        if (_migrationHostCheck is not { IsEnded: false })
            _migrationHostCheck = Run(MigrationHostCheck());
    }

    async Routine MigrationHostCheck()
    {
        // The room may tell of it before the server has told who fights.
        await Wait.Until(() => BattleData is not null);
        while (_migrationHostCheckRequest.TryDequeue(out var leaveUserId))
        {
            string? hostId = null;
            if (BattleProgressState != BattleProgressState.BATTLE_RESULT)
                hostId = await Answer.Of<string?>(done => BattleApiConnection.ExecuteGetHost(BattleId, done, ManyTries, OnMissionComplete));
            if (BattleProgressState == BattleProgressState.BATTLE_RESULT)
                Log.Info("[MigrationHostCheck] skip.(BattleProgressState.BATTLE_RESULT)");
            // A server that names nobody leaves things as they are.
            else if (hostId is null || hostId == HostUserId)
                Log.Info($"[MigrationHostCheck] no changed HostUserId:{HostUserId}");
            else
            {
                OnStartMigrationHost?.Invoke();
                MigrationHost(hostId, leaveUserId);
            }
        }
    }

    /// <summary>The new host takes up the battle where the old one left it.</summary>
    protected virtual void MigrationHost(string newHostUserId, string leaveUserId)
    {
        if (!ChangeHost(newHostUserId, leaveUserId))
            return;
        switch (BattleProgressState)
        {
            case BattleProgressState.BATTLE:
                if (IsHost)
                    foreach (var user in PlayerParty.BattleUsers.Where(static user => user.IsNpc))
                    {
                        user.FollowHost(isFighting: true);
                        TakeOver(user);
                    }
                PlayerParty.CrossWaitEnd();
                StartAi();
                StartBattleStatusCheck();
                break;
            case BattleProgressState.WAVE_ENEMY_DEAD:
                WaveComplete(_ => SendClearWaveEvent(CurrentWaveIndex));
                break;
            case BattleProgressState.START_WAVE:
                SendStartWaveEvent(CurrentWaveIndex);
                break;
            case var _ when IsReadyWaveDue:
                SendReadyWaveEvent(CurrentWaveIndex);
                break;
        }
        SendMigrationHostCompleteEvent(null);
        Log.Info("[MigrationHost] END");
    }

    protected virtual bool IsReadyWaveDue => BattleProgressState is BattleProgressState.BATTLE_READY or BattleProgressState.CLEAR_WAVE;

    bool ChangeHost(string newHostUserId, string leaveUserId)
    {
        Log.Info(
            $"[MigrationHost] START newHostUserId:{newHostUserId} prevHostUserId:{HostUserId} leaveUserId:{leaveUserId} BattleProgressState:{BattleProgressState}"
        );
        if (HostUserId == newHostUserId)
        {
            Log.Info($"[MigrationHost] no change HouseUserId:{newHostUserId}");
            return false;
        }
        StopAi();
        StopBattleStatusCheck();
        BattleData.HostUserId = newHostUserId;
        if (IsHost)
            BattleCommandManager.SetReconnectDuration(true, null);
        ResetBattleActionState();
        return true;
    }

    public void MigrationHostComplete() => OnCompleteMigrationHost?.Invoke();
}
