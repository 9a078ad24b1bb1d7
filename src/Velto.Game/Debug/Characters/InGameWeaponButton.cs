namespace Velto.Tools;

/// <summary>Hands a weapon to whoever is shown next, or lets a companion join at once.</summary>
public class InGameWeaponButton : InGameCheckButton
{
    public WeaponMasterResponseData Data { get; private set; } = null!;

    public void Setup(InGameSimpleCharaCheck target, WeaponMasterResponseData data)
    {
        Data = data;
        Write($"{data.name}\n{data.asset_id}\n{data.weapon_id}");
        OnClickHandler = () => target.LoadWeapon(data);
    }
}
