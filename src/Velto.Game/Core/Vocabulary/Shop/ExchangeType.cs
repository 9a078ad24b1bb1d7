namespace Velto;

/// <summary>Whether an entry is exchanged once or in amounts.</summary>
public enum ExchangeType
{
    SINGLE,
    MULTIPLE,
}
