namespace Velto;

[ApiRecord]
public sealed partial class BattleContinueResponseDto
{
    public string continue_token;
}
