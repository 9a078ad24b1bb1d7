namespace Velto;

/// <summary>What was exchanged, and how often.</summary>
public class ExchangeResultData
{
    public IUserExchangeData ExchangeData { get; set; } = null!;
    public int Count { get; set; }

    /// <summary>The player carried too much for all of its weapons.</summary>
    public bool IsPartlyAmongPresents { get; set; }

    /// <summary>One sentence, or two when he has to look for something.</summary>
    public string Description =>
        I18nHelper.Get("EXCHANGE_RESULT_DESCRIPTION", ExchangeData.Name)
        + (IsPartlyAmongPresents ? "\n" + I18nHelper.Get("EXCHANGE_AMONG_PRESENTS") : "");
}
