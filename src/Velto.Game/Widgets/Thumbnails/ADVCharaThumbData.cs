namespace Velto;

/// <summary>A face that a story will show.</summary>
public class ADVCharaThumbData
{
    public string assetId = "",
        charaId = "";
}
