/*
 * Runs a labyrinth battle from start or restart through snapshots, cleared waves and continues to
 * retirement or result. Each call sends its requests through ExecuteUserApi, and the success
 * callback reads the answers from the shared User state. Start and restart both end in Build,
 * which turns the answer into a BattleData with user, stage and waves. The result goes through a
 * BattleResultBuilder that has to exist before the request is sent. The score held by
 * BattleApiConnection is dropped at the start and again once a retirement or result has succeeded.
 */
using static Velto.GameState;

namespace Velto;

/// <summary>Battles in the labyrinth, which the player fights alone: the first answer brings everything.</summary>
public sealed class BattleLabyrinthApiConnection : UserApiConnectionBase
{
    /// <summary>
    /// Shared by start and restart, for the user as well as the waves, so a changed setting here
    /// affects both ways into a battle.
    /// </summary>
    static readonly BattleBuilder Builder = new()
    {
        AllInFront = true,
        BackRate = 1,
        Kp = VeltoConfig.INGAME_LABYRINTH_DEFAULT_KP,
    };

    /// <summary>
    /// Selects the deck and starts the battle in one call, with the deck change listed ahead of the
    /// start.
    /// </summary>
    public void ExecuteStart(
        string questId,
        string deckId,
        AutoMatchingType matchingType,
        Action<BattleData>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    )
    {
        // Happens before the request is sent, so the score of an earlier battle is gone even if
        // this start fails.
        BattleApiConnection.ForgetScore();
        ExecuteUserApi(
            [
                new DeckChangeCurrentRequestDto(deckId, 0),
                new LabyrinthStartRequestDto(questId, Utility.AutoMatchingTypeEnumToString(matchingType), 1),
                new UserGetBaseRequestDto(2),
                new UserGetItemRequestDto(2), // the door has taken a key
            ],
            () =>
            {
                var answer = User.labyrinthStart;
                // Two quest ids go in: the one asked for supplies QuestData, the one in the answer
                // supplies the stage and its waves. They need not be equal, so don't merge them.
                onSuccess?.Invoke(
                    Build(
                        new()
                        {
                            BattleId = answer.battle_id,
                            HostUserId = answer.host_id,
                            LabyrinthPlayCount = answer.labyrinth_battle_count,
                        },
                        questId,
                        answer.quest_id,
                        answer.party?.As<BattleGetInfoPartyResponseData>(),
                        answer.wave
                    )
                );
            },
            onFail,
            onMissionComplete
        );
    }

    /// <summary>
    /// The caller knows only the battle id, so the quest id from the answer serves for both the
    /// quest data and the stage. The play count comes from the base data requested alongside and is
    /// 0 when that is absent. Unlike ExecuteStart, this does not call ForgetScore.
    /// </summary>
    public void ExecuteRestart(string battleId, Action<BattleData>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi(
            [new LabyrinthRestartRequestDto(battleId, 0), new UserGetBaseRequestDto(1)],
            () =>
            {
                var answer = User.labyrinthRestart;
                var battle = new BattleData
                {
                    BattleId = battleId,
                    HostUserId = answer.host_id,
                    BattleStatus = Utility.BattleStatusStringToEnum(answer.status),
                    LabyrinthPlayCount = User.userGetBase?.labyrinth_battle_count ?? 0,
                };
                onSuccess?.Invoke(
                    Build(battle, answer.quest_id, answer.quest_id, answer.party?.As<BattleGetInfoPartyResponseData>(), answer.wave)
                );
            },
            onFail,
            onMissionComplete
        );

    /// <summary>
    /// Data and size belong together and go to Unpack as a pair; without an answer it gets null and
    /// 0. onSuccess must be ready for a null snapshot.
    /// </summary>
    public void ExecuteGetSnapshot(
        string battleId,
        Action<BattleSnapshotDto?>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [new LabyrinthGetSnapshotRequestDto(battleId, 0)],
            () => onSuccess?.Invoke(BattleSnapshotCodec.Unpack(User.labyrinthGetSnapshot?.data, User.labyrinthGetSnapshot?.size ?? 0)),
            onFail,
            onMissionComplete
        );

    /// <summary>
    /// The party serves only to supply the continue counts of its users; the state of the battle
    /// itself comes from the snapshot.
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
    /// Reports a cleared wave and, when a snapshot is given, stores it in the same call. With a
    /// null snapshot only the wave is reported and battleUsers is not read. elapsedTime is cut to
    /// its low 32 bits without an exception: 2147483647 passes unchanged, while 2147483648 would
    /// arrive as -2147483648.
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
        int battleScore,
        double scoreUpBonus,
        Action<bool>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [
                new LabyrinthWaveCompleteRequestDto(
                    battleId,
                    clearWaveIndex,
                    maxDamage,
                    totalCurrentHp,
                    totalMaxHp,
                    unchecked((int)elapsedTime),
                    breakCount,
                    maxComboCount,
                    mvpUserTotalDamage,
                    battleScore,
                    BattleSnapshotCodec.ToRate(scoreUpBonus),
                    0
                ),
                .. snapshot is null ? Enumerable.Empty<UserDataRequestDto>() : [UpdateSnapshot(battleId, battleUsers, snapshot)],
            ],
            () => onSuccess?.Invoke(true),
            onFail,
            onMissionComplete
        );

    /// <summary>
    /// Requests the stones in the same call as the continue, so that the player's stone data is
    /// renewed with it. onSuccess gets null when there is no continue answer.
    /// </summary>
    public void ExecuteBattleContinue(string battleId, Action<string?>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi(
            [new LabyrinthContinueRequestDto(battleId, 0), new UserGetStoneRequestDto(1)],
            () => onSuccess?.Invoke(User.labyrinthContinue?.continue_token),
            onFail,
            onMissionComplete
        );

    /// <summary>
    /// The score may be null, in which case all four counters are sent as 0. onSuccess receives the
    /// event schedule id, or null without an answer.
    /// </summary>
    public void ExecuteBattleRetire(
        string battleId,
        BattleMyScore? score,
        Action<string?>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [
                new LabyrinthRetireRequestDto(
                    battleId,
                    score?.SpecialAttackCount ?? 0,
                    score?.CrossSpecialAttackCount ?? 0,
                    score?.CharacterChangeCount ?? 0,
                    score?.UseAllKp ?? 0,
                    0
                ),
                .. BattleApiConnection.AfterBattle(isRetired: true),
            ],
            () =>
            {
                // Runs only on success, so a failed retirement leaves the held score in place.
                BattleApiConnection.ForgetScore();
                onSuccess?.Invoke(User.labyrinthRetire?.event_schedule_id);
            },
            onFail,
            onMissionComplete
        );

    /// <summary>
    /// Sends the player's score with the requests that follow a battle, then builds the result from
    /// the answer. onSuccess gets null when the call succeeded but brought no labyrinth result.
    /// </summary>
    public void ExecuteBattleResult(
        string battleId,
        BattleMyScore score,
        Action<BattleResult?>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    )
    {
        // Must stay ahead of ExecuteUserApi: its fields capture deck and profile on construction.
        // Made inside the callback, it would compare the new state with itself.
        var before = new BattleResultBuilder();
        ExecuteUserApi(
            [
                new LabyrinthResultRequestDto(
                    battleId,
                    score.IsSkillFlash,
                    score.SkillFlashCharacterId,
                    score.SpecialAttackCount,
                    score.CrossSpecialAttackCount,
                    score.QuickCount,
                    score.CharacterChangeCount,
                    score.MaxDamage,
                    score.UseAllKp,
                    score.DefenseCount,
                    score.IsAuto,
                    0
                ),
                .. BattleApiConnection.AfterBattle(),
            ],
            () =>
            {
                BattleApiConnection.ForgetScore();
                onSuccess?.Invoke(User.labyrinthResult is { } answer ? Result(before, battleId, answer) : null);
            },
            onFail,
            onMissionComplete
        );
    }

    /// <summary>
    /// Converts the labyrinth answer to the common shape, lets the builder do the shared work and
    /// adds the player's score entry if the answer has score details.
    /// </summary>
    static BattleResult Result(BattleResultBuilder before, string battleId, LabyrinthResultResponseDto answer)
    {
        // The experience has to be written into the rows before Build, which reads it there for
        // EarnedExp and the level reached. With character_exp 120 and three characters, each row
        // gets 120, whatever it held before. Null rows are passed over.
        var common = answer.As<BattleResultResponseDto>();
        // Here all characters learn the same.
        foreach (var character in common.characters ?? [])
            character?.exp = answer.character_exp;
        var result = before.Build(battleId, common);
        if (answer.score_detail is { } detail)
            result.UserScoreInfos =
            [
                new()
                {
                    MaxDamage = detail.max_damage,
                    BattleScore = detail.battle_score,
                    TotalDamage = detail.total_damage,
                },
            ];
        return result;
    }

    /// <summary>
    /// Completes a BattleData whose BattleId the caller has already set. Without a party it returns
    /// early, with quest data and user id but neither users nor stage.
    /// </summary>
    static BattleData Build(
        BattleData battle,
        string questId,
        string stageQuestId,
        BattleGetInfoPartyResponseData? party,
        ApiRecord[]? waves
    )
    {
        battle.QuestData = Works.UserQuestDataManager.GetData(questId)!;
        battle.MyUserId = Works.UserProfileDataManager.GetMyUserId();
        if (party is null)
            return battle;
        // Only the player's own party gets a BattleMyScore and the forced skill flash setting.
        var isMine = party.user_id == battle.MyUserId;
        if (isMine)
        {
            battle.BattleMyScore = new(battle.BattleId);
            battle.IsForceSkillFlash = party.force_skill_flash;
        }
        var user = Builder.User(party, 0, isMine);
        user.SetCharacterChangeCooldownTime(VeltoConfig.INGAME_LABYRINTH_SWAP_ACTIVE_CHARACTER_COOLDOWN_TIME);
        // The single user joins before the waves are built, since Waves receives the battle
        // itself.
        BattleBuilder.Join(battle, [user]);
        // The stage must be assigned first, because the waves are stored on it. A missing wave
        // array counts as an empty one.
        battle.Stage = BattleBuilder.Stage(stageQuestId);
        battle.Stage.Waves = Builder.Waves(
            battle,
            stageQuestId,
            [.. (waves ?? []).Select(wave => wave.As<BattleGetInfoWaveResponseData>())]
        );
        return battle;
    }

    /// <summary>
    /// Builds the request for both ExecuteUpdateSnapshot and ExecuteWaveComplete, so a stored
    /// snapshot has the same form either way. The lambda lets the codec fill this mode's own type
    /// for the continue counts.
    /// </summary>
    static LabyrinthUpdateSnapshotRequestDto UpdateSnapshot(string battleId, IEnumerable<BattleUser> users, BattleSnapshotDto snapshot)
    {
        // The size is sent with the data because ExecuteGetSnapshot needs both to unpack it again.
        var (data, size) = BattleSnapshotCodec.Pack(snapshot);
        return new(
            battleId,
            BattleSnapshotCodec.Continues(
                users,
                (id, count) => new LabyrinthUpdateSnapshotContinuesDto { user_id = id, continue_count = count }
            ),
            data,
            size,
            0
        );
    }
}
