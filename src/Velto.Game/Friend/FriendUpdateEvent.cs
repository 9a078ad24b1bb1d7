namespace Velto;

/// <summary>Something has changed between the player and another one.</summary>
public class FriendUpdateEvent;
