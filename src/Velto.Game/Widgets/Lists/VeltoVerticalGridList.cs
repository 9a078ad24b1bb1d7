namespace Velto;

/// <summary>Cells of one size, as many in a row as fit.</summary>
public class VeltoVerticalGridList : VeltoVerticalListBase
{
    /// <param name="rowContentHeight">From the top of the content to the lower edge of the row.</param>
    public sealed record VeltoGridRowData(int rowIndex, int rowStartCellIndex, int rowEndCellIndex, float rowContentHeight);

    public VeltoVerticalGridList() => Columns = 0;

    /// <summary>The row of each cell.</summary>
    public Dictionary<int, int> GetCellIndexToRowMap() => Enumerable.Range(0, Count).ToDictionary(static cell => cell, RowOf);

    /// <summary>None while the list is empty.</summary>
    public VeltoGridRowData? FindRowDataOfRowAtY(float y)
    {
        if (Count == 0)
            return null;
        var row = RowAt(y);
        var (first, last) = CellsOf(row);
        return new(row, first, last, CalculateContentHeightToIndex(last));
    }
}
