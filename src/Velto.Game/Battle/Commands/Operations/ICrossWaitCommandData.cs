namespace Velto;

/// <inheritdoc cref="CrossWaitCommandData"/>
public interface ICrossWaitCommandData : ICommandData
{
    string ExecuteCharacterId { get; }
    bool IsCancel { get; }
    bool IsChild { get; }
    int RandomSeed { get; }
}
