namespace Velto;

/// <summary>A player who was found. The screen of friends opens his card instead.</summary>
public class FriendSearchPopupView : FriendSearchPopupViewBase;
