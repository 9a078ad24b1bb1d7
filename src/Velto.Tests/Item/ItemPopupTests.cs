/*
 * Walks through selling and using an item from its details popup and checks stock, gold and
 * callbacks afterwards. Open publishes the event that shows the popup, the player taps through the
 * steps, and Held reads the stock anew, so each check sees what the services really booked.
 */
namespace Velto.Tests;

/// <summary>The steps that lead on from an item's details, against the real services.</summary>
public class ItemPopupTests() : VeteranTest("2027-03-10")
{
    const string SLIP = "item-claim-slip";

    static WorkManager Works => ServiceContainer.WorkManager;

    static int Held(string itemId) => Works.UserItemDataManager.GetData(itemId)!.Quantity;

    [Fact]
    public void OnlyWhatIsOwnedIsSoldOrUsedAndOnlyOnConfirmation()
    {
        GoHome();
        var gold = Works.ItemWork.GetCurrentGold();
        // Only the id is kept; First throws if the player has no such item.
        var drink = Works.UserItemDataManager.GetAllDataList().First(static item => item.EffectType == ItemEffectType.STAMINA_HALF).ItemId;
        var drinks = Held(drink);
        // Shared by both callbacks: the sale brings it to 1 and the use to 2, while the cancelled
        // attempt adds nothing.
        var changes = 0;

        Open(SLIP, ItemDetailPopupType.REWARD);
        Player.SeeNo("SELL");
        Player.Tap("CLOSE");
        Open(SLIP, ItemDetailPopupType.OWNED);
        Tap("SELL", "_plus", "OK");
        Player.Tap(new("OK", nameof(ItemSellCompletePopupView)));
        Assert.Equal((198, gold + 400), (Held(SLIP), Works.ItemWork.GetCurrentGold()));

        Open(drink, ItemDetailPopupType.OWNED);
        // CANCEL leads back to the details, where USE can be tapped again; only one drink is gone
        // in the end.
        Tap("USE", "CANCEL", "USE", "OK");
        Player.Tap(new("OK", nameof(ItemUseCompletePopupView)));
        Assert.Equal((drinks - 1, 2), (Held(drink), changes));

        // Whoever can hold no more hears so before he is asked.
        ((UserPointData)Works.UserPointDataManager.GetData(PointType.STAMINA)!).Current = VeltoCommonSetting.user.MAX_STAMINA;
        Open(drink, ItemDetailPopupType.OWNED);
        Tap("USE");
        Player.See("ALREADY_MAX_STAMINA_POPUP");
        void Open(string itemId, ItemDetailPopupType mode)
        {
            // The popup before must have closed, or its buttons could be taken for those of the
            // new one.
            Player.SeeNo(nameof(PopupButtonTemplate));
            Engine.Kernel.Events.Publish(
                new ItemPopupEvent
                {
                    itemData = Works.UserItemDataManager.GetData(itemId)!,
                    DetailPopupType = mode,
                    OnCompleteSell = () => changes++,
                    OnCompleteUse = () => changes++,
                }
            );
            Player.See(nameof(ItemDetailPopupView));
        }
    }
}
