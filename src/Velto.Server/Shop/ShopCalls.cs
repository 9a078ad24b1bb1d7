/*
 * Sells stones and boxes in two steps, and guards them with a spending limit by age. Register
 * checks the offer and notes the shop item under a new transaction id in Notes.Purchases; Purchase
 * takes that note out again, delivers, and adds the price to Notes.Spent. Check reads Spent
 * against the limit, both for the client and for Register. Stamina for stones and the birthday
 * that sets the age are handled here too.
 */
namespace Velto.Server;

/// <summary>The shop. Its store is simulated: nothing costs money here, so it sells only to clients on this machine.</summary>
static class ShopCalls
{
    /// <summary>
    /// Bounds the registrations that were never followed by a purchase. One that is pushed out can
    /// no longer be delivered, as Purchase refuses an unknown transaction.
    /// </summary>
    const int MostWaiting = 20;

    /// <summary>
    /// A most or warn_from of 0 switches that bound off. Reaching the limit exactly is allowed:
    /// with 4500 spent and a most of 5000, a price of 500 passes and 501 does not. The sum is a
    /// long so that a huge price cannot wrap below the limit.
    /// </summary>
    [Endpoint("shop.check")]
    static ShopCheckResponseDto Check(Call call, int priceJpy)
    {
        var limit = LimitOf(call);
        var sum = (long)call.Player.Notes.Spent + Math.Max(0, priceJpy);
        return new() { available = limit.most == 0 || sum <= limit.most, monthly_alert = limit.warn_from > 0 && sum > limit.warn_from };
    }

    // Whoever has told no birthday is treated as a child.
    static SpendingLimitRow LimitOf(Call call)
    {
        var age = AgeOf(call.Player.Base.birthday, call.Now + call.Data.Offset);
        // The first match wins, so the rows must rise by below_age with the 0 row, which fits
        // everybody, at the end. With rows 16, 20 and 0, an age of 17 gets the second.
        return call.Data.All<SpendingLimitRow>().First(row => row.below_age == 0 || age < row.below_age);
    }

    /// <param name="birthday">Year and month, with or without a sign between them.</param>
    /// <param name="now">By the player's own clock.</param>
    static int AgeOf(string? birthday, long now)
    {
        var digits = string.Concat((birthday ?? "").Where(char.IsAsciiDigit));
        // Too few digits give age 0 and so the strictest reading. The month needs both its digits:
        // "2010-5" has only five and ends here.
        if (digits.Length < 6)
            return 0;
        var today = DateTimeOffset.FromUnixTimeMilliseconds(now);
        // Counts whole months, so the age rises with the start of the birth month. For 2010-05,
        // April 2024 gives 167 months and age 13, May gives 168 and 14.
        return (today.Year * 12 + today.Month - int.Parse(digits[..4]) * 12 - int.Parse(digits[4..6])) / 12;
    }

    [Endpoint("shop.androidRegister")]
    static ShopAndroidRegisterResponseDto Register(Call call, string productId, string shopItemId)
    {
        if (!call.IsLocal)
            throw new Refusal("shop.out_of_term", "the simulated store is closed to other machines");
        var item = ItemOf(call, productId, shopItemId);
        if (item.term != null && !Conditions.Open(call, item.term.start, item.term.end))
            throw new Refusal("shop.out_of_term", "this is no longer sold");
        // The price comes from the product's row, not from the client. Nothing is added to Spent
        // until the purchase.
        if (!Check(call, call.Data.Get<ProductRow>(productId).price).available)
            throw new Refusal("this is more than he may spend in a month");
        if (item.shop_item_type == "happy_box" && HappyBoxCalls.IsFilling(call, item.happy_box_id))
            throw new Refusal("happy_box.start.already_purchased", "this box is still being filled");
        var waiting = call.Player.Notes.Purchases;
        if (waiting.Count >= MostWaiting)
            waiting.Remove(waiting.Keys.First());
        var transaction = Call.NewId();
        waiting[transaction] = shopItemId;
        return new() { tid = transaction };
    }

    /// <summary>What was registered is delivered, come what may: it is paid.</summary>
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
        // Removing the note makes each transaction good for one delivery, so a repeated request is
        // refused. What is delivered is the item noted at registration, not the shopItemId sent
        // now.
        if (transaction == null || !call.Player.Notes.Purchases.Remove(transaction, out var announced))
            throw new Refusal("tovik.purchase.duplicate_receipt", "this purchase has been delivered");
        var item = ItemOf(call, productId, announced);
        var product = call.Data.Get<ProductRow>(productId);
        call.Player.Notes.Spent += product.price;
        call.Player.AddStones(product.paid, paid: true);
        call.Player.AddStones(product.earned + item.bonus, paid: false);
        // Begin must run before Open: it puts in a new record with no day taken, and Open refuses
        // a box that has no record.
        if (item.shop_item_type == "happy_box")
        {
            // The first day's present comes with it.
            HappyBoxCalls.Begin(call, item.happy_box_id);
            HappyBoxCalls.Open(call, item.happy_box_id);
        }
        return new()
        {
            success = true,
            paid_amount = product.paid,
            earned_amount = product.earned + item.bonus,
        };
    }

    /// <summary>
    /// Ties the item to the product that is paid for; otherwise a cheap product could be named
    /// together with a dear item.
    /// </summary>
    static ShopItemMasterResponseData ItemOf(Call call, string productId, string? shopItemId)
    {
        var item = call.Data.Get<ShopItemMasterResponseData>(shopItemId);
        return item.product_id == productId ? item : throw new Refusal("this is not what that costs");
    }

    [Endpoint("shop.recoverStamina")]
    static ShopRecoverStaminaResponseDto RecoverStamina(Call call)
    {
        var stamina = call.Player.Point("stamina");
        // Checked before the stones are paid, so that a full player loses none.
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
        // The text itself is compared, so the same month written with another sign is refused as
        // well. An empty birthday passes while none is told, and leaves the choice open.
        if (call.Player.Base.birthday is { Length: > 0 } told && told != birthday)
            throw new Refusal("nobody is born twice");
        call.Player.Base.birthday = birthday;
        return new() { success = true };
    }
}
