namespace Velto.Workshop;

/// <summary>The whole game, in which any story is opened and read as a player reads it.</summary>
sealed class StoryOnScreen : GameOnScreen
{
    public const string Name = "Story";
    public const string Words = "ID [--shot SHEET.png: a picture of each line; with --strip: on auto]";
    const float Patience = 120,
        LookAtLine = 0.9f;

    readonly Engine _engine;

    public StoryOnScreen(Engine engine, string? content = null)
        : base(engine, content, opensAllDoors: true)
    {
        _engine = engine;
        Player.Patience = Patience;
        engine.Kernel.Events.Publish(new SetTutorialProgressEvent());
    }

    /// <summary>The story and its popups are over.</summary>
    public bool IsHandedBack { get; private set; }

    public static bool IsPlaying => ADV3dCommandManager.HasInstance() && ADV3dCommandManager.Instance.CurrentStepIndex > 0;
    public static bool AwaitsTap => IsPlaying && ADV3dUIManager.Instance.TapController.StepStateType == StepState.END;

    /// <summary>Returns when its first step plays.</summary>
    public void Begin(string id, bool isAuto = false)
    {
        if (!Story.Exists(Server.Api.Data, id))
            throw new JourneyException(
                $"there is no story '{id}': {string.Join(", ", Content.StoryScript.In(Story.FolderOf(Server.Api.Data)))}"
            );
        VeltoUserDataStorageUtility.SaveStorage(VeltoMachineStorageKey.ADV_AUTO, isAuto.ToString());
        Open(id);
        Player.Await(static () => IsPlaying, $"see {id} begin");
    }

    /// <summary>As a quest list does.</summary>
    public void Open(string id)
    {
        IsHandedBack = false;
        _engine.Kernel.Events.Publish(new ClearPopupEvent());
        var story = new ContentChangeEvent
        {
            content = OutGameContentsType.ADV,
            nextSubContentData = new ADVInitSubContentData { advId = id, onADVComplete = () => IsHandedBack = true },
        };
        if (VeltoSceneManager.GetActiveSceneName() == VeltoSceneManager.OUTGAME_SCENE_NAME)
            _engine.Kernel.Events.Publish(story);
        else
            VeltoSceneManager.LoadOutGameScene(new() { firstContentChangeEvent = story });
    }

    /// <summary>Taps through to the end, and gives the answers that skip least.</summary>
    /// <param name="look">For each line and each choice, while it stands.</param>
    public void Read(Action? look = null)
    {
        while (true)
        {
            Player.Await(() => !IsPlaying || Commands.Any(IsForTheReader), "come to the next line");
            if (!IsPlaying)
                break;
            var step = ADV3dCommandManager.Instance.CurrentStepIndex;
            ADV3dMessageManager.Instance.ShowAllText();
            Player.Wait(look is null ? 0 : LookAtLine);
            look?.Invoke();
            if (!AnswerIfAsked())
                TapOn(step);
        }
        Player.Await(static () => ServiceContainer.WorkManager.AdvWork.WorkStatus == WorkStatus.IDLE, "have the reading recorded");
        Player.Frames(2);
    }

    static List<ADV3dCommandBase> Commands => ADV3dCommandManager.Instance.CurrentStepData?.commandList ?? [];

    static bool IsForTheReader(ADV3dCommandBase command) =>
        command is IADV3dShowAndAutoWaitCommand or ADV3dSelectionCommand && !command.IsExecuteNextStep;

    static bool HasLeft(int step) => !IsPlaying || ADV3dCommandManager.Instance.CurrentStepIndex != step;

    void TapOn(int step)
    {
        var end = Clock.RealNow + Patience;
        while (!HasLeft(step))
        {
            if (Clock.RealNow > end)
                throw new JourneyException($"no tap leaves step {step}");
            Player.PressAt(default);
        }
    }

    /// <summary>Returns when the story has gone on; false when there is no choice.</summary>
    public bool AnswerIfAsked()
    {
        if (!IsPlaying || Commands.OfType<ADV3dSelectionCommand>().FirstOrDefault()?.Data is not { } choice)
            return false;
        var labels = ADV3dCommandManager.Instance.Labels;
        var answer = Enumerable.Range(0, choice.selectionCount).MinBy(i => labels[choice.selectionLabelArray[i]]);
        Player.Tap(new(choice.selectionTexts[answer], "_selectionItemContainer"));
        Player.Await(() => HasLeft(choice.stepCount), "have the answer taken");
        return true;
    }
}
