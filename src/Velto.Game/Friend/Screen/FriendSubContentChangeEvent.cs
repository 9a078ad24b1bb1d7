namespace Velto;

/// <summary>The screen of friends turns to another page.</summary>
[Spare]
public class FriendSubContentChangeEvent;
