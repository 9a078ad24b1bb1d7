namespace Velto;

/// <summary>Sent once each time the menus have been loaded.</summary>
public class OutGameEnterEvent;
