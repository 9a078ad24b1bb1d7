namespace Velto;

/// <summary>Shows somebody where he was placed.</summary>
public class ADV3dShowCharaCommand : ADV3dCommandBase
{
    protected override void _Execute() => Charas.ShowChara(Data.charaId);
}
