namespace Velto;

/// <summary>What the loading screen shows; none: it is hidden.</summary>
public class LoadingDisplayData
{
    public bool WithTips { get; set; }
    public LoadingType LoadingType { get; set; }
    public TipsCategory TipsCategory { get; set; }
    public List<ITipsData>? Tips { get; set; }
    public bool IsGenericProgress { get; set; }
    public string? MessageText { get; set; }
}
