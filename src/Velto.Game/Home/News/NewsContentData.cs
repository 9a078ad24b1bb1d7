namespace Velto;

/// <summary>Which news the news popup opens.</summary>
public class NewsContentData
{
    public string? NewsId;
    public NewsTabType Type;
    public string? Url;
}
