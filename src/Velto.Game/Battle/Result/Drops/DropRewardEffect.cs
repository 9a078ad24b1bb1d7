namespace Velto;

/// <summary>Leads the trail of a drop from the enemy, with a leap, down to the counters.</summary>
public class DropRewardEffect : Component
{
    const float DURATION = 1.2f;
    static readonly Vector3 Footer = new(0, -940, 0);

    public void Execute()
    {
        var start = Object.Position;
        var peak = start + new Vector3(GameRandom.Range(-400f, 400f), GameRandom.Range(120f, 300f), 0);
        var leap = Vector3.Distance(start, peak);
        var fall = Vector3.Distance(peak, Footer);
        Tween.Stop(Object);
        new Sequence().For(Object).Then(Tween.Value(0, leap + fall, DURATION, MoveAlong, Ease.InCubic));

        void MoveAlong(float way) =>
            Object.Position = way <= leap ? Vector3.Lerp(start, peak, way / leap) : Vector3.Lerp(peak, Footer, (way - leap) / fall);
    }
}
