/*
 * Gives an SP command read-only access to amount, character and seed.
 */
namespace Velto;

/// <inheritdoc cref="SpRegenerationCommandData"/>
public interface ISpRegenerationCommandData : ICommandData
{
    int AddSp { get; }
    string ExecuteCharacterId { get; }
    int RandomSeed { get; }
}
