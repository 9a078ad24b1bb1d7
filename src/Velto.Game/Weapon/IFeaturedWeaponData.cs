namespace Velto;

/// <summary>A weapon at full growth, as events and draws show it.</summary>
public interface IFeaturedWeaponData : IUserWeaponData;
