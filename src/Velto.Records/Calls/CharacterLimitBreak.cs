namespace Velto;

[ApiRecord]
public sealed partial class CharacterLimitBreakResponseDto
{
    public bool success;
}
