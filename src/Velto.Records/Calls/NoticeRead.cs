namespace Velto;

[ApiRecord]
public sealed partial class NoticeReadResponseDto
{
    public bool success;
}
