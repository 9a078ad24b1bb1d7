namespace Velto;

/// <summary>Base of the square thumbnails: a picture with a button, shown in any size.</summary>
public abstract class VeltoThumbnailBase : VeltoRawImage
{
    [Scene(Optional = true)]
    protected VeltoButtonBase? _button;
    bool _raycastTarget;

    public VeltoButtonBase? Button => _button.Live;

    public bool ButtonEnable
    {
        get => Button?.Button.Enabled ?? false;
        set
        {
            if (Button is { } button)
                button.Button.Interactable = button.Button.Enabled = value;
        }
    }

    public virtual void SetSize(Vector3 v)
    {
        Object.Scale = v;
        // The button lies inside and is scaled with the thumbnail; its own press starts from its own size.
        if (Button is { } button && ReferenceEquals(button.Object, Object))
            button.OriginalScale = v;
    }

    /// <summary>Whether any part of it takes touches.</summary>
    public bool RayCastTarget
    {
        get => _raycastTarget;
        set
        {
            _raycastTarget = value;
            foreach (var graphic in Object.AllBelow<Graphic>())
                graphic.Hittable = value;
        }
    }
}
