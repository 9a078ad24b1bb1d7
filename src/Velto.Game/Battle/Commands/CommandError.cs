namespace Velto;

/// <inheritdoc cref="ICommandError"/>
public class CommandError : ICommandError
{
    public string Error { get; set; } = "";

    public override string ToString() => $"[CommandError: Error={Error}]";
}
