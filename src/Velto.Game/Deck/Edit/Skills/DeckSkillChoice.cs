namespace Velto;

/// <summary>A skill that was picked from the list, and the place of the set that was chosen for it.</summary>
public record DeckSkillChoice(IUserDeckActiveSkillSetData Skill, int Place);
