namespace Velto;

public partial class WeaponDataManager
{
    public IParameterData GetWeaponParameter(string weaponId, int level, int evolution, List<int>? skillTree) => throw new NotImplementedException();
}
