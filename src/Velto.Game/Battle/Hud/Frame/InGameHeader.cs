namespace Velto;

/// <summary>The strip at the top of a battle, with what lies on it.</summary>
public class InGameHeader : InGameViewModuleBase
{
    public const float HIDE_Y = 81;

    SceneObject _cachedTr => Object;

    public void Init()
    {
        _cachedTr.Offset = new(0, HIDE_Y);
        _cachedTr.Touchable = false;
    }

    public void Show() => Slide(0, InGameView.Data.Tempo.optionButtonShowInfo);

    public void Hide() => Slide(HIDE_Y, InGameView.Data.Tempo.optionButtonHideInfo);

    void Slide(float y, TweenInfo tempo)
    {
        _cachedTr.Touchable = y == 0; // its buttons reach further down than it does
        InGameTweenUtility.TweenAnchorPos(_cachedTr, new(0, y), tempo);
    }
}
