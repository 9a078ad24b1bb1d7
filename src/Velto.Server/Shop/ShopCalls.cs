namespace Velto.Server;

/// <summary>The shop. Its store is simulated: nothing costs money here, so it sells only to clients on this machine.</summary>
static class ShopCalls
{
    const int MostWaiting = 20;

    [Endpoint("shop.check")]
    static ShopCheckResponseDto Check(Call call, int priceJpy) => new() { available = true };

    [Endpoint("shop.androidRegister")]
    static ShopAndroidRegisterResponseDto Register(Call call, string productId, string shopItemId)
    {
        if (!call.IsLocal)
            throw new Refusal("shop.out_of_term", "the simulated store is closed to other machines");
        OnSale(call, productId, shopItemId);
        var waiting = call.Player.Notes.Purchases;
        if (waiting.Count >= MostWaiting)
            waiting.Remove(waiting.Keys.First());
        var transaction = Call.NewId();
        waiting[transaction] = shopItemId;
        return new() { tid = transaction };
    }

    [Endpoint("shop.purchase")]
    static ShopPurchaseResponseDto Purchase(
        Call call,
        string productId,
        string? receipt,
        string? shopItemId,
        string? transaction,
        string? purchaseData,
        string? signature
    )
    {
        if (transaction == null || !call.Player.Notes.Purchases.Remove(transaction, out var announced))
            throw new Refusal("tovik.purchase.duplicate_receipt", "this purchase has been delivered");
        var item = OnSale(call, productId, announced);
        var product = call.Data.Get<ProductRow>(productId);
        call.Player.AddStones(product.paid, paid: true);
        call.Player.AddStones(product.earned + item.bonus, paid: false);
        if (item.shop_item_type == "happy_box")
            HappyBoxCalls.Begin(call, item.happy_box_id);
        return new()
        {
            success = true,
            paid_amount = product.paid,
            earned_amount = product.earned + item.bonus,
        };
    }

    static ShopItemMasterResponseData OnSale(Call call, string productId, string? shopItemId)
    {
        var item = call.Data.Get<ShopItemMasterResponseData>(shopItemId);
        if (item.product_id != productId)
            throw new Refusal("this is not what that costs");
        if (item.term != null && !Conditions.Open(call, item.term.start, item.term.end))
            throw new Refusal("shop.out_of_term", "this is no longer sold");
        return item;
    }

    [Endpoint("shop.recoverStamina")]
    static ShopRecoverStaminaResponseDto RecoverStamina(Call call)
    {
        var stamina = call.Player.Point("stamina");
        if (stamina.current >= call.Setting.user.max_stamina)
            throw new Refusal("stamina.already_max", "nobody can hold more breath");
        call.Player.PayStones(call.Setting.user.stamina_recovery_stone_cost);
        call.Player.AddPoints(call, "stamina", stamina.max);
        return new() { success = true };
    }

    [Endpoint("user.setBirthday")]
    static UserSetBirthdayResponseDto SetBirthday(Call call, string? birthday)
    {
        if (birthday is null or { Length: > 10 } || !birthday.All(c => char.IsAsciiDigit(c) || c is '-' or '/'))
            throw new Refusal("this is no date");
        call.Player.Base.birthday = birthday;
        return new() { success = true };
    }
}
