namespace Velto;

/// <summary>Picture and name strike down, and each leaves a ghost that spreads and fades.</summary>
public class EventTopHeaderAfterimageMotion : EventTopHeaderMotionBase
{
    protected override void Prepare() => _headerImage.Object.Scale = _titleImage.Object.Scale = new(4);

    public override async Routine ShowRoutine()
    {
        await Wait.Frame;
        _headerImage.Object.FadeTo(1, 0.25f, Ease.InOutQuint);
        _headerImage.Object.ScaleTo(1, 0.2f).OnDone(Breathe);
        await Wait.Seconds(0.1f);
        Ghost(_headerEffectImage.Object, 1.2f, 0.23f);
        await Wait.Seconds(0.05f);
        _titleImage.Object.FadeTo(1, 0.15f);
        _titleImage.Object.ScaleTo(1, 0.15f);
        await Wait.Seconds(0.1f);
        Ghost(_titleEffectImage.Object, 1.5f, 0.33f);
        await Wait.Seconds(0.5f);
        TermMotion.Show();
        await Wait.Seconds(0.02f);
        QuestMotion.Show();
        Complete();
    }

    static void Ghost(SceneObject ghost, float scale, float alpha)
    {
        ghost.Alpha = alpha;
        ghost.ScaleTo(scale, 3, Ease.OutQuint);
        ghost.FadeTo(0, 2);
    }
}
