namespace Velto;

/// <summary>Picture and name fade in and settle.</summary>
public class EventTopHeaderFadeMotion : EventTopHeaderMotionBase
{
    protected override async Routine ShowRoutine()
    {
        (_headerImage.Scale, _titleImage.Scale) = (new(1.1f), new(1.3f));
        _termText.duration = _questButton.duration = 0.75f;
        _headerImage.FadeTo(1, 1.25f, Ease.Linear);
        _headerImage.ScaleTo(1, 1.25f).OnDone(Breathe);
        _titleImage.FadeTo(1, 1.5f, Ease.Linear);
        _titleImage.ScaleTo(1, 1.5f);
        await Wait.Seconds(0.75f);
    }
}
