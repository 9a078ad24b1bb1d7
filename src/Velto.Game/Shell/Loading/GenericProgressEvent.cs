namespace Velto;

/// <summary>How far the work behind the loading screen has come, 0 to 1.</summary>
public class GenericProgressEvent
{
    public float ratio;
}
