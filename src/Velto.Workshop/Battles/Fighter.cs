using Velto.Server;

namespace Velto.Workshop;

/// <summary>A player who lets the game play for him, in battles that nobody watches.</summary>
sealed class Fighter(GameServer server, string? folder = null) : UnseenGame(server, folder)
{
    public const string CutOff = "timed out";
    const float Endless = 15 * 60;

    // Frames between two strokes of his hand.
    const int Pace = 30;
    SceneObject? _place;
    string? _failure;

    public BaseBattleController Controller { get; private set; } = null!;
    public BaseBattleWork Work { get; private set; } = null!;
    public BattleStandIn Show { get; private set; } = null!;

    /// <inheritdoc cref="BattleStandIn.Continues"/>
    public int Continues { get; set; }

    /// <inheritdoc cref="BattleStandIn.Pauses"/>
    public float Pauses { get; set; } = 1;

    /// <summary>What he does every half second of a wave; without hands the game plays for him.</summary>
    public Action<BaseBattleController>? Hands { get; init; }

    /// <summary>Others fight with him who turn their frames whenever they like. So time has to pass for all of them alike.</summary>
    public bool HasOthersBeside { get; init; }

    /// <summary>Frames since the battle began.</summary>
    public int Frames { get; private set; }
    public bool IsOver => Show.IsOver || _failure != null || IsEndless;
    bool IsEndless => Frames > Endless * Clock.Rate;

    // The first battle of the tutorial has no result.
    public bool IsWon => Show.IsOver && (Show.Result is { StartBattleResultData: null } || Controller.VMHelper.WaveVM.IsEndTutorialBattle0);

    public string Outcome =>
        this switch
        {
            { _failure: { } failure } => failure,
            { IsWon: true } => "won",
            { IsEndless: true } => "endless",
            { IsOver: false } => "fighting",
            { Show.Notices: [.., var notice] } when notice != I18nHelper.Get("BATTLE_LOSE") => "refused: " + notice,
            _ => "lost",
        };

    /// <param name="battleId">Somebody else's, to help him.</param>
    /// <param name="lesson">A step of the tutorial: the game doesn't play for him then, so he does what the guide says.</param>
    public void Begin(QuestRow quest, bool alone, string? battleId = null, TutorialProgress lesson = TutorialProgress.NONE)
    {
        Frames = 0;
        if (!Engine.Kernel.IsLoaded)
            BattleStandIn.LoadFamilies();
        _place?.Destroy();
        Engine.Turn();
        // The last battle may have said that its room closes.
        _failure = null;
        _place = new("Battle");
        if (lesson != TutorialProgress.NONE)
            Pupil.MeetGuide();
        Controller = AddController(_place, quest, lesson);
        Show = _place.Add<BattleStandIn>();
        Show.Continues = Continues;
        Show.Pauses = Pauses;
        Controller.AssetHelper = new NothingToLoad();
        Work = (BaseBattleWork)Controller.BattleWork;
        Work.TimeOutErrorHandler += (_, _) => _failure ??= CutOff;
        Work.CriticalErrorHandler += (_, e) => _failure ??= "failed: " + e.ErrorData?.ErrorResponse?.code;
        VeltoUserDataStorageUtility.SaveStorage(
            VeltoMachineStorageKey.BATTTLE_AUTO,
            (lesson == TutorialProgress.NONE && Hands is null).ToString()
        );
        Engine.Kernel.Events.Publish(
            new InGameStartEvent
            {
                QuestId = quest.quest_id,
                DeckId = "deck_0",
                AutoMatchingType = alone ? AutoMatchingType.SOLO : AutoMatchingType.OPEN,
                JoinType = BattleJoinType.NORMAL,
                BattleId = battleId,
            }
        );
    }

    static BaseBattleController AddController(SceneObject place, QuestRow quest, TutorialProgress lesson)
    {
        if (lesson == TutorialProgress.NONE)
            return quest.battle_type switch
            {
                "hunt" => place.Add<BattleHuntController>(),
                "labyrinth" => place.Add<BattleLabyrinthController>(),
                _ => place.Add<BattleMainController>(),
            };
        var tutorial = place.Add<BattleTutorialController>();
        tutorial.SetTutorialProgress(lesson);
        return tutorial;
    }

    public void Turn()
    {
        var hands = Controller is BattleTutorialController ? Pupil.Act : Hands;
        if (hands is not null && Frames % Pace == 0 && Work.BattleProgressState == BattleProgressState.BATTLE)
            hands(Controller);
        Engine.Turn();
        if (HasOthersBeside)
            Thread.Sleep(1);
        else
            Engine.WaitForTasks(1000);
        Frames++;
    }

    /// <summary>That must come before the end.</summary>
    public void FightUntil(Func<bool> condition)
    {
        while (!condition())
        {
            if (IsOver)
                throw new InvalidOperationException($"The battle ended too soon: {Outcome}.");
            Turn();
        }
    }

    /// <returns>The outcome.</returns>
    public string FightToItsEnd()
    {
        while (!IsOver)
            Turn();
        return Outcome;
    }

    /// <summary>As the button of the party's page does.</summary>
    public void TakeBestSet()
    {
        var isSaved = false;
        var work = Works.DeckEditWork;
        work.Init(-1);
        work.ExecuteDeckRecommend(DeckImportantPoint.TOTAL_RATING, Attribute.ALL, false, () => isSaved = true, null, null);
        Await(() => isSaved);
    }

    /// <summary>Health left of the whole party, from 0 to 1.</summary>
    public float Health => Work.BattleData?.GetTotalCurrentHp() is { TotalMaxHp: > 0 } hp ? hp.TotalCurrentHp / (float)hp.TotalMaxHp : 0;
}
