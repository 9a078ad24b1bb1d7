namespace Velto.ADV3d;

/// <summary>A move and a turn, one after the other. The first number is the time of the move, the second that of the turn.</summary>
public abstract class ManoeuvreCommandBase : ADV3dTweenCommandBase
{
    protected MoveInfo Move =>
        new()
        {
            type = Data.MoveType,
            duration = Data.MoveType is ADV3dDefine.MoveType.NONE or ADV3dDefine.MoveType.MOMENT ? 0 : Data.floatValue1,
            goalPos = Data.Position1,
            isLookAt = Data.isLookAt,
        };

    protected RotateInfo Rotation => new() { angle = Data.Angle1, duration = Data.floatValue2 };
}
