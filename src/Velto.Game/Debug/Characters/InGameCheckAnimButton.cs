namespace Velto.Tools;

/// <summary>Plays one motion.</summary>
public class InGameCheckAnimButton : InGameCheckButton
{
    public void Setup(WeaponAnimType type, InGameCharacter chara) => PlayOnClick(type, chara);

    public void Setup(CommonAnimType type, InGameCharacter chara) => PlayOnClick(type, chara);

    void PlayOnClick(Enum type, InGameCharacter chara) =>
        OnClickHandler = () =>
        {
            if (chara.IsRunning)
                chara.PlayAnimation(type, 0);
        };
}
