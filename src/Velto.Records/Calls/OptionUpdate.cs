namespace Velto;

[ApiRecord]
public sealed partial class OptionUpdateResponseDto
{
    public bool success;
}
