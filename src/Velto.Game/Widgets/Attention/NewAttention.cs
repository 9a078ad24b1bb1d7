namespace Velto;

/// <summary>Marks something new: steadily visible, with a dip in between.</summary>
public class NewAttention : PulsingAttention
{
    protected override float AlphaAt(double time) => (float)(1 + Math.Sin(5 * time));
}
