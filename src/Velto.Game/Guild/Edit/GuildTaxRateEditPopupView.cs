namespace Velto;

/// <summary>A counter between the least and the most that a guild may take.</summary>
public class GuildTaxRateEditPopupView : GuildTaxRateEditPopupViewBase
{
    [Scene]
    Counter _taxCounter;

    int _taxRate;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        SetupTitle(I18nHelper.Get("GUILD_TAX_CHANGE"));
        SetupButton(PopupFooterButtonType.CONFIRM_OK);
        Setup();
        return base.CreatePopup(data);
    }

    void Setup()
    {
        var rules = VeltoCommonSetting.guild;
        _taxRate = GuildTaxRateEditPopup!.TaxRate;
        _taxCounter.Setup(_taxRate, rules.MAXIMUM_TAX_RATE, OnCounterChanged, rules.MINIMUM_TAX_RATE);
    }

    void OnCounterChanged(int value) => _taxRate = value;

    // Before the opener hears that it was closed.
    public override Routine Hide()
    {
        GuildTaxRateEditPopup?.TaxRate = _taxRate;
        return base.Hide();
    }
}
