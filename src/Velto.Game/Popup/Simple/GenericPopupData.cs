namespace Velto;

/// <summary>For popups that build their frame themselves.</summary>
public class GenericPopupData : PopupData;
