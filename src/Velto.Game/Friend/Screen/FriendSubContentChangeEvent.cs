namespace Velto;

/// <summary>The screen of friends turns to another page.</summary>
public class FriendSubContentChangeEvent;
