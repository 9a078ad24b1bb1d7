namespace Velto;

/// <summary>Something has changed between the player and another one, or in what others read about him.</summary>
public class FriendUpdateEvent;
