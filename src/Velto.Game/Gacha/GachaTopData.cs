namespace Velto;

/// <summary>The draws on offer.</summary>
public class GachaTopData
{
    public List<GachaSetDisplayData> gachaSetDisplayDataList = [];
}
