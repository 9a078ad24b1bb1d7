namespace Velto;

[ApiRecord]
public sealed partial class DeckEditResponseDto
{
    public bool success;
}
