namespace Velto;

/// <summary>One of the player's ready chat phrases.</summary>
public interface IUserPhraseData
{
    string PhraseId { get; }
    string Text { get; }
}
