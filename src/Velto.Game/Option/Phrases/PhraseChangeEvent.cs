namespace Velto;

/// <summary>The player has other phrases for the chat now.</summary>
public class PhraseChangeEvent
{
    public required List<IUserPhraseData> Phrases;
}
