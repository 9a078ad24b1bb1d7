namespace Velto;

[ApiRecord]
public sealed partial class UserGetOptionResponseDto
{
    public UserGetOptionPushNotificationResponseData push_notification;
}

[ApiRecord]
public sealed partial class UserGetOptionPushNotificationResponseData
{
    public bool stamina;
    public bool quest_key;
    public bool quest_guerrilla;
}
