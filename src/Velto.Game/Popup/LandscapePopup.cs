namespace Velto;

/// <summary>A popup across a wide picture.</summary>
public class LandscapePopup : LandscapePopupViewBase;
