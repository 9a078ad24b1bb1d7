namespace Velto;

/// <summary>Addresses of the game's server and of its web pages.</summary>
public static class VeltoUrlConfig
{
    /// <summary>Scheme and host, no slash at the end. A setting points the game at another server.</summary>
    public static string BASE_URL => DeploymentSettings.Get("BASE_URL", "http://127.0.0.1:7850");
    public static string PAGE_URL => BASE_URL + "/page";
    public static string HELP_TOP_URL => PAGE_URL + "/help";
    public static string LOGIN_URL => BASE_URL + "/login";
    public static string API_URL => BASE_URL + "/api";
    public static string MASTER_URL => BASE_URL + "/master";
    public static string MAINTENANCE_URL => BASE_URL + "/maintenance";
    public static string UPLOAD_CLIENT_LOG_URL => BASE_URL + "/log";
    public static string COMMONSETTING_URL => BASE_URL + "/setting";
    public static string LABYRINTH_BATTLE_HELP_URL_PREFIX => PAGE_URL + "/notice_detail/";
    public static string LABYRINTH_CHARGE_CONNECT_HELP_URL => LABYRINTH_BATTLE_HELP_URL_PREFIX + "tips-labyrinth";
    public static string LABYRINTH_HOW_TO_PLAY_URL => LABYRINTH_BATTLE_HELP_URL_PREFIX + "news-labyrinth";

    /// <summary>The labyrinth battle appends the number of the page.</summary>
    public static string LABYRINTH_INGAME_TUTORIAL_URL => LABYRINTH_BATTLE_HELP_URL_PREFIX + "tutorial-labyrinth-";
}
