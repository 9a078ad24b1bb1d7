namespace Velto;

/// <summary>Opens the missions at some place.</summary>
public class TrophyContentData : ISubContentChangeData
{
    public TrophyContentChangeEvent contentChange = null!;
}
