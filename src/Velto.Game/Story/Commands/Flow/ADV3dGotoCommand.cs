namespace Velto;

/// <summary>Names the step that comes next.</summary>
public class ADV3dGotoCommand : ADV3dCommandBase
{
    protected override void _Execute() => Commands.SetNextStep(Data.gotoLabel);
}
