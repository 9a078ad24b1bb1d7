namespace Velto;

/// <summary>Stacks the cells that are switched on, from the top down.</summary>
public class LiquidLayout : Component
{
    public float _space,
        _startOffset;

    public void Execute()
    {
        var y = _startOffset;
        foreach (var cell in Object.AllBelow<LiquidLayoutCell>())
        {
            cell.Object.Offset = new(0, y);
            y -= cell.Height + _space;
        }
    }
}
