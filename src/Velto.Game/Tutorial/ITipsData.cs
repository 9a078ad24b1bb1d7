/*
 * Gives read-only access to one loading tip; CharacterData and ConditionSet may be null, so
 * readers must check both.
 */
namespace Velto;

/// <summary>A tip on the loading screen.</summary>
public interface ITipsData
{
    string TipsId { get; }
    TipsType Type { get; }
    List<TipsCategory> Category { get; }
    string Title { get; }
    string Text { get; }
    string AssetId { get; }
    ICharacterData? CharacterData { get; }
    IConditionSetData? ConditionSet { get; }
}
