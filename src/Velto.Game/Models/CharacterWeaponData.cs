namespace Velto;

/// <summary>What a character holds in its hands.</summary>
public class CharacterWeaponData(SceneObject weaponR, SceneObject? weaponL)
{
    public bool IsGlove { get; } = HumanoidCharaWeapons.IsGloveWeapon(weaponR);
    public SceneObject WeaponRight { get; } = weaponR;
    public SceneObject? WeaponLeft { get; } = weaponL;

    IEnumerable<SceneObject> Both => new[] { WeaponRight, WeaponLeft }.OfType<SceneObject>().Where(static weapon => !weapon.IsDestroyed);

    public void Reset()
    {
        foreach (var weapon in Both)
            weapon.Scale = Vector3.One;
    }

    public void SetActive(bool isActive)
    {
        foreach (var weapon in Both)
            weapon.Active = isActive;
    }

    /// <summary>With everything else that hangs on the same hand.</summary>
    public void DestroyWeapon()
    {
        foreach (var weapon in Both)
            weapon.Parent?.DestroyChildren();
    }
}
