namespace Velto;

/// <summary>How often something was done today. With the game's next day it begins anew, also on a page that has stood open since.</summary>
public readonly struct CountOfDay(int count)
{
    readonly DateTime _day = Today;

    static DateTime Today => DateUtils.ToServerDateTime(DateUtils.Now());

    public int Now => count != 0 && _day == Today ? count : 0;
}
