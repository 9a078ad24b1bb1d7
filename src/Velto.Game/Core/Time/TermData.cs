namespace Velto;

/// <inheritdoc cref="ITermData"/>
public class TermData : ITermData
{
    public DateTime Start { get; set; }
    public DateTime End { get; set; }

    public TermData() { }

    public TermData(DateTime start, DateTime end)
    {
        Start = start;
        End = end;
    }

    /// <summary>The copy has no time zone of its own, so it counts as this machine's time.</summary>
    public TermData(ITermData? source)
    {
        if (source is null)
            return;
        Start = new DateTime(source.Start.Ticks);
        End = new DateTime(source.End.Ticks);
    }

    public override string ToString() =>
        $"[TermData: Start={DateTimeStringUtils.GetDateTimeString(Start)}, End={DateTimeStringUtils.GetDateTimeString(End)}]";
}
