namespace Velto;

/// <summary>Builds the fighters of a labyrinth, each with a companion that follows him and not his user.</summary>
public class LabyrinthCharaCreateHelper : CharaCreateHelper
{
    public override Routine CreateBio(InGameCharaCreateInfo info, InGameCharacter charaCtrl) =>
        CreateBio(info, charaCtrl, Object, charaCtrl.Object);
}
