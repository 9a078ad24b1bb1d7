namespace Velto;

/// <summary>The usual offers, or those of one event.</summary>
public enum ExchangeContentType
{
    MAIN,
    EVENT,
}
