using static Velto.GameState;

namespace Velto;

/// <summary>The tutorial's progress, its battles and the gift at its end.</summary>
public sealed class TutorialUserApiConnection : UserApiConnectionBase
{
    static readonly BattleBuilder Builder = new()
    {
        WholeChainsOnly = true,
        EnemiesChange = false,
        EnemiesShine = false,
    };

    public void ExecuteUserGet(Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi([new UserGetTutorialRequestDto(0)], onSuccess, onFail, onMissionComplete);

    public void ExecuteProgress(
        TutorialProgress tutorialProgress,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [new TutorialProgressRequestDto(tutorialProgress.ToString(), 0), new UserGetTutorialRequestDto(1)],
            onSuccess,
            onFail,
            onMissionComplete
        );

    public void ExecuteOpenTwitter(Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi(
            [new TutorialTweetRequestDto(0), new UserGetItemRequestDto(1), new UserGetPointRequestDto(1)],
            onSuccess,
            onFail,
            onMissionComplete
        );

    public void ExecuteTutorialStartBattle(
        string tutorialId,
        BattleData? battleData,
        Action<BattleData>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    )
    {
        BattleApiConnection.ForgetScore();
        ExecuteUserApi(
            [new TutorialStartBattleRequestDto(tutorialId, 0)],
            () => onSuccess?.Invoke(Build(battleData ?? new(), User.tutorialStartBattle)),
            onFail,
            onMissionComplete
        );
    }

    static BattleData Build(BattleData battle, TutorialStartBattleResponseDto answer)
    {
        battle.BattleId = answer.tutorial_id;
        battle.ParticipationIndex = 0;
        battle.QuestData = Works.UserQuestDataManager.GetData(answer.quest_id)!;
        battle.HostUserId = battle.MyUserId = Works.UserProfileDataManager.GetMyUserId();
        battle.CurrentWaveIndex = 0;
        battle.Stage = BattleBuilder.Stage(answer.quest_id);
        if (answer.party is null)
            return battle;
        if (answer.party.Any(entry => entry.player_id == battle.MyUserId))
            battle.BattleMyScore = new(answer.tutorial_id);
        BattleBuilder.Join(
            battle,
            [
                .. answer.party.Select(
                    (entry, index) =>
                    {
                        var player = entry.As<BattleGetInfoPartyResponseData>();
                        player.user_id = entry.player_id;
                        player.rank = 1;
                        return Builder.User(player, index, entry.player_id == battle.MyUserId);
                    }
                ),
            ]
        );
        battle.Stage.Waves = Builder.Waves(
            battle,
            answer.quest_id,
            [.. (answer.wave ?? []).Select(wave => wave.As<BattleGetInfoWaveResponseData>())]
        );
        return battle;
    }

    public void ExecuteTutorialResultBattle(
        string tutorialId,
        Action<BattleResult?>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    )
    {
        BattleApiConnection.ForgetScore();
        var before = new BattleResultBuilder();
        ExecuteUserApi(
            [new TutorialResultBattleRequestDto(tutorialId, 0), .. BattleApiConnection.AfterBattle()],
            () =>
            {
                BattleApiConnection.ForgetScore();
                onSuccess?.Invoke(User.tutorialResultBattle is { } answer ? Result(before, answer) : null);
            },
            onFail,
            onMissionComplete
        );
    }

    /// <summary>A tutorial battle is always won, and by the player.</summary>
    static BattleResult Result(BattleResultBuilder before, TutorialResultBattleResponseDto answer)
    {
        var common = answer.As<BattleResultResponseDto>();
        for (var i = 0; i < (answer.characters?.Length ?? 0); i++)
        {
            common.characters[i]?.exp = answer.character_exp;
            // The same skill under another name.
            common
                .characters[i]
                ?.reinforced_skill
                ?.special_attack = answer.characters![i].reinforced_skill.special_skill?.As<BattleResultSpecialAttackResponseData>();
        }
        var result = before.Build(null, common);
        result.Status = BattleStatus.WIN;
        result.QuestId = answer.quest_id;
        // The answer has no word for it, but only the first time pays these.
        result.IsFirstClear = answer.once_rewards is { Count: > 0 };
        result.IsEvent = result.IsScoreQuest = false;
        result.MvpUserId = result.MaxDamageUserId = result.MyBeforeProfile.UserId;
        result.MvpUserName = result.MaxDamageUserName = result.MyBeforeProfile.Name;
        return result;
    }
}
