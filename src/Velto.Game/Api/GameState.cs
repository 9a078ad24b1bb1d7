namespace Velto;

/// <summary>Short roads to what the server last said, and to those who understand it.</summary>
static class GameState
{
    public static MasterResponseDto Master => ServiceContainer.VeltoMasterDataManager.MasterData;
    public static VeltoMasterToDictionaryManager Rows => ServiceContainer.VeltoMasterToDictionaryManager;
    public static UserDataResponseDto User => ServiceContainer.VeltoUserDataManager.UserData;
    public static WorkManager Works => ServiceContainer.WorkManager;

    /// <summary>Asks the server, feature by feature.</summary>
    public static ApiConnectionManager Calls => ServiceContainer.ApiConnectionManager;

    /// <summary>Reads the server's words.</summary>
    public static WorkUtility Utility => Works.WorkUtility;

    /// <summary>Waits for the end of a call: <c>var (groups, error) = await Outcome&lt;List&lt;UserChatGroupData&gt;&gt;(Calls.ChatUserApiConnection.ExecuteListAll);</c></summary>
    public static Routine<(T? Result, ErrorData? Error)> Outcome<T>(
        Action<Action<T>, OnFail, OnMissionComplete?> call,
        OnMissionComplete? onMissionComplete = null
    ) =>
        Answer.Of<(T?, ErrorData?)>(answered =>
            call(result => answered((result, null)), error => answered((default, error)), onMissionComplete)
        );

    /// <summary>The same for calls that answer nothing else. Null when all went well.</summary>
    public static async Routine<ErrorData?> Outcome(
        Action<Action, OnFail, OnMissionComplete?> call,
        OnMissionComplete? onMissionComplete = null
    ) => (await Outcome<object?>((done, fail, missions) => call(() => done(null), fail, missions), onMissionComplete)).Error;

    /// <summary>Times of the server as local dates. An end of 0 stays one that never comes.</summary>
    public static TermData Term(long start, long end) =>
        new(DateUtils.ToDateTime(start, isLocalize: true), DateUtils.ToDateTime(end, isLocalize: true));
}
