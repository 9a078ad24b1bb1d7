namespace Velto;

/// <summary>Between which seconds a piece of music repeats.</summary>
public class AudioProperty : DataAsset
{
    public float start;
    public float end;
}
