namespace Velto;

/// <summary>Shows the picture that was loaded for its step.</summary>
public class ADV3dChange2dBgCommand : ADV3dCommandBase
{
    protected override void _Execute() => ADV3d2dBgManager.Instance.ChangeBg();
}
