namespace Velto;

public sealed class NotificationGetRequestDto(int sequence) : UserDataRequestDto("notification.get", [], sequence);
