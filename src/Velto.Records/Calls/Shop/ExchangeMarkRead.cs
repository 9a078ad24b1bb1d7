namespace Velto;

[ApiRecord]
public sealed partial class ExchangeMarkReadResponseDto
{
    public bool success;
}
