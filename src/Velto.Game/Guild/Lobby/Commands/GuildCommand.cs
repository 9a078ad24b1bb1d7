namespace Velto;

/// <inheritdoc cref="IGuildCommand"/>
[Spare]
public class GuildCommand : IGuildCommand
{
    public bool IsExecuting { get; protected set; }
    public Action? OnComplete { get; set; }

    public virtual void Execute() => IsExecuting = true;

    public virtual void Complete()
    {
        IsExecuting = false;
        OnComplete?.Invoke();
    }

    // A step under way ends by itself later on; by then nobody waits for it.
    public virtual void Dispose()
    {
        IsExecuting = false;
        OnComplete = null;
    }
}

/// <summary>Ends only when it is given up.</summary>
[Spare]
public class GuildLoopCommand : GuildCommand;
