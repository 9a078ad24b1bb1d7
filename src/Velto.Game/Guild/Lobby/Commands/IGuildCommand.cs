namespace Velto;

/// <summary>A step of a scene in the lobby. It tells when it is done.</summary>
[Spare]
public interface IGuildCommand
{
    bool IsExecuting { get; }
    Action? OnComplete { get; set; }
    void Execute();
    void Complete();

    /// <summary>Gives it up: nobody hears that it is done.</summary>
    void Dispose();
}
