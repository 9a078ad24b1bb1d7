namespace Velto;

/// <summary>The word that rises from a KP gauge after a blow that came just in time.</summary>
static class QuickMark
{
    const float START_Y = -2.4f,
        DURATION = 1;
    static readonly Vector2 GOAL = new(0, 59);

    public static void Rise(Graphic mark)
    {
        Tween.Finish(mark);
        Tween.Stop(mark.Object);
        mark.Object.Offset = mark.Object.Offset with { Y = START_Y };
        mark.Color = Color.White;
        mark.Enabled = true;
        mark.FadeTo(0, DURATION, Ease.Linear);
        mark.Object.MoveTo(GOAL, DURATION, Ease.InSine).OnDone(() => mark.Enabled = false);
    }
}
