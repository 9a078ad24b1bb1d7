namespace Velto.Server;

/// <summary>What rooms must know of the battles they belong to.</summary>
sealed class BattleRooms(GameApi api) : IRoomRules
{
    const int LongestOfAGuest = 16 << 10;
    readonly BattlePalloMsgSerializer _serializer = new();
    readonly Dictionary<string, Breath> _questions = []; // by user

    public string? UserOf(string authToken) => api.Passes.InRooms(authToken);

    public bool MayJoin(string room, string userId) => api.Between(store => store.Peek<Battle>(room)?.HasMember(userId) ?? false);

    public string? Present(string room, IReadOnlyList<string> userIds, bool isHostMissed) =>
        api.Between(store =>
        {
            if (store.Find<Battle>(room) is not { } battle)
                return null;
            var now = battle.Now;
            now.IsDeserted = userIds.Count == 0;
            // Who has begun the battle comes a moment later than the server knows of it, and a guest may be quicker.
            now.IsLed |= isHostMissed || userIds.Contains(now.Host);
            // Who has given up may still be on his way out.
            if (now.IsLed && !userIds.Contains(now.Host) && userIds.FirstOrDefault(battle.HasMember) is { } next)
                now.Host = next;
            return now.Host;
        });

    public bool MaySay(string room, string userId, bool isHost, string type, byte[] body)
    {
        // Only the host has something long to say: how the battle stands.
        if (!isHost && BattlePalloMsgSerializer.GetDecompressBodySize(type) > LongestOfAGuest)
            return false;
        try
        {
            return _serializer.Deserialize(type, body) is { } record
                && record.SenderUserId == userId
                && (isHost || IsOwn(userId, record))
                && (record is not (IJoinUserEventData or IRequestSnapshotEventData) || MayAsk(userId))
                && (record is not IContinueCommandData rise || HasPaid(room, rise.ExecuteUserId));
        }
        catch (Exception fault) when (fault is ApiRecordException or InvalidDataException)
        {
            return false;
        }
    }

    // The host answers with the whole battle, which costs him far more than the question.
    bool MayAsk(string userId)
    {
        if (!_questions.TryGetValue(userId, out var breath))
        {
            foreach (var (other, rested) in _questions)
                if (rested.IsFull)
                    _questions.Remove(other);
            _questions[userId] = breath = new(mostAtOnce: 10, aSecond: 1);
        }
        return breath.Suffices();
    }

    bool HasPaid(string room, string? userId) =>
        api.Between(store =>
            store.Peek<Battle>(room) is { Now: var now }
            && now.Continues.GetValueOrDefault(userId ?? "") > now.Risen.GetValueOrDefault(userId ?? "")
        );

    /// <summary>The enemies, those who are away, and the course of the waves are the host's business.</summary>
    static bool IsOwn(string userId, ICommandData record)
    {
        return record switch
        {
            IEnemyDeadEventData => true,
            IJoinUserEventData join => join.JoinUserId == userId,
            IJoinWaveEventData join => join.JoinUserId == userId,
            IRequestSnapshotEventData request => request.RequestUserId == userId,
            IActiveStartEventData start => start.ActiveStartUserId == userId,
            IHuntInitCompleteEventData ready => ready.InitCompleteUserId == userId,
            IContinueCommandData rise => rise.ExecuteUserId == userId,
            IHuntContinueCommandData rise => rise.ExecuteUserId == userId,
            IChangeTargetCommandData change => change.ExecuteBattleUserId == userId,
            IChangeCharaCommandData change => change.TargetBattleUserId == userId,
            IMyCharacterDeadEventData dead => IsHis(dead.DeadCharacterId),
            IPreActionCommandData action => IsHis(action.ExecuteCharacterId),
            IChainSkillCommandData skill => IsHis(skill.ExecuteCharacterId),
            IChargeSkillCommandData skill => IsHis(skill.ExecuteCharacterId),
            ISpecialSkillCommandData skill => IsHis(skill.ExecuteCharacterId),
            ISkillCompleteCommandData skill => IsHis(skill.ExecuteCharacterId),
            ICrossWaitCommandData wait => IsHis(wait.ExecuteCharacterId),
            IDefenseCommandData defense => IsHis(defense.ExecuteCharacterId),
            IExpireBuffCommandData expired => IsHis(expired.BattleCharacterId),
            IPoisonCommandData poison => IsHis(poison.TargetBattleCharacterId),
            IRegenerationCommandData regeneration => IsHis(regeneration.TargetBattleCharacterId),
            ISpRegenerationStartCommandData gather => IsHis(gather.ExecuteCharacterId),
            ISpRegenerationCommandData gather => IsHis(gather.ExecuteCharacterId),
            _ => false,
        };

        bool IsHis(string? characterId) => characterId?.StartsWith(userId + "_", StringComparison.Ordinal) == true;
    }
}
