namespace Velto;

/// <summary>Takes the balloon away.</summary>
public class ADV3dHideBalloonCommand : ADV3dCommandBase
{
    protected override void _Execute() => Messages.HideBalloon();
}
