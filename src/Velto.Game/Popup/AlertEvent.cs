namespace Velto;

/// <summary>Asks <see cref="AlertView"/> for a message.</summary>
public sealed record AlertEvent(PopupViewModel Popup);
