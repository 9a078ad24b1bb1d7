namespace Velto;

[ApiRecord]
public sealed partial class NotificationGetResponseDto
{
    public int friend;
    public int notice;
    public int present;
    public int mission;
}
