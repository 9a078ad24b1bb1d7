using static Velto.ADV3dDefine;

namespace Velto;

/// <summary>Somebody moves before a picture: by a way, or with switch 1 to a place. Its first number, unless negative, is the depth.</summary>
public class ADV3dMoveChara2dCommand : ADV3dTweenCommandBase
{
    protected override void __Execute()
    {
        if (!Charas.TryGetCharaPosition(Data.charaId, out var position))
            Log.Error($"キャラ'{Data.charaId}'がしゅとくできなかったため、ポジションはInvalidです");
        var goal = Data.flg1 ? Data.Position1 : position + Data.Position1;
        if (Data.floatValue1 >= 0)
            goal.Z = Data.floatValue1;
        var expected = ADV3dUtil.ResolveMoveDuration(Commands.Mode, position, Data.duration1, goal, Data.MoveType);
        var isEndIdle = !Commands.IsNotMovedCharaEndIdle(Data.charaId, expected);
        var duration = Data.MoveType == MoveType.MOMENT ? 0 : Data.duration1;
        var move = Charas._Move(Data.charaId, goal, duration, Data.MoveType, isRelative: false, Data.isLookAt, isEndIdle);
        if (Data.MoveType is not (MoveType.NONE or MoveType.MOMENT))
            AddTween(move);
    }
}
