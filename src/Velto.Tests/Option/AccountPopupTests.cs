/*
 * Types a password and its repetition into the popup and reads from the OK button whether the pair
 * is accepted.
 */
using Velto.Workshop;

namespace Velto.Tests;

public class AccountPopupTests : EngineTest
{
    /// <summary>
    /// Eight plain letters and digits pass. Seven characters, a hyphen, an umlaut or a repetition
    /// that differs in its last character each keep the button disabled.
    /// </summary>
    [Theory]
    [InlineData("abcd1234", "abcd1234", true)]
    [InlineData("abcd123", "abcd123", false)]
    [InlineData("abcd-1234", "abcd-1234", false)]
    [InlineData("äbcd1234", "äbcd1234", false)]
    [InlineData("abcd1234", "abcd1235", false)]
    public void APasswordForTheAccountIsStrictlyChecked(string password, string again, bool isGood)
    {
        var popup = ScreenStage.Open<OptionPassCodeGeneratePopupViewModel>(static popup =>
        {
            popup.PopupData = new GenericPopupData();
            popup.UserId = "me";
        });
        popup.Player.Type(password, "_inputPassWord");
        popup.Player.Type(again, "_confirmPassWord");
        Assert.Equal(isGood, popup.Player.Sight.Find("_okButtonContainer")!.AllBelow<Button>().Single().Interactable);
    }
}
