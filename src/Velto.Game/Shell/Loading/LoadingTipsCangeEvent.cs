namespace Velto;

/// <summary>Gives the loading screen tips of another kind.</summary>
public class LoadingTipsCangeEvent(TipsCategory tipsCategory)
{
    public TipsCategory tipsCategory = tipsCategory;
}
