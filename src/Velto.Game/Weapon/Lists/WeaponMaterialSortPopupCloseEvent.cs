namespace Velto;

/// <summary>The player has confirmed an order for materials. Each screen heeds only its own <see cref="contentType"/>.</summary>
public class WeaponMaterialSortPopupCloseEvent
{
    public WeaponMaterialSortContentType contentType;
    public List<Attribute> attrList = [];
    public List<WeaponMaterialSkillRefineType> skillRefineList = [];
    public Sortkey sortKey;
    public SortType sortType;
}
