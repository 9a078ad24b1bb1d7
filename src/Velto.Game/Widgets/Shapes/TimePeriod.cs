namespace Velto;

public enum TimePeriod
{
    MOONING,
    DAYTIME,
    EARLY_EVENING,
    NIGHT,
}
