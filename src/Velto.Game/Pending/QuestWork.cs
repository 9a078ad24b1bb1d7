namespace Velto;

public partial class QuestWork : BaseWork
{
    // Nobody reads it before the shortcut exists.
    public void SaveShortcutActive(bool isActive) { }
}
