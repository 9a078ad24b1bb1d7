namespace Velto;

[ApiRecord]
public sealed partial class DeckSortResponseDto
{
    public bool success;
}
