namespace Velto;

/// <summary>A picture in space that always faces one point: things that have no model.</summary>
public class VeltoBillBoard : VeltoRawImage
{
    /// <summary>So far away that pictures side by side face the same way.</summary>
    static readonly Vector3 DEFAULT_FRONT_POS = new(0, 0, 100000);

    [Scene]
    SceneObject _holder;
    Vector3 _front = DEFAULT_FRONT_POS;

    public Vector3 Scale
    {
        get => _holder.Scale;
        set => _holder.Scale = value;
    }

    public void CustomizeFront(Vector3 vec) => _front = vec;

    public void SetFrontPos(Vector3 front) => _front = front;

    // The picture and its marks come from the layout of the base class, which knows no holder.
    protected override void OnWake()
    {
        base.OnWake();
        foreach (var part in Object.Children.Except([_holder]).ToArray())
            part.Parent = _holder;
    }

    protected override void OnLateFrame() => _holder.LookAt(_front);
}
