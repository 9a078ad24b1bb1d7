namespace Velto;

/// <summary>All that is needed to show a beast.</summary>
[Spare]
public class BeastCreateInfo
{
    public string assetId = "";
    public string skeletonType = "";

    public BeastCreateInfo() { }

    public BeastCreateInfo(string assetId, string skeletonType)
    {
        this.assetId = assetId;
        this.skeletonType = skeletonType;
    }
}
