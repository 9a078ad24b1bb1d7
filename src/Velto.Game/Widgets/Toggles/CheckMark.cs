namespace Velto;

/// <summary>The small hexagon that is ticked or empty.</summary>
public class CheckMark : ToggleButton
{
    protected override void _DisableTap() => RestoreButton(0);
}
