namespace Velto;

public sealed class OptionUpdateRequestDto(OptionUpdatePushNotificationDto push_notification, int sequence)
    : UserDataRequestDto("option.update", [push_notification], sequence);

[ApiRecord]
public sealed partial class OptionUpdatePushNotificationDto
{
    public bool stamina;
    public bool quest_key;
    public bool quest_guerrilla;
}
