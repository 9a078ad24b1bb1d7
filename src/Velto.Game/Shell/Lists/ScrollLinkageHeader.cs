namespace Velto;

/// <summary>A strip that is pushed up with a list until it rests under the header.</summary>
[Spare]
public class ScrollLinkageHeader : Component
{
    public float OFFSET_Y = -223;
    SceneObject? _LinkageTarget;

    public float PosY
    {
        get => Object.Offset.Y;
        set => Object.Offset = Object.Offset with { Y = value };
    }

    /// <summary>The content that it follows; without one it glides back to its place.</summary>
    public SceneObject? LinkageTarget
    {
        set
        {
            _LinkageTarget = value;
            if (value == null)
                Object.MoveYTo(OFFSET_Y, 0.3f, Ease.OutQuart);
        }
    }

    public void RemoveLinkTarget(SceneObject tr)
    {
        if (_LinkageTarget == tr)
            LinkageTarget = null;
    }

    protected override void OnLateFrame()
    {
        if (_LinkageTarget.Live is { } target)
            PosY = Math.Clamp(target.Position.Y + OFFSET_Y, OFFSET_Y, -OutGameConfig.HEADER_HEIGHT);
    }
}
