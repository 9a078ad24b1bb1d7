namespace Velto;

/// <summary>The opacity of a whole tree.</summary>
public class CanvasGroupAlphaFacade(SceneObject group) : IAlphaFacade
{
    public float Alpha
    {
        get => group.Alpha;
        set => group.Alpha = value;
    }
}
