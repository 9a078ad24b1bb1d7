/*
 * Read-only view of a continue: its token and its user.
 */
namespace Velto;

/// <inheritdoc cref="ContinueCommandData"/>
public interface IContinueCommandData : ICommandData
{
    string ContinueToken { get; }
    string ExecuteUserId { get; }
}
