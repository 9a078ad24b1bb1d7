namespace Velto;

/// <summary>Which presents are listed.</summary>
public class PresentRefineCategoryButton : SortToggleButton
{
    public PresentCategory SortKey { get; set; }
}
