namespace Velto;

/// <summary>Why a list of rewards is shown: what an offer would bring, or what it has brought.</summary>
public enum ExchangeRewardListType
{
    DETAIL,
    EXCHANGE_RESULT,
}
