namespace Velto.OutGame.QuestShortcut;

/// <summary>What the buttons of the shortcut have in common.</summary>
public static class QuestShortcutDefine
{
    /// <summary>Of what has not opened yet.</summary>
    public static readonly Color DISABLE_COLOR = Color.Bytes(53, 116, 131);
}
