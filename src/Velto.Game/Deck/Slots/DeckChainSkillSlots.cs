namespace Velto;

/// <summary>The links of a character's chain, in their order.</summary>
public class DeckChainSkillSlots : DeckSkillSlots;
