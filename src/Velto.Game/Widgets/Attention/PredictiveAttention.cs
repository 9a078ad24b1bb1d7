namespace Velto;

/// <summary>Shows faintly and quickly pulsing what would be gained.</summary>
public class PredictiveAttention : PulsingAttention
{
    protected override float AlphaAt(double time) => (float)(0.4 * (1 + Math.Sin(10 * time)) / 2);
}
