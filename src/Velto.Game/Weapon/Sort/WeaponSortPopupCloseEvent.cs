namespace Velto;

/// <summary>The player has confirmed an order. Each screen heeds only its own <see cref="contentType"/>.</summary>
public class WeaponSortPopupCloseEvent
{
    public WeaponSortContentType contentType;
    public List<Attribute> attrList = [];
    public Sortkey sortKey;
    public SortType sortType;
}
