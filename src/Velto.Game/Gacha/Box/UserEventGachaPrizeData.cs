namespace Velto;

/// <inheritdoc cref="IUserEventGachaPrizeData"/>
public class UserEventGachaPrizeData : EventGachaPrizeData, IUserEventGachaPrizeData
{
    public int Current { get; set; }

    public UserEventGachaPrizeData(IEventGachaPrizeData source)
        : base(source) { }

    public UserEventGachaPrizeData(IUserEventGachaPrizeData? source)
        : base(source)
    {
        if (source is null)
            return;
        Current = source.Current;
    }

    public int Remain
    {
        get
        {
            if (Current > Total)
                Log.Error($"引いた数がTotal数より多くなっています. PrizeId: {id}, Current: {Current}, Total: {Total}");
            return Total - Current;
        }
    }
}
