namespace Velto;

/// <summary>A character's charge skills.</summary>
public class DeckChargeSkillSlots : DeckSkillSlots;
