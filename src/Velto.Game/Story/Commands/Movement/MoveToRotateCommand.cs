namespace Velto.ADV3d;

/// <summary>Somebody goes to a place and turns there.</summary>
public class MoveToRotateCommand : ManoeuvreCommandBase
{
    protected override void __Execute() => AddTween(Charas.MoveToRotate(Data.charaId, Move, Rotation, null));
}
