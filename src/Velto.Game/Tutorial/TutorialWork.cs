using static Velto.GameState;

namespace Velto;

/// <summary>Knows how far the player is in the tutorial, and tells the server of each step.</summary>
public class TutorialWork : BaseWork
{
    public void Init() => _isInit = true;

    /// <summary>What players can post about the game.</summary>
    public List<string> TweetTemplates => [.. (Master.tweet_text?.data ?? []).Select(static row => row.text)];

    /// <summary>Where the first hour goes on. NONE at its very beginning.</summary>
    public TutorialProgress GetNextForcedTutorialProgress()
    {
        var cleared = (User.userGetTutorial?.list ?? [])
            .Where(static step => step.clear)
            .Select(static step => step.tutorial_id)
            .ToHashSet();
        var last = Works
            .TutorialDataManager.GetAllDataList()
            .Where(step => step.isForce && cleared.Contains(step.tutorialId))
            .MaxBy(static step => step.order);
        return last is null ? TutorialProgress.NONE : (TutorialProgress)Math.Min((int)last.progress + 1, (int)TutorialProgress.END);
    }

    public TutorialProgress GetNextProgress(TutorialProgress progress) => progress + 1;

    public string GetQuestIdByProgress(TutorialProgress progress) => Works.TutorialDataManager.GetData(progress)?.questId ?? "";

    /// <summary>Whether a feature has still to be explained.</summary>
    public bool IsFirstTimeAditionalTutorial(TutorialProgress progress) =>
        !(User.userGetTutorial?.list ?? []).Any(step => step.clear && step.tutorial_id == progress.ToString());

    public bool IsAdditionalTutorialQuest(TutorialProgress progress, string? questId) =>
        GetQuestIdByProgress(progress) is { Length: > 0 } id && id == questId && IsFirstTimeAditionalTutorial(progress);

    public bool IsForceTutorialQuest(TutorialProgress progress, string? questId) =>
        progress <= TutorialProgress.END_HOME && IsAdditionalTutorialQuest(progress, questId);

    public bool ExectueGetTutorialProgress(OnFail? onFail, OnMissionComplete? onMissionComplete)
    {
        Calls.TutorialUserApiConnection.ExecuteUserGet(ExecuteAfterGetProgressTask, Begin(onFail), onMissionComplete);
        return true;
    }

    public void ExecuteAfterGetProgressTask() => Finish();

    /// <summary>Whoever asked waits until the Work is idle; a failure that is not tried again ends that too.</summary>
    public bool ExecuteUpdateTutorialProgress(TutorialProgress tutorialProgress, OnFail? onFail, OnMissionComplete? onMissionComplete)
    {
        var failed = Begin(onFail);
        Calls.TutorialUserApiConnection.ExecuteProgress(
            tutorialProgress,
            ExecuteAfterUpdateProgressTask,
            error =>
            {
                failed(error);
                // The guide goes on without its report.
                if (!error.WillRetry)
                    ExecuteAfterUpdateProgressTask();
            },
            onMissionComplete
        );
        return true;
    }

    public void ExecuteAfterUpdateProgressTask() => Finish();

    public void ExecuteCampaignTweet(Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Calls.TutorialUserApiConnection.ExecuteOpenTwitter(() => Finish(onSuccess: onSuccess), Begin(onFail), onMissionComplete);
}
