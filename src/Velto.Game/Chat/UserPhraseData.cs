namespace Velto;

/// <inheritdoc cref="IUserPhraseData"/>
public class UserPhraseData : IUserPhraseData
{
    public string PhraseId { get; set; } = "";
    public string Text { get; set; } = "";
}
