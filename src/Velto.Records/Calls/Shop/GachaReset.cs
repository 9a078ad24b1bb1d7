namespace Velto;

[ApiRecord]
public sealed partial class GachaResetResponseDto
{
    public bool success;
}
