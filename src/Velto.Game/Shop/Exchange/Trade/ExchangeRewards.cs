namespace Velto.OutGame.Exchange;

/// <summary>How all cells show what an offer brings.</summary>
static class ExchangeRewards
{
    public static void ShowIn(RewardThumbContainer container, IUserExchangeData exchange, RewardThumbSize size, Action? onTap)
    {
        if (exchange.RewardList is not { Count: > 0 } rewards)
            return;
        if (rewards.Count > 1)
        {
            container.ShowSet(exchange.ExchangeSetAssetId, size, onTap);
            return;
        }
        Action<IReward>? tapped = onTap is null ? null : _ => onTap();
        container.UpdateData(rewards[0], size, ItemThumbData.ThumbType.WITH_USEQUANTITY, tapped, tapped, null);
    }
}
