namespace Velto;

/// <summary>Why a command had no effect.</summary>
public interface ICommandError
{
    string Error { get; }
}
