namespace Velto;

/// <summary>Hears of taps on the rows of a guild list.</summary>
public interface IGuildCellDelegate
{
    void OnTap(IGuildCellData data);
}
