namespace Velto;

[ApiRecord]
public sealed partial class PhraseUpdateResponseDto
{
    public bool success;
}
