/*
 * Gives a start command read-only access to the starting user.
 */
namespace Velto;

/// <inheritdoc cref="ActiveStartEventData"/>
public interface IActiveStartEventData : ICommandData
{
    string ActiveStartUserId { get; }
}
