/*
 * Turns somebody over duration1 to the angle that ResolveAngle makes of Angle1 and isRelative.
 */
namespace Velto;

/// <summary>Somebody turns.</summary>
public class ADV3dRotateCharaCommand : ADV3dTweenCommandBase
{
    protected override void __Execute() =>
        AddTween(Charas.Rotate(Data.charaId, Charas.ResolveAngle(Data.charaId, Data.Angle1, Data.isRelative), Data.duration1, null));
}
