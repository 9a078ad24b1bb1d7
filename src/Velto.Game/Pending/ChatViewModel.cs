namespace Velto;

public partial class ChatViewModel(EventAggregator events) : ViewModel(events)
{
    public bool IsOpen
    {
        get => throw new NotImplementedException();
        set => throw new NotImplementedException();
    }
}
