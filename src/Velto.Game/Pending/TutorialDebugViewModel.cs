namespace Velto;

public partial class TutorialDebugViewModel(EventAggregator events) : ViewModel(events);
