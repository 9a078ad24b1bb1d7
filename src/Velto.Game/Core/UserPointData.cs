namespace Velto;

/// <inheritdoc cref="IUserPointData"/>
public class UserPointData : IUserPointData
{
    public PointType Type { get; set; }
    public int Current { get; set; }
    public int Min { get; set; }
    public int Max { get; set; }
    public long LastDecreased { get; set; }
    public long LastRecovered { get; set; }

    public UserPointData() { }

    public UserPointData(IUserPointData? source)
    {
        if (source is null)
            return;
        Type = source.Type;
        Current = source.Current;
        Min = source.Min;
        Max = source.Max;
        LastDecreased = source.LastDecreased;
        LastRecovered = source.LastRecovered;
    }

    public override string ToString() =>
        $"[UserPointData: Type={Type}, Current={Current}, Min={Min}, Max={Max}, LastDecreased={LastDecreased}, "
        + $"LastRecovered={LastRecovered}]";
}
