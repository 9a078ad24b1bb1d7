/*
 * Carries one loading tip with settable values; built from a null source it keeps its empty
 * defaults.
 */
namespace Velto;

/// <inheritdoc cref="ITipsData"/>
public class TipsData : ITipsData
{
    public string TipsId { get; set; } = "";
    public TipsType Type { get; set; }
    public List<TipsCategory> Category { get; set; } = [];
    public string Title { get; set; } = "";
    public string Text { get; set; } = "";
    public string AssetId { get; set; } = "";
    public ICharacterData? CharacterData { get; set; }
    public IConditionSetData? ConditionSet { get; set; }

    public TipsData() { }

    public TipsData(ITipsData? source)
    {
        if (source is null)
            return;
        TipsId = source.TipsId;
        Type = source.Type;
        // Takes the list the source returns, not a copy of its entries.
        Category = source.Category;
        Title = source.Title;
        Text = source.Text;
        AssetId = source.AssetId;
        CharacterData = source.CharacterData;
    }

    /// <summary>
    /// Each category is followed by a comma and a space, the last too: HOME and OTHER give "HOME,
    /// OTHER, ". A null Category prints as nothing.
    /// </summary>
    public override string ToString() =>
        $"[TipsData: TipsId={TipsId}, Type={Type}, "
        + $"Category={string.Concat(Category?.Select(category => category + ", ") ?? [])}, Title={Title}, "
        + $"Text={Text}, AssetId={AssetId}, CharacterData={CharacterData}]";
}
