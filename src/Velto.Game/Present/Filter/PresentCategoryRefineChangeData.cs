namespace Velto;

/// <summary>A kind of present was chosen for the list.</summary>
public class PresentCategoryRefineChangeData
{
    public PresentCategory presentCategory;
    public bool IsSelected;
}
