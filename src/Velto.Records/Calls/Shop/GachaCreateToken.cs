namespace Velto;

[ApiRecord]
public sealed partial class GachaCreateTokenResponseDto
{
    public string token;
}
