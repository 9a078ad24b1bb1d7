namespace Velto;

public sealed class PhraseUpdateRequestDto(PhraseUpdatePhrasesDto[] phrases, int sequence)
    : UserDataRequestDto("phrase.update", [phrases], sequence);

[ApiRecord]
public sealed partial class PhraseUpdatePhrasesDto
{
    public string phrase_id;
    public string text;
}
