namespace Velto;

/// <inheritdoc cref="IUserPhraseData"/>
public class UserPhraseData : IUserPhraseData
{
    public const int MAX_LENGTH = 20;

    public string PhraseId { get; set; } = "";
    public string Text { get; set; } = "";
}
