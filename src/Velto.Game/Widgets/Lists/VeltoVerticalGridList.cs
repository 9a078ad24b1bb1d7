namespace Velto;

/// <summary>Cells of one size, as many in a row as fit.</summary>
public class VeltoVerticalGridList : VeltoVerticalListBase
{
    public VeltoVerticalGridList() => Columns = 0;
}
