/*
 * Turns each step of a battle into a list of requests for ExecuteUserApi and its answer into the
 * game's own objects. The success callbacks read the answers from User, which is filled by then,
 * and pass on BattleData, BattleUser, snapshots or a BattleResult. A battle begins with
 * ExecuteStart, ExecuteStartById or ExecuteRestart, which give a BattleData without fighters;
 * ExecuteGetInfo then makes a fuller one of it through BattleBuilder. Waves and snapshots follow,
 * and ExecuteBattleResult or ExecuteBattleRetire ends it. The score kept in local storage is
 * deleted at a new start and after a successful end, but not on a restart.
 */
using static Velto.GameState;

namespace Velto;

/// <summary>Starts, joins and ends battles, and keeps the server informed while they run.</summary>
public sealed class BattleApiConnection : UserApiConnectionBase
{
    /// <summary>
    /// Built with the default values, which are those of the usual battles. It keeps nothing of a
    /// single battle, so all calls can share it.
    /// </summary>
    static readonly BattleBuilder Builder = new();

    public void ExecuteStart(
        string questId,
        string deckId,
        AutoMatchingType matchingType,
        string? eventScheduleId,
        Action<IBattleData>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    )
    {
        // Done before the requests go out, so the old score is gone even if the start fails.
        ForgetScore();
        ExecuteUserApi(
            [
                new DeckChangeCurrentRequestDto(deckId, 0),
                new BattleStartRequestDto(questId, Utility.AutoMatchingTypeEnumToString(matchingType), eventScheduleId, 1),
                new UserGetBaseRequestDto(1),
            ],
            () =>
            {
                // The quest is taken from the answer and not from the argument, so the battle
                // follows what the server really started.
                var answer = User.battleStart;
                onSuccess?.Invoke(Battle(answer.battle_id, answer.auth_token, answer.host_id, answer.quest_id));
            },
            onFail,
            onMissionComplete
        );
    }

    /// <summary>Goes to somebody's help. The battle may be full or over by now, which is no failure.</summary>
    public void ExecuteStartById(
        string questId,
        string deckId,
        string battleId,
        string? helpGroupId,
        BattleJoinType joinType,
        Action<IBattleData>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    )
    {
        // Also happens when the battle turns out to be full or over, since that is known only from
        // the answer.
        ForgetScore();
        ExecuteUserApi(
            [
                new DeckChangeCurrentRequestDto(deckId, 0),
                new BattleStartByIdRequestDto(questId, battleId, helpGroupId, Utility.BattleJoinTypeEnumToString(joinType), 1),
                new UserGetBaseRequestDto(1),
            ],
            () =>
            {
                var answer = User.battleStartById;
                // A refusal arrives through onSuccess as well, as a BattleData that holds nothing
                // but the type. Callers must look at BattleStartResponseType before they use the
                // id, the quest or the stage.
                var type = Utility.BattleStartResponseTypeStringToEnum(answer.response_type);
                onSuccess?.Invoke(
                    type == BattleStartResponseType.SUCCESS
                        ? Battle(battleId, answer.auth_token, answer.host_id, questId)
                        : new BattleData { BattleStartResponseType = type }
                );
            },
            onFail,
            onMissionComplete
        );
    }

    /// <summary>Goes back into an interrupted battle; what the player did there still counts.</summary>
    public void ExecuteRestart(string battleId, Action<IBattleData>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi(
            [new BattleRestartRequestDto(battleId, 0), new UserGetBaseRequestDto(1)],
            () =>
            {
                // There is no ForgetScore on this way, so the stored score survives. The caller
                // knows only the battle id, so the quest comes from the answer.
                var answer = User.battleRestart;
                var battle = Battle(battleId, answer.auth_token, answer.host_id, answer.quest_id);
                // Only a restart sets the status, because the battle may have moved on or ended
                // while the player was away.
                battle.BattleStatus = Utility.BattleStatusStringToEnum(answer.status);
                onSuccess?.Invoke(battle);
            },
            onFail,
            onMissionComplete
        );

    /// <summary>Brings everybody who fights: players, waves and enemies.</summary>
    public void ExecuteGetInfo(
        IBattleData battleData,
        Action<BattleData>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [new BattleGetInfoRequestDto(battleData.BattleId, 0)],
            () => onSuccess?.Invoke(OnExecuteGetInfoSuccess(battleData, User.battleGetInfo)),
            onFail,
            onMissionComplete
        );

    /// <summary>
    /// Works on a new BattleData made from the given one, so callers must go on with the result and
    /// not with their own object. The order matters: the users are built, joined into a party and
    /// only then followed by the waves, whose enemies report to that party's score.
    /// </summary>
    static BattleData OnExecuteGetInfoSuccess(IBattleData battleData, BattleGetInfoResponseDto answer)
    {
        var battle = new BattleData(battleData) { ParticipationIndex = answer.participation_index, HostUserId = answer.host_id };
        // Without a party there is nobody to build: the result then has the host and the
        // participation index, but no new users or waves.
        if (answer.party is null)
            return battle;
        battle.CurrentWaveIndex = 0;
        // Only a player who is in the party himself gets a fresh score. Who isn't found leaves
        // BattleMyScore as it came, and Join allows for it being null.
        if (Array.Find(answer.party, entry => entry.user_id == battle.MyUserId) is { } mine)
        {
            battle.BattleMyScore = new(battle.BattleId);
            battle.IsForceSkillFlash = mine.force_skill_flash;
        }
        // The place in the answer becomes the party index. ToList matters, because the users are
        // gone through again below and a lazy query would build other ones each time.
        var users = answer.party.Select((entry, index) => Builder.User(entry, index, entry.user_id == battle.MyUserId)).ToList();
        // Builder.User leaves the status at NONE; only users with an entry in pallo_users get
        // another. If someone is listed twice, the later entry wins: first one status and then
        // another leaves the second.
        foreach (var user in users)
            if (answer.pallo_users?.LastOrDefault(each => each.user_id == user.Id) is { } room)
                user.SetBattleUserStatus(Utility.BattleUserStatusStringToEnum(room.status));
        // Must come before Waves, which reads battle.Party for the score that the enemies report
        // to.
        BattleBuilder.Join(battle, users);
        // A stage set at the start is kept and only its waves are replaced; it is built here only
        // if the battle came without one.
        battle.Stage ??= BattleBuilder.Stage(answer.quest_id);
        battle.Stage.Waves = Builder.Waves(battle, answer.quest_id, answer.wave);
        return battle;
    }

    /// <summary>Players who come later.</summary>
    public void ExecuteGetUsersInfo(
        string battleId,
        List<string> targetUserIds,
        string myUserId,
        Action<List<BattleUser>>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [new BattleGetUsersInfoRequestDto(battleId, targetUserIds, 0)],
            () =>
                onSuccess?.Invoke([
                    .. (User.battleGetUsersInfo?.users ?? []).Select(entry =>
                    {
                        // The entry is converted to the type that ExecuteGetInfo uses, so both
                        // ways share one builder. The party index comes from the server here,
                        // because the position in this list says nothing about the place in the
                        // party.
                        var user = Builder.User(entry.As<BattleGetInfoPartyResponseData>(), entry.party_index, entry.user_id == myUserId);
                        // Builder.User marks everybody as an NPC, so real players have to be
                        // switched over afterwards, and not yet as fighting.
                        if (!entry.npc)
                            user.PlayHimself(isFighting: false);
                        // Replaces the NONE that the builder sets. The users are not joined to a
                        // party here; that is left to whoever receives them.
                        user.SetBattleUserStatus(BattleUserStatus.READY);
                        return user;
                    }),
                ]),
            onFail,
            onMissionComplete
        );

    public void ExecuteWaveStart(string battleId, Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi([new BattleWaveStartRequestDto(battleId, 0)], onSuccess, onFail, onMissionComplete);

    public void ExecuteGetHost(string battleId, Action<string?>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi(
            [new BattleGetHostRequestDto(battleId, 0)],
            () =>
            {
                // A missing answer is only logged; onSuccess is still called, with null for the
                // host, so callers must be ready for that.
                if (User.battleGetHost is null)
                    Log.Error("BattleGetHost API response is null!");
                onSuccess?.Invoke(User.battleGetHost?.host_id);
            },
            onFail,
            onMissionComplete
        );

    /// <summary>
    /// Without an answer Unpack gets null and a size of 0, and the callback has to expect null for
    /// the snapshot.
    /// </summary>
    public void ExecuteGetSnapshot(
        string battleId,
        Action<BattleSnapshotDto?>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [new BattleGetSnapshotRequestDto(battleId, 0)],
            () => onSuccess?.Invoke(BattleSnapshotCodec.Unpack(User.battleGetSnapshot?.data, User.battleGetSnapshot?.size ?? 0)),
            onFail,
            onMissionComplete
        );

    /// <summary>
    /// The snapshot is packed during this call and not when the request is sent, so later changes
    /// to it or to the users don't get in.
    /// </summary>
    public void ExecuteUpdateSnapshot(
        string battleId,
        BattleParty playerParty,
        BattleSnapshotDto snapshot,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) => ExecuteUserApi([UpdateSnapshot(battleId, playerParty.BattleUsers, snapshot)], onSuccess, onFail, onMissionComplete);

    /// <summary>
    /// Reports a cleared wave and, if there is a snapshot, sends it in the same list, so that both
    /// reach the server as one step. Users are needed only for the snapshot, where their continues
    /// are counted.
    /// </summary>
    public void ExecuteWaveComplete(
        string battleId,
        int clearWaveIndex,
        IEnumerable<BattleUser> battleUsers,
        int maxDamage,
        string? maxDamageUserId,
        int totalCurrentHp,
        int totalMaxHp,
        int breakCount,
        int maxComboCount,
        long mvpUserTotalDamage,
        string? mvpUserId,
        BattleSnapshotDto? snapshot,
        long elapsedTime,
        BattleUserTotalDamage[]? totalDamageInfo,
        BattleUserScoreInfo[]? scoreInfo,
        double scoreUpBonus,
        Action<bool>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    )
    {
        // Missing lists are sent as empty ones, and a user without ScoreTotalHp counts with 0 of
        // 0. The elapsed time keeps only its low 32 bits, so values up to 2147483647 arrive
        // unchanged. The bonus goes through BattleSnapshotCodec.ToRate, like the other values of
        // the snapshot side that need the server's form.
        List<UserDataRequestDto> requests =
        [
            new BattleWaveCompleteRequestDto(
                battleId,
                clearWaveIndex,
                maxDamage,
                maxDamageUserId,
                totalCurrentHp,
                totalMaxHp,
                unchecked((int)elapsedTime),
                breakCount,
                maxComboCount,
                mvpUserTotalDamage,
                mvpUserId,
                [
                    .. (totalDamageInfo ?? []).Select(info => new BattleWaveCompleteUserTotalDamagesDto
                    {
                        user_id = info.BattleUserId,
                        total_damage = info.TotalDamage,
                    }),
                ],
                [
                    .. (scoreInfo ?? []).Select(info => new BattleWaveCompleteUserScoresDto
                    {
                        user_id = info.BattleUserId,
                        max_damage = info.MaxDamage,
                        now_hp = info.ScoreTotalHp?.TotalCurrentHp ?? 0,
                        max_hp = info.ScoreTotalHp?.TotalMaxHp ?? 0,
                        battle_score = info.BattleScore,
                    }),
                ],
                BattleSnapshotCodec.ToRate(scoreUpBonus),
                0
            ),
        ];
        if (snapshot is not null)
        {
            Log.Info($"[ ExecuteWaveComplete ] snapshot current_wave : {snapshot.CurrentWaveIndex} completeWave : {clearWaveIndex}");
            requests.Add(UpdateSnapshot(battleId, battleUsers, snapshot));
        }
        // The callback gets true and nothing else; a failure goes to onFail.
        ExecuteUserApi(requests, () => onSuccess?.Invoke(true), onFail, onMissionComplete);
    }

    /// <summary>
    /// The stones are asked for again in the same call, so the player's count is up to date when
    /// the token arrives.
    /// </summary>
    public void ExecuteBattleContinue(string battleId, Action<string?>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi(
            [new BattleContinueRequestDto(battleId, 0), new UserGetStoneRequestDto(1)],
            () => onSuccess?.Invoke(User.battleContinue?.continue_token),
            onFail,
            onMissionComplete
        );

    public void ExecuteBattleCallRescue(
        string battleId,
        string questId,
        string? helpGroupId,
        BattleJoinType joinType,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [new BattleCallRescueRequestDto(battleId, questId, Utility.BattleJoinTypeEnumToString(joinType), helpGroupId, 0)],
            onSuccess,
            onFail,
            onMissionComplete
        );

    /// <summary>Success brings the event that the battle belonged to.</summary>
    public void ExecuteBattleRetire(
        string battleId,
        BattleMyScore? score,
        Action<string?>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [
                new BattleRetireRequestDto(
                    battleId,
                    score?.SpecialAttackCount ?? 0,
                    score?.CrossSpecialAttackCount ?? 0,
                    score?.IsTalk ?? false,
                    score?.CharacterChangeCount ?? 0,
                    score?.UseAllKp ?? 0,
                    0
                ),
                .. AfterBattle(isRetired: true),
            ],
            () =>
            {
                // Only now, after success: if giving up fails, the stored score is still there for
                // another try. A null score was sent as zeros.
                ForgetScore();
                onSuccess?.Invoke(User.battleRetire?.event_schedule_id);
            },
            onFail,
            onMissionComplete
        );

    public void ExecuteBattleResult(
        string battleId,
        BattleMyScore score,
        Action<BattleResult?>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    )
    {
        // Must be created before the requests. Their answers overwrite characters, items, points
        // and the rest of the player's data, and Build needs the state from before to compare
        // with.
        var before = new BattleResultBuilder();
        ExecuteUserApi(
            [
                new BattleResultRequestDto(
                    battleId,
                    score.IsSkillFlash,
                    score.SkillFlashCharacterId,
                    score.SpecialAttackCount,
                    score.CrossSpecialAttackCount,
                    score.QuickCount,
                    score.IsTalk,
                    score.CharacterChangeCount,
                    score.MaxDamage,
                    score.UseAllKp,
                    false,
                    score.DefenseCount,
                    score.IsAuto,
                    0
                ),
                .. AfterBattle(),
            ],
            () =>
            {
                ForgetScore();
                // If the answer is missing the callback gets null, although the requests succeeded
                // and the score is already deleted.
                onSuccess?.Invoke(User.battleResult is { } answer ? Result(before.Build(battleId, answer), answer) : null);
            },
            onFail,
            onMissionComplete
        );
    }

    /// <summary>
    /// Adds to the given result what the builder doesn't take from the answer, and returns the same
    /// object. Parts that the answer lacks are left as they were.
    /// </summary>
    static BattleResult Result(BattleResult result, BattleResultResponseDto answer)
    {
        result.FriendSpaceCount = answer.friend_space;
        if (answer.score_detail is { } detail)
        {
            result.MaxDamageUserId = detail.max_damage_user_id;
            result.MaxDamageUserName = detail.max_damage_username;
            result.MvpUserId = detail.total_damage_user_id;
            result.MvpUserName = detail.total_damage_username;
            // An empty list is treated like a missing one, so the result keeps its own value
            // instead of getting an empty array.
            if (detail.user_total_damages is { Length: > 0 } damages)
                result.UserTotalDamages =
                [
                    .. damages.Select(user => new BattleUserTotalDamage
                    {
                        BattleUserId = user.user_id,
                        BattleUserName = user.name,
                        TotalDamage = user.total_damage,
                    }),
                ];
            if (detail.user_scores is { Length: > 0 } scores)
                result.UserScoreInfos =
                [
                    .. scores.Select(user => new BattleUserScoreInfo
                    {
                        BattleUserId = user.user_id,
                        BattleUserName = user.name,
                        MaxDamage = user.max_damage,
                        BattleScore = user.battle_score,
                        TotalDamage = user.total_damage,
                    }),
                ];
        }
        // Present only if the answer has a rating; otherwise HuntRate stays untouched, and the
        // reward id isn't read either.
        if (answer.hunt_rate is { } rate)
            result.HuntRate = new(rate.before, rate.after, answer.hunt_matching_rate_reward_id);
        // Whoever has no leader character gets null and level 0. A user can be sent a request only
        // while his own friend list isn't full, hence the negation.
        if (answer.users is { Length: > 0 } users)
            result.BattleResultUsers =
            [
                .. users.Select(user => new FriendData
                {
                    UserId = user.user_id,
                    Name = user.name,
                    Rank = user.rank,
                    Comment = user.comment,
                    TotalPower = user.total_power,
                    IsRequestable = !user.is_max_friend,
                    LeaderCharacter = user.character is { } leader
                        ? Works.UserCharacterDataManager.GetOtherUserCharacterData(leader.character_id, leader.limit_break, leader.level)
                        : null,
                    LeaderCharacterLevel = user.character?.level ?? 0,
                }),
            ];
        return result;
    }

    /// <summary>Everything of the player that a battle changes.</summary>
    /// <param name="isRetired">Then the quests are asked for before the stones.</param>
    internal static UserDataRequestDto[] AfterBattle(bool isRetired = false) =>
        [
            new UserGetCharacterRequestDto(1),
            new UserGetWeaponRequestDto(1),
            new UserGetItemRequestDto(1),
            new UserGetPointRequestDto(1),
            .. isRetired
                ? [new UserGetQuestRequestDto(1), new UserGetStoneRequestDto(1)]
                : (UserDataRequestDto[])[new UserGetStoneRequestDto(1), new UserGetQuestRequestDto(1)],
            new UserGetBaseRequestDto(1),
            new UserGetHuntMatchingRateRequestDto(1),
        ];

    /// <summary>The next battle must not go on counting where another one ended.</summary>
    internal static void ForgetScore() => VeltoUserDataStorageUtility.DeleteStorage(VeltoUserDataStorageKey.BATTLE_SCORE);

    /// <summary>
    /// The frame of a battle: id, token and host come from the server, quest and stage from the
    /// local data by questId. There are no users or waves in it until ExecuteGetInfo has run.
    /// </summary>
    static BattleData Battle(string battleId, string token, string hostId, string questId) =>
        new()
        {
            BattleId = battleId,
            AuthToken = token,
            HostUserId = hostId,
            QuestData = Works.UserQuestDataManager.GetData(questId)!,
            MyUserId = Works.UserProfileDataManager.GetMyUserId(),
            Stage = BattleBuilder.Stage(questId),
        };

    /// <summary>
    /// Data and size belong together, as Unpack asks for both again. Continues goes through the
    /// users and calls the lambda for the entries, so the codec needn't know this request's type.
    /// </summary>
    static BattleUpdateSnapshotRequestDto UpdateSnapshot(string battleId, IEnumerable<BattleUser> users, BattleSnapshotDto snapshot)
    {
        var (data, size) = BattleSnapshotCodec.Pack(snapshot);
        return new(
            battleId,
            BattleSnapshotCodec.Continues(
                users,
                (id, count) => new BattleUpdateSnapshotContinuesDto { user_id = id, continue_count = count }
            ),
            data,
            size,
            0
        );
    }
}
