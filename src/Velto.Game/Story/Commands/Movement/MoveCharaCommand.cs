/*
 * Chooses by duration1 first and switch 1 second, so without a duration both place and angle
 * apply, whatever the switch says.
 */
using static Velto.ADV3dDefine;

namespace Velto.ADV3d;

/// <summary>Somebody moves with switch 1, else turns. Without a duration he is put there and turned at once.</summary>
public class MoveCharaCommand : ADV3dTweenCommandBase
{
    protected override void __Execute()
    {
        if (Data.duration1 <= 0)
        {
            Charas.Move(Data.charaId, Data.Position1, 0, isRelative: false, Data.isLookAt, isEndIdle: true, null)?.Finish();
            Charas.Rotate(Data.charaId, Data.Angle1, 0, null);
        }
        else if (Data.flg1)
        {
            // These types take no time, so the zero must be set before the idle check and the move
            // read it: MOMENT with a duration1 of 2 moves in 0.
            if (Data.MoveType is MoveType.NONE or MoveType.MOMENT)
                Data.duration1 = 0;
            var isEndIdle = !Commands.IsNotMovedCharaEndIdleV1(Data.charaId, Data.duration1);
            AddTween(
                Charas._Move(Data.charaId, Data.Position1, Data.duration1, Data.MoveType, isRelative: false, Data.isLookAt, isEndIdle)
            );
        }
        else
            AddTween(Charas.Rotate(Data.charaId, Data.Angle1, Data.duration1, null));
    }
}
