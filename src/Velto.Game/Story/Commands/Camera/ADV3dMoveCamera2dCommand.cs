namespace Velto;

/// <summary>Pans a flat story. Afterwards everybody may turn to the camera, with switch 1 on their feet.</summary>
public class ADV3dMoveCamera2dCommand : ADV3dTweenCommandBase
{
    protected override void __Execute() =>
        AddTween(Cameras.MoveCamera2d(Data.floatValue1, Data.duration1, Data.isLookAt ? TurnAll : null, Data.Ease));

    void TurnAll()
    {
        foreach (var charaId in Charas.GetAllCharaId())
            AddTween(Charas.LootAtCamera(charaId, Data.flg1));
    }
}
