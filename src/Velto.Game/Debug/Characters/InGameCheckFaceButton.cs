using static Velto.CharacterDefine;

namespace Velto.Tools;

/// <summary>Puts on one face.</summary>
public class InGameCheckFaceButton : InGameCheckButton
{
    HumanoidCharaFaceController? _advFace;

    public void Setup(string name, InGameCharacter chara, SceneObject advChara) =>
        OnClickHandler = () =>
        {
            var face = EnumUtils.Parse(name, ignoreCase: true, Face.NORMAL);
            _advFace = _advFace.Live ?? advChara.AllBelow<HumanoidCharaFaceController>().FirstOrDefault();
            _advFace?.ChangeFace(face);
            if (chara.IsCharacterInit)
                chara.ChangeFace(face);
        };
}
