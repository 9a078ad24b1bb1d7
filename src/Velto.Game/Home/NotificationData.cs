namespace Velto;

/// <inheritdoc cref="INotificationData"/>
public class NotificationData : INotificationData
{
    public int Friend { get; set; }
    public int Notice { get; set; }
    public int Present { get; set; }
    public int Mission { get; set; }

    public NotificationData() { }

    public NotificationData(INotificationData? source)
    {
        if (source is null)
            return;
        Friend = source.Friend;
        Notice = source.Notice;
        Present = source.Present;
        Mission = source.Mission;
    }

    public override string ToString() => $"[NotificationData: friend={Friend}, notice={Notice}, present={Present}, mission={Mission}]";
}
