using static Velto.ADV3dDefine;

namespace Velto;

/// <summary>Somebody moves on a stage: by a way, or with switch 1 to a place.</summary>
public class ADV3dMoveCharaCommand : ADV3dTweenCommandBase
{
    protected override void __Execute()
    {
        var isRelative = !Data.flg1;
        if (Data.MoveType is MoveType.NONE or MoveType.MOMENT)
            Charas.Move(Data.charaId, Data.Position1, 0, isRelative, isLookAt: false, isEndIdle: true, null)?.Finish();
        else
            AddTween(Charas._Move(Data.charaId, Data.Position1, Data.duration1, Data.MoveType, isRelative, Data.isLookAt, isEndIdle: true));
    }
}
