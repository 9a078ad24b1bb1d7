namespace Velto;

/// <summary>A row of stars in which the new ones pop up one after the other.</summary>
public class LimitBreakStarAnimation : Component
{
    const float Gap = 0.2f;
    static readonly Color Dimmed = new(0.5f, 0.5f, 0.5f),
        Hidden = new(0, 0, 0, 0);

    [Scene(4)]
    Image[] _stars;
    bool _isAnimationStart;

    public void SetLimitBreakStarAnimation(int beforeCount, int afterCount)
    {
        if (afterCount < beforeCount || _stars.Length < afterCount)
        {
            Log.Error("limitbreak count error");
            return;
        }
        _isAnimationStart = false;
        for (var i = 0; i < _stars.Length; i++)
        {
            _stars[i].Color = i < beforeCount ? Dimmed : Hidden;
            if (i >= beforeCount && i < afterCount)
                Run(Pop(_stars[i], i));
        }
    }

    /// <summary>Lets the stars go that were prepared.</summary>
    public void ShowAnimation() => _isAnimationStart = true;

    async Routine Pop(Image star, int index)
    {
        await Wait.Until(() => _isAnimationStart);
        await Wait.Seconds(index * Gap);
        VeltoAudioManager.Instance.Live?.PlaySE(SEAudioDefine.LEVEL_UP, false);
        star.Color = Color.White;
        star.Object.Scale = new(2.2f, 2.2f, 1);
        star.Object.ScaleTo(1, 0.35f, Ease.OutBack);
    }
}
