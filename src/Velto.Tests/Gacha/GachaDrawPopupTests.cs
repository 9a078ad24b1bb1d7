using Velto.Workshop;
using static Velto.GachaDrawPopupData;

namespace Velto.Tests;

public class GachaDrawPopupTests : EngineTest
{
    /// <summary>Only stones can be bought, and what is short is never drawn with.</summary>
    [Theory]
    [InlineData(GachaUseType.STONE, 50, 50, "OK", ButtonType.CONFIRM)]
    [InlineData(GachaUseType.STONE, 50, 49, "GACHA_BUY_STONE", ButtonType.SHOP)]
    [InlineData(GachaUseType.PAID_STONE, 50, 0, "GACHA_BUY_STONE", ButtonType.SHOP)]
    [InlineData(GachaUseType.GOLD, 8000, 7999, "OK", ButtonType.CANCEL)]
    [InlineData(GachaUseType.ITEM, 1, 0, "OK", ButtonType.CANCEL)]
    public void TheAnswerFollowsWhatThePlayerHolds(GachaUseType useType, int need, int held, string button, ButtonType answer)
    {
        var popup = ScreenStage.Open<GachaDrawPopupViewModel>(model =>
        {
            model.DrawPopupData = new()
            {
                UseType = useType,
                NeedValue = need,
                CurrentValue = held,
            };
            model.PopupData = new GenericPopupData();
        });
        popup.Run(0.5f);
        popup.Player.PressAt(Sight.MiddleOf(popup.Player.Sight.Find(button, null, 1)!));
        popup.Run(0.1f);
        Assert.Equal((answer, answer == ButtonType.CANCEL), (popup.ViewModel.DrawPopupData!.ReturnButtonType, popup.ViewModel.IsCanceled));
    }
}
