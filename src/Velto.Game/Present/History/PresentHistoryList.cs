namespace Velto;

/// <summary>Presents that were taken out.</summary>
public class PresentHistoryList : PresentList;
