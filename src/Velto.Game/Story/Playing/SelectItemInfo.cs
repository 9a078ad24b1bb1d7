namespace Velto;

/// <summary>How an answer comes or goes.</summary>
public class SelectItemInfo : BasicAnimInfo
{
    public float targetScale;
}
