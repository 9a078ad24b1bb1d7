namespace Velto;

/// <summary>Shelf of the exchange shop.</summary>
public enum ExchangeCategory
{
    NORMAL,
    EVENT,
}
