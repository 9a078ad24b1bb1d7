using static Velto.CharacterDefine;

namespace Velto.Tools;

/// <summary>A button for every motion and every face.</summary>
public class InGameCheckCharaAnimation : Component
{
    [Scene]
    ScrollArea _scrollRect;

    [Scene]
    Template<InGameCheckAnimButton> _btnAnimTemplate;

    [Scene]
    Template<InGameCheckADVAnimButton> _btnAdvAnimTemplate;

    [Scene]
    Template<InGameCheckFaceButton> _btnFaceTemplate;

    [Scene]
    SceneObject _animContainer,
        _advContainer,
        _faceContainer;

    [Scene]
    VeltoButtonBase _weaponMotionsButton,
        _commonMotionsButton;

    InGameCharacter _chara = null!;
    SceneObject _advChara = null!;

    internal void Connect(InGameCharacter chara, SceneObject advChara)
    {
        _chara = chara;
        _advChara = advChara;
    }

    protected override void OnWake()
    {
        _weaponMotionsButton.OnClickHandler = () => IsADVAnimation(false);
        _commonMotionsButton.OnClickHandler = () => IsADVAnimation(true);
        _scrollRect.Turn(_animContainer);
    }

    protected override void OnFirstFrame()
    {
        foreach (var type in Enum.GetValues<WeaponAnimType>())
            MotionButton(_animContainer, $"{type}").Setup(type, _chara);
        foreach (var type in Enum.GetValues<CommonAnimType>())
            MotionButton(_advContainer, $"{type}").Setup(type, _chara);
        foreach (var name in Enum.GetNames<Face>())
        {
            var button = _btnFaceTemplate.Create(_faceContainer);
            button.Write(name);
            button.Setup(name, _chara, _advChara);
        }
    }

    InGameCheckAnimButton MotionButton(SceneObject parent, string name)
    {
        var button = _btnAnimTemplate.Create(parent);
        button.Write(name);
        return button;
    }

    /// <param name="value">True for the motions that everybody has, false for those with a weapon.</param>
    public void IsADVAnimation(bool value)
    {
        _advContainer.Active = value;
        _animContainer.Active = !value;
        var shown = value ? _advContainer : _animContainer;
        shown.Get<Column>()!.Arrange(); // its buttons may have come while it was hidden
        _scrollRect.Turn(shown);
    }

    public void ChangeMode(bool isChara)
    {
        _animContainer.Active = true;
        _advContainer.Active = false;
        _faceContainer.Active = isChara;
        IsADVAnimation(false);
    }
}
