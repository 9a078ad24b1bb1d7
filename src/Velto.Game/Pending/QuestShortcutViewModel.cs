namespace Velto;

public partial class QuestShortcutViewModel(EventAggregator events) : ViewModel(events)
{
    public bool IsShow => throw new NotImplementedException();
    public void ExecuteContentBack() => throw new NotImplementedException();
}
