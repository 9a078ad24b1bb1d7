namespace Velto.Workshop;

/// <summary>One thing that battles must come to, whoever changes their rules or rows. Ways are found by type: a new one is one class.</summary>
interface IWay
{
    /// <summary>What ./velto battle --ways is asked for.</summary>
    string Name { get; }

    IEnumerable<Measured> Measure(int seed);
}

/// <param name="Limit">What it must come to; none for what only helps to understand the others.</param>
readonly record struct Measured(string What, string Found, string? Limit = null, bool Holds = true)
{
    public override string ToString() => $"{(Limit == null ? "  " : Holds ? "ok" : "NO")} {What, -40} {Found, -34} {Limit}";
}
