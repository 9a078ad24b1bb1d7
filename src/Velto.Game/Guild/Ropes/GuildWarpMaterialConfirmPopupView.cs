namespace Velto;

/// <summary>The rope, and what the guild has before and after it.</summary>
public class GuildWarpMaterialConfirmPopupView : GuildWarpMaterialConfirmPopupViewBase, IGuildCellDelegate, IGuildWarpMaterialCellDelegate
{
    [Scene]
    GuildWarpMaterialCell _cell;

    [Scene]
    SceneObject _goldDiffContainer;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        SetupTitle(I18nHelper.Get("GUILD_ACTIVATE_CONFIRM"));
        if (GuildWarpMaterialConfirmPopup!.GuildWarpMaterial is { } material)
            Setup(material);
        SetupButton(PopupFooterButtonType.CONFIRM_OK);
        return base.CreatePopup(data);
    }

    void Setup(GuildWarpMaterialCellData material)
    {
        _cell.Setup(this);
        // Without its button: the one below decides.
        _cell.UpdateData(new GuildWarpMaterialCellData(material) { IsAvailable = true });
        _cell.SetTapAction(null);
        var gold = GameState.Works.UserGuildDataManager.GetUserGuildGold();
        CommonUIFactory
            .Instance.CreateLargeDiffNumber(_goldDiffContainer, I18nHelper.Get("GUILD_GOLD"), LabelType.GOLD, null)
            .SetNumber(gold, gold - material.Gold);
    }

    public void OnTap(IGuildCellData data) { }

    public void OnActivate(GuildWarpMaterialCellData data) { }
}
