namespace Velto;

/// <summary>Counts on the badges of the home screen.</summary>
public interface INotificationData
{
    int Friend { get; }
    int Notice { get; }
    int Present { get; }
    int Mission { get; }
}
