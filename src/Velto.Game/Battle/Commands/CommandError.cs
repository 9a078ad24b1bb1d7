namespace Velto;

/// <summary>Why a command had no effect.</summary>
public interface ICommandError
{
    string Error { get; }
}

/// <inheritdoc cref="ICommandError"/>
public class CommandError : ICommandError
{
    public string Error { get; set; } = "";

    public override string ToString() => $"[CommandError: Error={Error}]";
}
