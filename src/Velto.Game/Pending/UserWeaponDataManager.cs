namespace Velto;

public partial class UserWeaponDataManager
{
    public bool CanEvolve(string consumptionSetId, Rarity rarity) => throw new NotImplementedException();
    public bool CanLiberation(string consumptionSetId) => throw new NotImplementedException();
}
