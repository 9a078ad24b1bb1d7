/*
 * Read-only view of a hunt continue, as its command sees it.
 */
namespace Velto;

/// <inheritdoc cref="HuntContinueCommandData"/>
public interface IHuntContinueCommandData : ICommandData
{
    string ExecuteUserId { get; }
}
