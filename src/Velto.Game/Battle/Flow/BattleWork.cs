/*
 * Enters a quest battle on top of BaseBattleWork. _StartBattle lets FindOwnBattle look for a
 * battle to go on with, and ExecuteStartBattle then sends one of three requests: join by id,
 * restart or start anew. If GoesOn accepts the answer, commands are set up for solo play or for
 * company, and EnterRoom follows. Init has to come before StartAi and StopAi, since it sets
 * BattleAi.
 */
namespace Velto;

/// <summary>The rules of quests: alone, with others in a room, called to help, or back in a battle that was left.</summary>
public partial class BattleWork : BaseBattleWork
{
    public static BattleWork? Instance => Current as BattleWork;

    public BattleAi BattleAi { get; private set; } = null!;

    public override void Init(OnMissionComplete? onMissionComplete)
    {
        base.Init(onMissionComplete);
        Use(new BattleSkillUtils(), BattleAi = Object.Get<BattleAi>()!);
    }

    public override void StartAi() => StartAi(BattleAi);

    public override void StopAi() => BattleAi.StopAi();

    protected override async Routine _StartBattle(
        string questId,
        string deckId,
        AutoMatchingType autoMatchingType,
        string? helpGroupId,
        BattleJoinType joinType,
        string? battleId,
        string? eventScheduleId,
        Action<StartBattleResult>? onComplete
    )
    {
        var result = new StartBattleResult();
        var (goesOn, matchingType) = await FindOwnBattle(result, autoMatchingType);
        // Waves and results mean the usual quests here, whatever the last battle was.
        result.BattleType = BattleType.NOMAL;
        // Goes by the type that FindOwnBattle returned, not by the one that was asked for.
        IsSoloMode = matchingType == AutoMatchingType.SOLO;
        if (goesOn)
        {
            // The player's own unfinished battle comes first: if one is running, a battleId passed
            // in doesn't make this a rescue. It is one only with nothing running and an id given.
            var isRescue = RunningBattleId is null && battleId is not null;
            if (isRescue)
                BattleId = battleId!;
            var start = await Answer.Of<IBattleData>(done =>
                ExecuteStartBattle(questId, deckId, RunningBattleId, helpGroupId, isRescue, matchingType, joinType, done)
            );
            if (await GoesOn(result, start.BattleStartResponseType, start.BattleStatus))
            {
                BattleId = start.BattleId;
                if (IsSoloMode)
                    BattleCommandManager = BattleLocalCommandManager.Instance!;
                else
                    MeetOthers();
                // A false ends the start without onComplete, whereas a refusal by GoesOn still
                // reaches the call below.
                if (!await EnterRoom(start, result))
                    return;
            }
        }
        onComplete?.Invoke(result);
    }

    public void ExecuteStartBattle(
        string questId,
        string deckId,
        string? battleId,
        string? helpGroupId,
        bool isRescue,
        AutoMatchingType autoMatchingType,
        BattleJoinType joinType,
        Action<IBattleData> onSucess
    )
    {
        // Tested first, since a battle id by itself would lead to a restart.
        if (isRescue)
            BattleApiConnection.ExecuteStartById(questId, deckId, battleId!, helpGroupId, joinType, onSucess, FewTries, OnMissionComplete);
        else if (battleId is not null)
            BattleApiConnection.ExecuteRestart(battleId, onSucess, FewTries, OnMissionComplete);
        else
            BattleApiConnection.ExecuteStart(questId, deckId, autoMatchingType, null, onSucess, FewTries, OnMissionComplete);
    }
}
