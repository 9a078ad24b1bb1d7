namespace Velto;

/// <summary>The opening movie.</summary>
public static class TutorialMovieDefine
{
    public static string PV_PATH =>
        DeploymentSettings.Get("MOVIE_HOST", VeltoUrlConfig.BASE_URL) + "/contents/tutorial/tolvane_opening.mp4";
}
