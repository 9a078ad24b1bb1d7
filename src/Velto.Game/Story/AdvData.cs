/*
 * Holds a story's id, book number, title, data and category as settable values, on its own or
 * filled from another IAdvData.
 */
namespace Velto;

/// <inheritdoc cref="IAdvData"/>
[Spare]
public class AdvData : IAdvData
{
    public string AdvId { get; set; } = "";
    public int BookNumber { get; set; }
    public string Title { get; set; } = "";
    public string Data { get; set; } = "";
    public AdvCategory Category { get; set; }

    public AdvData() { }

    /// <summary>
    /// A null source is allowed and leaves the defaults.
    /// </summary>
    public AdvData(IAdvData? source)
    {
        if (source is null)
            return;
        AdvId = source.AdvId;
        BookNumber = source.BookNumber;
        Title = source.Title;
        Data = source.Data;
        Category = source.Category;
    }
}
