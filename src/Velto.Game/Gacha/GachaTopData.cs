namespace Velto;

/// <summary>The draws on offer.</summary>
[Spare]
public class GachaTopData
{
    public List<GachaSetDisplayData> gachaSetDisplayDataList = [];
}
