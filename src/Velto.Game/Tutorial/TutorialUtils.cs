namespace Velto;

/// <summary>Texts of the tutorial's balloons.</summary>
public static class TutorialUtils
{
    public const string INGAME_TUTORIAL_MESSAGE_KEY = "TUTORIAL_{0}_WAVE{1}_{2}_{3}";

    public static string GetInGameBalloonKey(
        TutorialProgress progress,
        int waveCount,
        TutorialInGameDefine.TutorialBalloonCategory category,
        int balloonSequenceIndex
    ) => string.Format(INGAME_TUTORIAL_MESSAGE_KEY, progress, waveCount, category, balloonSequenceIndex);

    /// <summary>The pages of a balloon; an underscore turns the page. Null without a text.</summary>
    public static string[]? GetBalloonStringArray(string key)
    {
        if (I18nHelper.Get(key) is { Length: > 0 } text)
            return text.Split('_');
        Log.Error("[tutorial] GetBalloonStringArray, invalid key : " + key);
        return null;
    }
}
