using static Velto.GachaDrawPopupData;

namespace Velto;

/// <summary>What is drawn, what it costs and what is left of it afterwards. Who lacks stones is offered the shop instead.</summary>
public class GachaDrawPopupView : GachaDrawPopupViewBase
{
    [Scene]
    Label _descTxt,
        _cautionTxt;

    [Scene]
    SceneObject _labeldNumberAnchor,
        _diffNumberAnchor;

    GachaDrawPopupData Question => GachaDrawPopup!.DrawPopupData!;

    protected override void Bind()
    {
        base.Bind();
        if (string.IsNullOrEmpty(GachaDrawPopup!.PopupData?.Title))
            HideTitle();
        var data = Question;
        data.ReturnButtonType = ButtonType.CANCEL;
        (_descTxt.Text, _cautionTxt.Text, var label) = data.UseType switch
        {
            GachaUseType.GOLD => (I18nHelper.Get("END_GACHA_DRAW", data.DrawCount), "", LabelType.GOLD),
            GachaUseType.STONE => (
                I18nHelper.Get("STONE_GACHA_DRAW", data.DrawCount),
                I18nHelper.Get("STONE_GACHA_CAUTION"),
                LabelType.STONE
            ),
            GachaUseType.PAID_STONE => (
                I18nHelper.Get("PAID_STONE_GACHA_DRAW", data.DrawCount),
                I18nHelper.Get("PAID_STONE_GACHA_CAUTION"),
                LabelType.STONE
            ),
            GachaUseType.TICKET => (I18nHelper.Get("TICKET_GACHA_DRAW"), "", LabelType.TICKET),
            GachaUseType.ITEM => (I18nHelper.Get("SPECIAL_TICKET_GACHA_DRAW", data.SpecialTicketName), "", LabelType.AB),
            _ => (_descTxt.Text, "", LabelType.GOLD),
        };
        SetupFooterButton(data);
        ShowAmounts(data, label);
    }

    void ShowAmounts(GachaDrawPopupData data, LabelType label)
    {
        var factory = CommonUIFactory.Instance;
        var picture = label == LabelType.AB ? data.abInfo : null;
        factory.CreateLargeLabeledNumber(_labeldNumberAnchor, I18nHelper.Get("NEED"), label, picture).SetNumber(data.NeedValue);
        if (!IsShortageStone())
        {
            factory
                .CreateLargeDiffNumber(_diffNumberAnchor, I18nHelper.Get("CONSUME"), label, picture)
                .SetNumber(data.CurrentValue, data.CurrentValue - data.NeedValue);
            return;
        }
        var held = factory.CreateLargeLabeledNumber(_diffNumberAnchor, I18nHelper.Get("HAVE"), label, picture);
        held.SetNumber(data.CurrentValue);
        held.SetNumTextColor(new(1, 0, 0));
    }

    /// <summary>Of whatever the draw costs.</summary>
    public bool IsShortageStone() => Question.CurrentValue < Question.NeedValue;

    public void SetupFooterButton(GachaDrawPopupData data)
    {
        if (!IsShortageStone())
        {
            AddFooterChoice("CANCEL", "OK", () => Answer(ButtonType.CONFIRM));
            return;
        }
        // Only stones can be bought.
        var shortage = data.UseType switch
        {
            GachaUseType.STONE => "GACHA_STONE_SHORTAGE",
            GachaUseType.PAID_STONE => "GACHA_PAID_STONE_SHORTAGE",
            _ => null,
        };
        if (shortage is null)
        {
            AddFooterChoice("CANCEL", "OK", () => { })?.DisableTap();
            return;
        }
        _cautionTxt.Text = I18nHelper.Get(shortage);
        AddFooterChoice("CANCEL", "GACHA_BUY_STONE", () => Answer(ButtonType.SHOP));
    }

    void Answer(ButtonType answer)
    {
        Question.ReturnButtonType = answer;
        Close(canceled: false);
    }

    public void OnShop()
    {
        Question.ReturnButtonType = ButtonType.SHOP;
        ExecuteClosePopup();
    }
}
