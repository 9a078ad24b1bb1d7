namespace Velto;

/// <summary>The player has a new name.</summary>
public class ChangeUserNameEvent;
