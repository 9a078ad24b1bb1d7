namespace Velto;

public partial class UserOptionPushNotificationDataManager;
