namespace Velto;

/// <summary>Base of the ways in which a board is presented: who comes in how, and says what.</summary>
public abstract class PresentingCharacter : Component
{
    bool _messageSkipped;

    /// <summary>Ends when all are there.</summary>
    public abstract Routine Show();

    /// <summary>Ends when no more taps are needed.</summary>
    public virtual Routine ShowMessage() => Routine.Done;

    public void SkipMessage() => _messageSkipped = true;

    /// <param name="orUntil">Ends the wait without a tap.</param>
    /// <returns>Whether there was one.</returns>
    protected async Routine<bool> WaitForTap(Func<bool>? orUntil = null)
    {
        _messageSkipped = false;
        await Wait.Until(() => _messageSkipped || orUntil?.Invoke() == true);
        return _messageSkipped;
    }
}
