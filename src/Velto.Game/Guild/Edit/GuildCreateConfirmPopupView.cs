namespace Velto;

/// <summary>The guild as others will see it, its price, and what the founder has left afterwards.</summary>
public class GuildCreateConfirmPopupView : GuildCreateConfirmPopupViewBase
{
    [Scene]
    Label _costText,
        _rejoinText;

    [Scene]
    SceneObject _cellContainer,
        _diffNumberContainer;

    [Scene]
    Template<GuildSearchCell> _cellTemplate;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        SetupTitle(I18nHelper.Get("GUILD_CREATE"));
        Setup(GuildCreateConfirmPopup!.Guild);
        return base.CreatePopup(data);
    }

    void Setup(IGuildData? guild)
    {
        var rules = VeltoCommonSetting.guild;
        var gold = GameState.Works.UserPointDataManager.GetCurrentGold();
        _costText.Text = I18nHelper.Get("{0}ソルカを消費してギルドを結成します", rules.CREATE_COST_GOLD);
        var rejoin = I18nHelper.Get("結成後の{0}時間は他のギルドに入会できません", DateUtils.ToHours(rules.REJOIN_INTERVAL_TIME));
        var name = I18nHelper.Get("GUILD_EDIT_NAME_CAUTION", DateTimeStringUtils.GetRemainingTime(rules.NAME_INTERVAL_TIME));
        _rejoinText.Text = $"{rejoin}\n{name}";
        var cell = _cellTemplate.Create(_cellContainer);
        cell.Setup(null);
        cell.UpdateData(guild, GuildSearchCellData.CellType.NONE);
        CommonUIFactory
            .Instance.CreateLargeDiffNumber(_diffNumberContainer, I18nHelper.Get("OWN"), LabelType.GOLD, null)
            .SetNumber(gold, gold - rules.CREATE_COST_GOLD);
        SetupButton(PopupFooterButtonType.CONFIRM_OK);
        if (rules.CREATE_COST_GOLD > gold)
            GetButton("OK").Live?.DisableTap();
    }
}
