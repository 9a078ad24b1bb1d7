namespace Velto.Tools;

/// <summary>Plays a named state of somebody from a story.</summary>
public class InGameCheckADVAnimButton : InGameCheckButton
{
    Animator? _anim;

    public void Setup(string name, SceneObject chara) =>
        OnClickHandler = () =>
        {
            _anim = _anim.Live ?? chara.AllBelow<Animator>().FirstOrDefault();
            _anim?.Play(name);
        };
}
