namespace Velto;

/// <summary>Shows the stage that was loaded for its step.</summary>
public class ADV3dChangeBgCommand : ADV3dCommandBase
{
    protected override void _Execute() => ADV3dBgManager.Instance.ChangeBg();
}
