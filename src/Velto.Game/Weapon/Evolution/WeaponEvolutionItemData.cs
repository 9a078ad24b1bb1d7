namespace Velto;

/// <summary>An item, and how many of it an evolution uses up.</summary>
[Spare]
public class WeaponEvolutionItemData
{
    public IUserItemData? Data;
    public int UseQuantity;
}
