namespace Velto;

/// <summary>The weapons of a character across the whole width of the screen.</summary>
public class DeckEditWeaponSlots : DeckWeaponSlots;
