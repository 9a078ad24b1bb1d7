namespace Velto;

/// <summary>What the page with the decks asks of its owner.</summary>
public interface IDeckTopDelegate : IDeckCommonDelegate
{
    List<IUserDeckData>? GetDeckDataList();
    int GetCurrentDeckIndex();
    void SetCurrentDeckIndex(int deckIndex);

    /// <param name="index">A slot.</param>
    void ChangeLeader(int index);

    /// <summary>That deck is copied over the one that is shown.</summary>
    void CopyDeck(int deckIndex);
}
