namespace Velto;

/// <summary>The whole screen as one button without a look.</summary>
public class GachaAnimationTappebleView : VeltoButtonBase
{
    public void Setup()
    {
        SetSeType(SeType.NONE);
        EnableTap();
    }

    public override void EnableTap()
    {
        base.EnableTap();
        TapArea?.Hittable = true;
    }

    public override void DisableTap()
    {
        base.DisableTap();
        TapArea?.Hittable = false;
    }
}
