namespace Velto;

/// <summary>A notice was allowed or forbidden.</summary>
public class PushNotiChangeEvent
{
    public PushNotificationType Type;
    public bool IsCheck;
}
