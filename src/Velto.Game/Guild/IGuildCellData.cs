namespace Velto;

/// <summary>Something that a cell of a guild list shows.</summary>
public interface IGuildCellData;
