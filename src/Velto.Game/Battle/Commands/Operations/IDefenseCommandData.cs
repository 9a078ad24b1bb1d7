namespace Velto;

/// <inheritdoc cref="DefenseCommandData"/>
public interface IDefenseCommandData : ICommandData
{
    string ExecuteCharacterId { get; }
    int RandomSeed { get; }
    int State { get; }
}
