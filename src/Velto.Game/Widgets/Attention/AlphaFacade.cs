namespace Velto;

/// <summary>Reads and sets the opacity of a graphic, or of everything below an object without one.</summary>
public class AlphaFacade : IAlphaFacade
{
    readonly IAlphaFacade _target;

    public AlphaFacade(Graphic graphic) => _target = new GraphicAlphaFacade(graphic);

    public AlphaFacade(SceneObject target) =>
        _target = target.Get<Graphic>() is { } graphic ? new GraphicAlphaFacade(graphic) : new CanvasGroupAlphaFacade(target);

    public float Alpha
    {
        get => _target.Alpha;
        set => _target.Alpha = value;
    }
}
