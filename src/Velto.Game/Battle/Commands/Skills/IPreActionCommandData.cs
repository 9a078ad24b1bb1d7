/*
 * Gives read access to a wind-up order, its state as a number.
 */
namespace Velto;

/// <inheritdoc cref="PreActionCommandData"/>
public interface IPreActionCommandData : ICommandData
{
    int ExecuteActionState { get; }
    string ExecuteCharacterId { get; }
}
