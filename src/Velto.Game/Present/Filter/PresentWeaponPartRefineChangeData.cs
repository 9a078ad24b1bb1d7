namespace Velto;

/// <summary>A weapon position was taken into the list or out of it.</summary>
public class PresentWeaponPartRefineChangeData
{
    public WeaponPosition presentWeaponPositionType;
    public bool IsSelected;
}
