namespace Velto;

/// <summary>Blinks slowly, evenly or hastily.</summary>
public class BlinkAttention : PulsingAttention
{
    UIMotionType _type;

    public UIMotionType UIMotionType
    {
        get => _type;
        set
        {
            _type = value;
            Play();
        }
    }

    protected override float AlphaAt(double time) =>
        (float)(
            (
                Math.Sin(
                    time
                        * 5
                        * _type switch
                        {
                            UIMotionType.WEAK => 0.5,
                            UIMotionType.STRONG => 8,
                            _ => 1,
                        }
                ) + 1
            ) * 0.5
        );
}
