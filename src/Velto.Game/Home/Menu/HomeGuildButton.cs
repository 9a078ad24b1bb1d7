namespace Velto;

/// <summary>Leads to the player's guild.</summary>
public class HomeGuildButton : VeltoButtonBase;
