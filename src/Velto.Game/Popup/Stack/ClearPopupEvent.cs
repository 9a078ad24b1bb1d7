namespace Velto;

/// <summary>Removes all popups at once, without telling their openers.</summary>
public class ClearPopupEvent;
