namespace Velto;

/// <summary>Picture and name strike down, and each leaves a ghost that spreads and fades.</summary>
public class EventTopHeaderAfterimageMotion : EventTopHeaderMotionBase
{
    protected override async Routine ShowRoutine()
    {
        _headerImage.Scale = _titleImage.Scale = new(4);
        _headerImage.FadeTo(1, 0.25f, Ease.InOutQuint);
        _headerImage.ScaleTo(1, 0.2f).OnDone(Breathe);
        await Wait.Seconds(0.1f);
        Ghost(_headerEffectImage, 1.2f, 0.23f);
        await Wait.Seconds(0.05f);
        _titleImage.FadeTo(1, 0.15f);
        _titleImage.ScaleTo(1, 0.15f);
        await Wait.Seconds(0.1f);
        Ghost(_titleEffectImage, 1.5f, 0.33f);
        await Wait.Seconds(0.5f);
    }

    static void Ghost(SceneObject ghost, float scale, float alpha)
    {
        ghost.Alpha = alpha;
        ghost.ScaleTo(scale, 3, Ease.OutQuint);
        ghost.FadeTo(0, 2);
    }
}
