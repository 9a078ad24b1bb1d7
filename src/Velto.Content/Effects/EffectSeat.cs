namespace Velto.Content;

/// <summary>Where the game puts an effect's origin, and so what the effect is drawn around.</summary>
public enum EffectSeat { Feet, Body, OverHead, Weapon, Blow, Ground, Place, Screen }
