namespace Velto;

/// <summary>Music that is packaged with the game.</summary>
public static class BGMAudioDefine
{
    public const string BGM_TITLE = "bgm_title";
}
