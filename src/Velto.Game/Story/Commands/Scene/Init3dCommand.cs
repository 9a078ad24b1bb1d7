namespace Velto.ADV3d;

/// <summary>Blacks the screen out for the commands that set the scene.</summary>
public class Init3dCommand : ADV3dCommandBase
{
    protected override void _Execute() => UI.Fade(Color.Black, 0, 0, null);
}
