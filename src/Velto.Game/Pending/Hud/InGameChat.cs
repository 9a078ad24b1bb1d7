namespace Velto;

// Stamps and phrases: not built yet, and the battle goes on without.
public class InGameChat : InGameViewModuleBase
{
    public void Init() { }

    public void Show() { }

    public void Hide() { }

    public void Open(bool isClosable) { }

    public void Close(bool force) { }

    public void RequestSendStamp(string stampId) { }
}
