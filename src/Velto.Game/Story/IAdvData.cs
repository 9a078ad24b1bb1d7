namespace Velto;

/// <summary>A story of the book of stories.</summary>
[Spare]
public interface IAdvData
{
    string AdvId { get; }
    int BookNumber { get; }
    string Title { get; }
    string Data { get; }
    AdvCategory Category { get; }
}
