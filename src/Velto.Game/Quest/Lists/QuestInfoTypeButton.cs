namespace Velto;

/// <summary>Turns the rows of a quest list over, to what they drop and back.</summary>
public class QuestInfoTypeButton : VeltoButtonBase;
