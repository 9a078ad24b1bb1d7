namespace Velto;

/// <summary>A rope with its price and effect. Who leads can use it here, once the guild has the level.</summary>
public class GuildWarpMaterialCell : GuildCellBase
{
    const long Minute = 60_000;
    readonly Vector2 _cellSize = new(1020, 266);

    [Scene]
    VeltoRawImage _thumb;

    [Scene]
    Label _nameText,
        _descriptionText,
        _effectMinuteText,
        _remainTimeText,
        _availableLevelText;

    [Scene(Optional = true)]
    Label? _goldText,
        _effectValueText;

    [Scene]
    SceneObject _goldContainer,
        _footerContainer;

    [Scene]
    Image _remainTimeContainer,
        _availableLevelContainer;

    SubButton? _functionButton;
    LabeledNumber? _requiredGold;

    public override void UpdateData(IGuildCellData? data)
    {
        if (data is not GuildWarpMaterialCellData material)
            return;
        Data = material;
        _thumb.UpdateImage(ABInfoResolver.GetGuildWarpMaterialInfo(material.WarpMaterialId), null);
        _nameText.Text = material.Name;
        _descriptionText.Text = material.Description;
        _goldText?.Text = $"{material.Gold:N0}";
        _effectValueText?.Text = $"{material.EffectValue:N0}";
        _effectMinuteText.Text = DateTimeStringUtils.GetRemainingTime(0, material.EffectMinute * Minute, RemaingingTimeParticle.SECOND);
        _requiredGold =
            _requiredGold.Live
            ?? CommonUIFactory.Instance.CreateSmallLabeledNumber(_goldContainer, I18nHelper.Get("REQUIRED"), LabelType.GOLD);
        _requiredGold.SetNumber(material.Gold);
        _availableLevelContainer.Object.Active = !material.IsAvailable;
        _availableLevelText.Text = I18nHelper.Get("GUILD_WARP_LEVEL", material.GuildLevel);
        _remainTimeContainer.Object.Active = material.IsActive;
        if (material.IsActive)
            _remainTimeText.Text = TimeLeft(material);
        SetupButton(material.IsAvailable, material.IsActive, material.IsValid);
    }

    public static string TimeLeft(GuildWarpMaterialCellData material) =>
        I18nHelper.Get("GUILD_WARP_TIME", DateTimeStringUtils.GetRemainingTime(material.EndUnixTime - DateUtils.Now()));

    void SetupButton(bool isAvailable, bool isActive, bool isValid)
    {
        Object.Size = _cellSize;
        SetTapAction(null);
        if (_functionButton == null)
        {
            _functionButton = CommonUIFactory.Instance.CreateSubButton(
                SubButton.ButtonType.ORANGE,
                _footerContainer,
                SubButton.ButtonWidth.WIDTH_312,
                I18nHelper.Get("GUILD_ACTIVATE")
            );
            _functionButton.OnClickHandler = Activate;
        }
        if (isAvailable && isValid && !isActive)
            _functionButton.EnableTap();
        else
            _functionButton.DisableTap();
        _functionButton.Object.Active = isValid && !isActive;
    }

    public override Vector2 GetCellSize(IGuildCellData? data) => _cellSize;

    void Activate()
    {
        if (_target is IGuildWarpMaterialCellDelegate target && Data is GuildWarpMaterialCellData material)
            target.OnActivate(material);
    }
}
