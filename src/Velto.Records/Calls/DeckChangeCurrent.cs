namespace Velto;

[ApiRecord]
public sealed partial class DeckChangeCurrentResponseDto
{
    public bool success;
}
