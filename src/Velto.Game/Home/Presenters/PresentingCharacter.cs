namespace Velto;

/// <summary>Base of the ways in which a board is presented: who comes in how, and says what.</summary>
public abstract class PresentingCharacter : Component
{
    bool _messageSkipped;

    public abstract Routine Show();

    public virtual Routine ShowMessage() => Routine.Done;

    /// <summary>A tap that comes before anybody waits for it counts for the next wait.</summary>
    public void SkipMessage() => _messageSkipped = true;

    /// <param name="orUntil">Ends the wait without a tap.</param>
    /// <returns>Whether there was one.</returns>
    protected async Routine<bool> WaitForTap(Func<bool>? orUntil = null)
    {
        await Wait.Until(() => _messageSkipped || orUntil?.Invoke() == true);
        var wasTapped = _messageSkipped;
        _messageSkipped = false;
        return wasTapped;
    }
}
