namespace Velto;

/// <summary>One step of a mission that has several: lit once it is done.</summary>
public class TrophyIconState : Component
{
    static readonly Color DISABLE_COLOR = Color.Bytes(80, 80, 80),
        ENABLE_COLOR = Color.White;

    [Scene]
    Image _icon;

    public void UpdateState(bool isCleared) => _icon.Color = isCleared ? ENABLE_COLOR : DISABLE_COLOR;
}
