namespace Velto;

/// <summary>Sounds that are played together.</summary>
public class CoreSEDataGroup
{
    public List<CoreSEData> seDataList = [];
}
