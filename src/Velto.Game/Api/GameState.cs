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
    public static WorkUtility Words => Works.WorkUtility;

    /// <summary>Times of the server as local dates. An end of 0 stays one that never comes.</summary>
    public static TermData Term(long start, long end) => new(DateUtils.ToDateTime(start, isLocalize: true), DateUtils.ToDateTime(end, isLocalize: true));
}
