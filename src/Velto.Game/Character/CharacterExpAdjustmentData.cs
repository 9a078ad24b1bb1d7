namespace Velto;

/// <inheritdoc cref="ICharacterExpAdjustmentData"/>
public class CharacterExpAdjustmentData : ICharacterExpAdjustmentData
{
    public string CharacterExpAdjustmentId { get; set; } = "";
    public List<string> CharacterIds { get; set; } = [];
    public int Adjustment { get; set; }
    public ITermData? Term { get; set; }

    public CharacterExpAdjustmentData() { }

    public CharacterExpAdjustmentData(ICharacterExpAdjustmentData? source)
    {
        if (source is null)
            return;
        CharacterExpAdjustmentId = source.CharacterExpAdjustmentId;
        CharacterIds = source.CharacterIds;
        Adjustment = source.Adjustment;
        Term = new TermData(source.Term);
    }
}
