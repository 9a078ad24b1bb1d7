namespace Velto;

/// <summary>The opening movie.</summary>
public static class TutorialMovieDefine
{
    const string BUCKET = "tolvane";

    /// <summary>Its place in the bucket.</summary>
    public const string PV_FILE = "contents/tutorial/tolvane_opening.mp4";

    public static string PV_PATH => $"{DeploymentSettings.Get("MOVIE_HOST", VeltoUrlConfig.BASE_URL)}/{BUCKET}/{PV_FILE}";
}
