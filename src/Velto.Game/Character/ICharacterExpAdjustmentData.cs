namespace Velto;

/// <summary>More experience for some characters for a while.</summary>
public interface ICharacterExpAdjustmentData
{
    string CharacterExpAdjustmentId { get; }
    List<string> CharacterIds { get; }
    int Adjustment { get; }
    ITermData? Term { get; }
}
