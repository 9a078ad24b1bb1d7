namespace Velto;

/// <summary>Hears of the moments of a character's motion.</summary>
public interface ICharaAnimationReceiver
{
    void OnBeganAnimEvent();
    void OnHitAnimEvent();
    void OnDoneAnimEvent();
    void OnEndAnimEvent();
}
