namespace Velto;

/// <summary>Picture and name fade in and settle.</summary>
public class EventTopHeaderFadeMotion : EventTopHeaderMotionBase
{
    const float BlockSeconds = 0.75f;

    protected override void Prepare()
    {
        _headerImage.Object.Scale = new(1.1f);
        _titleImage.Object.Scale = new(1.3f);
        TermMotion.duration = QuestMotion.duration = BlockSeconds;
    }

    public override async Routine ShowRoutine()
    {
        await Wait.Frame;
        _headerImage.Object.FadeTo(1, 1.25f, Ease.Linear);
        _headerImage.Object.ScaleTo(1, 1.25f).OnDone(Breathe);
        await Wait.Seconds(0.025f);
        _titleImage.Object.FadeTo(1, 1.5f, Ease.Linear);
        _titleImage.Object.ScaleTo(1, 1.5f);
        await Wait.Seconds(0.75f);
        TermMotion.Show();
        await Wait.Seconds(0.02f);
        QuestMotion.Show();
        await Wait.Seconds(1);
        Complete();
    }
}
