namespace Velto;

/// <summary>The opacity of a single graphic.</summary>
public class GraphicAlphaFacade(Graphic graphic) : IAlphaFacade
{
    public float Alpha
    {
        get => graphic.Alpha;
        set => graphic.Alpha = value;
    }
}
