namespace Velto;

/// <summary>What the player calls his decks.</summary>
public static class DeckNames
{
    public static string Of(int deckIndex) => $"{I18nHelper.Get("PARTY")} {deckIndex + 1}";
}
