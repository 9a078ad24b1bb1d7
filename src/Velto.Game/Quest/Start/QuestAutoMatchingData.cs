namespace Velto;

/// <summary>Who may join the player's battles, as chosen last.</summary>
public class QuestAutoMatchingData
{
    public AutoMatchingType autoMatchingType;
}
