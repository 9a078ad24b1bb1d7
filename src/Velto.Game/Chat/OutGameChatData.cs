namespace Velto;

/// <summary>The chat of the menus, which opens without anything of its own.</summary>
[Spare]
public class OutGameChatData;
