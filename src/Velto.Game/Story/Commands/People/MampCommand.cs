namespace Velto.ADV3d;

/// <summary>Shows a mark over somebody's head; with switch 1 it is heard.</summary>
public class MampCommand : ADV3dMampCommand
{
    protected override Vector3 Offset => Data.Position1;
    protected override bool IsHeard => Data.flg1;
}
