/*
 * Starts and ends tutorial battles and lets a script steer them. TutorialStartBattle looks up the
 * lesson and takes one of two ways: a forced lesson gets its battle from the tutorial connection,
 * any other goes through the usual _StartBattle as a solo quest. IsForceTutorialMode keeps that
 * choice, and TutorialClearBattle, Continue and UpdateSnapshot branch on it later. The steering
 * methods test IsTutorialMode, directly or through Anybody, Player and Enemy, and do nothing
 * without it.
 */
namespace Velto;

// The lessons lead a battle by the hand: gauges are full and fighters act when the story wants it. None of this works in other battles.
public partial class BattleWork
{
    /// <summary>
    /// Kept from the start of the lesson so that TutorialClearBattle can report it; NONE means that
    /// there is no progress to report.
    /// </summary>
    TutorialProgress _tutorialProgress;

    static TutorialUserApiConnection TutorialUserApiConnection => ServiceContainer.ApiConnectionManager.TutorialUserApiConnection;

    /// <summary>Some lessons are quests, others are written down blow by blow.</summary>
    public void TutorialStartBattle(TutorialProgress tutorialProgress, string deckId, Action<StartBattleResult> onComplete)
    {
        // Cleared before the lookup, so that a lesson without data doesn't keep the flag of an
        // earlier one.
        IsForceTutorialMode = false;
        if (ServiceContainer.WorkManager.TutorialDataManager.GetData(tutorialProgress) is not { } data)
        {
            Log.Error($"tutorial data is not found!!! tutorialProgress : {tutorialProgress}");
            return;
        }
        TutorialId = data.tutorialId;
        _tutorialProgress = tutorialProgress;
        IsTutorialMode = true;
        IsForceTutorialMode = data.isForce;
        BattleDateTime.Init();
        // Both ways give a routine, so StartOrFail handles them alike. The flags are set above
        // because a routine may run its first steps as soon as it is called.
        var start = data.isForce
            ? TutorialStartBattle(TutorialId, onComplete)
            : _StartBattle(data.questId, deckId, AutoMatchingType.SOLO, null, BattleJoinType.NORMAL, null, null, onComplete);
        Run(StartOrFail(start));
    }

    public async Routine TutorialStartBattle(string tutorialId, Action<StartBattleResult>? onComplete)
    {
        IsSoloMode = true;
        // The BattleData held so far goes along with the request, and the answer then replaces it.
        BattleData = await Answer.Of<BattleData>(done =>
            TutorialUserApiConnection.ExecuteTutorialStartBattle(tutorialId, BattleData, done, FewTries, OnMissionComplete)
        );
        InitBattleData(BattleData);
        BattleId = BattleData.BattleId;
        BattleCommandManager = BattleLocalCommandManager.Instance!;
        BattleCommandManager.SetCommandFactoryManager(CommandFactoryManager);
        // This way knows no refusal: once the answer is there, the start is reported as a success.
        onComplete?.Invoke(new() { IsSuccess = true, StageInfo = BattleData.Stage });
    }

    public void TutorialClearBattle(Action<BattleResult?> onComplete)
    {
        // Read before the end state is set, and used only if the lesson is a quest.
        var score = MyScore;
        SetBattleEnd(BattleEndState.BATTLE_RESULT, 0);
        if (IsForceTutorialMode)
        {
            // A forced lesson is closed by its tutorial id. The return keeps it from being
            // reported as a quest result as well.
            TutorialUserApiConnection.ExecuteTutorialResultBattle(TutorialId!, onComplete, ManyTries, OnMissionComplete);
            return;
        }
        BattleApiConnection.ExecuteBattleResult(BattleId, score, onComplete, ManyTries, OnMissionComplete);
        // Sent without waiting for the result request above; onComplete depends on that one alone.
        if (_tutorialProgress != TutorialProgress.NONE)
            TutorialUserApiConnection.ExecuteProgress(_tutorialProgress, null, ManyTries, OnMissionComplete);
    }

    /// <summary>The server knows nothing of a battle that is written down, so there is nobody to pay and nobody to tell.</summary>
    public override void Continue(Action onComplete)
    {
        if (IsForceTutorialMode)
            SendContinueCommand(MyUserId, "", onComplete);
        else
            base.Continue(onComplete);
    }

    public override void UpdateSnapshot(
        string battleId,
        BattleParty playerParty,
        BattleSnapshotDto snapshot,
        Action onSuccess,
        bool isNotError
    )
    {
        if (IsForceTutorialMode)
            onSuccess();
        else
            base.UpdateSnapshot(battleId, playerParty, snapshot, onSuccess, isNotError);
    }

    // ---- what the story asks for

    BattleCharacter? Anybody(string id) => IsTutorialMode ? GetBattleCharacter(id) : null;

    /// <summary>
    /// Null outside the tutorial as well as for a character that isn't found, so one null check at
    /// the caller covers both.
    /// </summary>
    BattleCharacter? Player(string id) => IsTutorialMode ? PlayerParty.GetBattleCharacter(id) : null;

    BattleCharacter? Enemy(string id) => IsTutorialMode ? CurrentEnemyParty.GetBattleCharacter(id) : null;

    /// <summary>
    /// Adds the maximum to what the gauge holds instead of setting it, so it is enough even for an
    /// empty gauge.
    /// </summary>
    public void SetMaxSpOnlyForTutorialMode(string battleCharacterId) => Anybody(battleCharacterId)?.IncrementSp(VeltoConfig.INGAME_MAX_SP);

    public void SetMaxKpOnlyForTutorialMode(string battleCharacterId) => Anybody(battleCharacterId)?.IncrementKp(VeltoConfig.INGAME_MAX_KP);

    /// <summary>
    /// The condition is tutorial mode, not solo mode as the name has it.
    /// </summary>
    public void DeathBattleCharacterForSoloMode(string battleCharacterId) => Anybody(battleCharacterId)?.Death();

    public void SetChargeSkillGaugeMaxForTutorialMode(string battleCharacterId)
    {
        // A missing character gives an empty list, and the loop does nothing.
        foreach (var skill in Player(battleCharacterId)?.ChargeSkill ?? [])
            skill.SetGaugeMax();
    }

    public void SetCharacterChangeGaugeMaxForTutorialMode()
    {
        if (IsTutorialMode)
            MyBattleUser?.SetSwapCooldownGaugeMax();
    }

    /// <summary>
    /// Outside the tutorial neither callback is called, so don't wait for them there.
    /// </summary>
    public void ExecutePreActionForTutorialMode(string enemyCharacterId, OnSent onComplete, Action onExecutedCommand)
    {
        if (IsTutorialMode)
            PreAction(enemyCharacterId, BattleActionState.CHAIN_SKILL, onComplete, onExecutedCommand);
    }

    public void ExecuteChainSkillForTutorialMode(string enemyCharacterId, OnSent onComplete, Action onExecutedCommand)
    {
        if (Enemy(enemyCharacterId) is { } enemy)
            EnemySKill(enemy, 0, -1, onComplete, onExecutedCommand);
    }

    /// <summary>
    /// The target is set on the enemy's battle user, not on the character itself.
    /// </summary>
    public void TargetChangeForTutorialMode(string enemyCharacterId) =>
        Enemy(enemyCharacterId)?.BattleUser.SetTargettingBattleUser(MyBattleUser);

    /// <summary>One begins to wait, and the other companions join him.</summary>
    public void ExecuteNpcSpecialSkillForTutorialMode(string battleCharacterId)
    {
        if (Player(battleCharacterId) is { } first)
            CrossWait(
                first,
                false,
                false,
                null,
                () =>
                {
                    // Runs from the callback of the first wait, so that there is somebody to join.
                    // The player's own active character is left out: with A as his, B as the first
                    // and C active, only C follows.
                    foreach (var character in PlayerParty.GetActiveBattleCharacters())
                        if (character != first && character != GetMyActiveBattleCharacter())
                            CrossWait(character, true, false);
                }
            );
    }
}
