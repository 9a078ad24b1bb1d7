namespace Velto;

/// <summary>A period in which something is open.</summary>
public interface ITermData
{
    DateTime Start { get; }
    DateTime End { get; }
}
