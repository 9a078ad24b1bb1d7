namespace Velto.Tests;

public class MiniPopupTests : EngineTest
{
    readonly UserItemData _item = new()
    {
        Name = "Grease",
        AssetId = "",
        Type = ItemType.ENHANCE,
        Exp = 100,
        Quantity = 12,
    };
    readonly AddParamWeaponData _weapon = new()
    {
        Level = 3,
        MaxLevel = 80,
        TotalExp = 750,
        MaxTotalExp = 1000,
    };
    readonly ItemSelectMiniPopup _popup;

    public MiniPopupTests()
    {
        Engine.Root.AddChild<I18nHelper>();
        _popup = Engine.SceneRoot.AddChild<ItemSelectMiniPopup>();
    }

    [Theory, InlineData("OK", 3), InlineData("CANCEL", 0)]
    public void NoMoreItemsAreChosenThanTheWeaponCanTakeAndCancelGivesThemBack(string button, int used)
    {
        var player = new ScriptedPlayer(Engine);
        var told = -1;
        _popup.Show(_item, _weapon, item => told = item.UseQuantity);
        for (var i = 0; i < 4; i++)
            player.Tap("_plus");
        player.Tap(button);
        Pointer.Tap(_popup.Object.Find("_minus")!); // while it shrinks
        Engine.TurnSeconds(0.5f);
        Assert.Equal((used, used, true), (told, _item.UseQuantity, _popup.IsDestroyed));
    }
}
