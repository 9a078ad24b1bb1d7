namespace Velto;

/// <summary>Base of those who choose how a board is presented today, and pass its wishes on. Nobody enters or speaks twice.</summary>
public abstract class PresentingHost : Component
{
    bool _isShow,
        _isShowMessage;

    protected abstract PresentingCharacter View { get; }

    /// <summary>Ends when all are there.</summary>
    public async Routine Show()
    {
        if (_isShow)
            return;
        _isShow = true;
        await View.Show();
    }

    /// <summary>Ends when no more taps are needed.</summary>
    public async Routine ShowMessage()
    {
        if (_isShowMessage)
            return;
        _isShowMessage = true;
        await View.ShowMessage();
    }

    public void SkipMessage() => View.SkipMessage();
}
