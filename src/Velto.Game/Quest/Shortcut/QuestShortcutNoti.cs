namespace Velto;

/// <summary>Marks a badge of the shortcut.</summary>
public class QuestShortcutNoti : Component;
