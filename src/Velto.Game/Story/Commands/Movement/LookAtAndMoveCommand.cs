namespace Velto.ADV3d;

/// <summary>Somebody turns and then goes.</summary>
public class LookAtAndMoveCommand : ManoeuvreCommandBase
{
    protected override void __Execute() => AddTween(Charas.LookAtAndMove(Data.charaId, Move, Rotation, null));
}
