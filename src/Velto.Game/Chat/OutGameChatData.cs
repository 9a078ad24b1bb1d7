namespace Velto;

/// <summary>The chat of the menus, which opens without anything of its own.</summary>
public class OutGameChatData;
