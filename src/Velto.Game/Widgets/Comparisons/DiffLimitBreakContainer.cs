namespace Velto;

/// <summary>Level, highest level and stars before and after a limit was broken.</summary>
public class DiffLimitBreakContainer : Component
{
    [Scene]
    LimitBreakStarAnimation _starAnimation;

    [Scene]
    Label _beforeLvValue,
        _afterLvValue;

    [Scene]
    AfterValueFadeInAnimation _afterValueAnimation;

    public void SetLevelInfo(int beforeLv, int beforeMaxLv, int afterLv, int afterMaxLv)
    {
        _beforeLvValue.Text = $"{beforeLv} / {beforeMaxLv}";
        _afterLvValue.Text = $"{afterLv} / <color=#FF9C00>{afterMaxLv}</color>";
        _afterLvValue.Object.Alpha = 0; // until it fades in
    }

    public void SetLimitBreakStar(int beforeCount, int afterCount) => _starAnimation.SetLimitBreakStarAnimation(beforeCount, afterCount);

    /// <summary>The new stars, then the new highest level.</summary>
    /// <param name="starPause">Seconds before the stars.</param>
    /// <param name="valuePause">Seconds between the two.</param>
    public async Routine ShowChange(float starPause, float valuePause)
    {
        await Wait.Seconds(starPause);
        ShowLimitBreakStarAnimation();
        await Wait.Seconds(valuePause);
        ShowAfterValueFadeIn(null);
    }

    public void ShowLimitBreakStarAnimation() => _starAnimation.ShowAnimation();

    public void ShowAfterValueFadeIn(Action? callback) => _afterValueAnimation.ShowAnimation(callback);
}
