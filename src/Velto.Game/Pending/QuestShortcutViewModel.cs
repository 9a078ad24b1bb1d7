namespace Velto;

// Until the quest shortcut is built, this panel over the content holds only the event screen.
[Family(Loader = "QuestShortcut", Order = 1)]
public partial class QuestShortcutViewModel : ViewModel
{
    [Bound]
    public partial bool IsShow { get; set; }

    [Command]
    public partial void ExecuteContentBack();
}
