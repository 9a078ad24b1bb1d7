using System.Diagnostics;
using R3;

namespace Velto;

// First the battle is found or made, then this member tells the room of himself and catches up with it, then he enters the wave.
public abstract partial class BaseBattleWork
{
    static readonly TimeSpan HostPatience = TimeSpan.FromSeconds(20);

    protected abstract Routine _StartBattle(
        string questId,
        string deckId,
        AutoMatchingType autoMatchingType,
        string? helpGroupId,
        BattleJoinType joinType,
        string? battleId,
        string? eventScheduleId,
        Action<StartBattleResult>? onComplete
    );

    public void StartBattle(
        string questId,
        string deckId,
        AutoMatchingType autoMatchingType,
        string? helpGroupId,
        BattleJoinType joinType,
        string? rescueBattleId,
        string? eventScheduleId,
        Action<StartBattleResult> onComplete
    )
    {
        EventScheduleId = eventScheduleId;
        Run(
            StartOrFail(_StartBattle(questId, deckId, autoMatchingType, helpGroupId, joinType, rescueBattleId, eventScheduleId, onComplete))
        );
    }

    // The player waits at the loading screen. An answer that makes no battle must not leave him there.
    protected async Routine StartOrFail(Routine start)
    {
        try
        {
            await start;
        }
        catch (Exception fault) when (Routine.IsFault(fault))
        {
            Log.Error("No battle can be made of what the services have sent", fault);
            OnCriticalError(new(new()));
        }
    }

    public void JoinUser(Action onComplete) => Run(_JoinUser(onComplete));

    public void JoinWave(Action onComplete) => Run(_JoinWave(onComplete));

    public virtual void GetUsersInfo(string battleId, List<string> targetUserIds, Action<List<BattleUser>> onSuccess) =>
        BattleApiConnection.ExecuteGetUsersInfo(battleId, targetUserIds, MyUserId, onSuccess, FewTries, OnMissionComplete);

    async Routine _JoinUser(Action? onComplete)
    {
        Log.Info("[_JoinUser] START");
        BattleData.OnDeadCharacter += OnDeadBattleCharacter;
        BattleData.OnCanNotActCharacter += OnCanNotActCharacter;
        BattleData.OnCharacterChange += (_, character, _) => ActiveStartInitialization(character);
        BattleData.OnAutoCancel += () =>
        {
            if (GetMyActiveBattleCharacter().ActionState == BattleActionState.DEFENSE)
                Defense(DefenseState.CANCEL);
        };
        var isHostTmp = IsHost;
        if (isHostTmp && !IsForceTutorialMode)
            await ApplySnapshotFromServerData(null);

        // From before the request on: the answer may come before the room has confirmed it.
        ISnapshotEventData? snapshot = null;
        using (
            OnEnqueueCommandDataObservable.Subscribe(record =>
            {
                if (isHostTmp)
                    return;
                if (record is ISnapshotEventData answer && answer.RequestUserId == MyUserId)
                    snapshot = answer;
                else if (record is IMigrationHostCompleteEventData && record.SenderUserId != MyUserId)
                {
                    // The old host may have left without an answer.
                    Log.Info("[_JoinUser] SendRequestSnapshotEvent");
                    SendRequestSnapshotEvent(null);
                }
            })
        )
        {
            await Answer.To(done => SendJoinUserEvent((_, _) => done()));
            // A host who says nothing keeps nobody waiting: the server has an older copy.
            var asked = Stopwatch.GetTimestamp();
            await Wait.Until(() => isHostTmp || IsHost || snapshot is not null || Stopwatch.GetElapsedTime(asked) > HostPatience);
        }
        if (!isHostTmp && (snapshot is null || !await CatchUp(snapshot)))
        {
            Log.Info("[_JoinUser] ApplySnapshotFromServerData");
            await ApplySnapshotFromServerData(null);
        }
        onComplete?.Invoke();
        Log.Info(isHostTmp ? "[_JoinUser] END(isHostTmp:ture)" : "[_JoinUser] END");
    }

    /// <summary>False when the host's answer makes no sense.</summary>
    async Routine<bool> CatchUp(ISnapshotEventData answer)
    {
        try
        {
            await SitAsTheHostSays(answer.Snapshot.PlayerParty);
            ExecuteSnapshotCommand(answer);
        }
        catch (Exception fault) when (Routine.IsFault(fault))
        {
            Log.Error($"The battle as {answer.SenderUserId} has it can't be taken over", fault);
            return false;
        }
        await ApplyAllCommand(answer.RequestCommandId);
        return true;
    }

    /// <summary>Others may have come, or may still be loading, since this member was told of the party; until they are there, helpers hold their places.</summary>
    async Routine SitAsTheHostSays(BattleSnapshotParty party)
    {
        var strangers = (party.Users ?? []).Select(static user => user.Id).Where(id => PlayerParty.GetBattleUser(id) is null).ToList();
        if (strangers.Count == 0)
            return;
        foreach (var user in await Answer.Of<List<BattleUser>>(done => GetUsersInfo(BattleId, strangers, done)))
        {
            foreach (var character in user.BattleCharacters)
                SettingDelegateBattleCharacter(character);
            PlayerParty.AddBattleUser(user);
        }
    }

    protected virtual async Routine _JoinWave(Action onComplete)
    {
        // The own record may come back before the room has confirmed it.
        string? sentId = null;
        var arrived = new HashSet<string>();
        using (
            OnEnqueueCommandDataObservable.Subscribe(record =>
            {
                if (record is IJoinWaveEventData)
                    arrived.Add(record.Id);
            })
        )
        {
            SendJoinWaveEvent((_, record) => sentId = record.Id);
            await Wait.Until(() => sentId is not null && arrived.Contains(sentId));
        }
        ApplyAllCommand(onComplete);
    }
}
