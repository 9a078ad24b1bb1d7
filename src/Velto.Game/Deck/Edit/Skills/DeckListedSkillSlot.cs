namespace Velto;

/// <summary>A skill as small as a cell of a list.</summary>
public class DeckListedSkillSlot : DeckSkillSlot;
