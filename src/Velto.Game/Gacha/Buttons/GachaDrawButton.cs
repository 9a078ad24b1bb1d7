namespace Velto;

/// <summary>Draws at one tap: how many, what is sure to be among them, and the price.</summary>
public class GachaDrawButton : Component
{
    // Reddish: in the full red of warnings, its words could not be read.
    static readonly Color SHORT = Color.Mix(Color.White, VeltoConfig.CAUTION_RED_TEXT_COLOR, 0.45f);

    [Scene]
    protected Label _drawTxt,
        _countTxt,
        _needTxt,
        _featureTxt,
        _consumeTypeTxt,
        _beforeDiscountText;

    [Scene]
    protected SceneObject _featureTxtHolder,
        _firstBalloon,
        _effect,
        _words,
        _price;

    [Scene]
    protected GachaNegationLine _negationLine;

    [Scene]
    protected VeltoRawImage _specialTicketImage;

    [Scene]
    protected Image _plate,
        _currencyImage;

    public GachaUseType useType;
    public bool isPlural;
    VeltoButtonBase? _button;

    /// <summary>What comes and goes with the button; itself where nothing lies about it.</summary>
    public SceneObject LayoutElement
    {
        get => field.Live ?? Object;
        set;
    } = null!;

    public GachaDisplayData? Data { get; protected set; }

    public VeltoButtonBase Button => _button.Live ?? (_button = Object.GetOrAdd<VeltoButtonBase>());

    protected override void OnWake()
    {
        _negationLine.Strike(_beforeDiscountText);
        SetKind(useType, isPlural);
    }

    public void SetKind(GachaUseType type, bool plural)
    {
        useType = type;
        isPlural = plural;
        var plate = useType switch
        {
            GachaUseType.GOLD => isPlural ? "btn_orange" : "btn_yellow",
            GachaUseType.PAID_STONE => "btn_red",
            GachaUseType.TICKET or GachaUseType.ITEM => "btn_green",
            _ => isPlural ? "btn_orange" : "btn_blue",
        };
        _plate.Sprite = Sprite.Named(plate);
        DressWords(TextStyle.Named(plate));
        _currencyImage.Sprite = Sprite.Named(
            useType switch
            {
                GachaUseType.GOLD => "gold",
                GachaUseType.TICKET => "gacha_ticket",
                _ => "stone",
            }
        );
        _currencyImage.Enabled = useType != GachaUseType.ITEM;
        _specialTicketImage.Object.Active = useType == GachaUseType.ITEM;
    }

    /// <summary>Words on a plate have its colour as their outline.</summary>
    protected virtual void DressWords(TextStyle plate)
    {
        _drawTxt.Style = plate with { Size = _drawTxt.Style.Size };
        _countTxt.Style = plate with { Size = _countTxt.Style.Size };
    }

    public virtual void UpdateData(GachaDisplayData data)
    {
        Data = data;
        ShowCount(data.DisplayDrawCount);
        _beforeDiscountText.Object.Active = _firstBalloon.Active = false;
        SetLabels();
        _needTxt.Text = $"{data.UserConsumption?.Quantity:N0}";
        switch (useType)
        {
            case GachaUseType.STONE:
                UpdateStones(data);
                break;
            case GachaUseType.PAID_STONE:
                UpdatePaidStones(data);
                break;
            case GachaUseType.TICKET:
                _consumeTypeTxt.Text = I18nHelper.Get("NEED");
                if (!data.IsGachaLimitClear || !data.IsConsumable)
                    SetVisible(false);
                break;
            case GachaUseType.ITEM:
                UpdateItem(data);
                break;
            default:
                UpdateGold(data);
                break;
        }
        // On a grey button the ribbon says why, so its words stay bright.
        if (IsUsedUpToday(data))
            _featureTxt.Color = Color.White;
    }

    /// <summary>A single draw says no number.</summary>
    protected void ShowCount(int draws)
    {
        _countTxt.Text = $"{draws}";
        _countTxt.Object.Parent!.Active = draws > 1;
    }

    void UpdateStones(GachaDisplayData data)
    {
        _consumeTypeTxt.Text = I18nHelper.Get("NEED");
        _firstBalloon.Active = data.IsFirstDiscount;
        ShowRegularPrice(data);
        ColorPrice(data.IsDiscount ? VeltoConfig.ATTENTION_ORANGE_TEXT_COLOR : Color.White);
    }

    void UpdatePaidStones(GachaDisplayData data)
    {
        _consumeTypeTxt.Text = I18nHelper.Get("PAID");
        ShowRegularPrice(data);
        SetAvailable(data.IsGachaLimitClear);
        if (isPlural && data.IsGachaLimitClear)
            ColorPrice(VeltoConfig.ATTENTION_ORANGE_TEXT_COLOR);
    }

    protected void ShowRegularPrice(GachaDisplayData data)
    {
        _beforeDiscountText.Object.Active = data.IsDiscount;
        _beforeDiscountText.Text = $"{data.BeforeDiscountQuantity:N0}";
    }

    void UpdateItem(GachaDisplayData data)
    {
        _consumeTypeTxt.Text = I18nHelper.Get("NEED");
        if (data.UserItem is not { Quantity: > 0 })
        {
            SetVisible(false);
            return;
        }
        SetAvailable(true);
        if (data.UserGacha.GachaConsumption.Consumptions is [{ Item: { } ticket }, ..])
            _specialTicketImage.UpdateImage(ABInfoResolver.GetPropItemThumbInfo(ticket.AssetId), null);
    }

    void UpdateGold(GachaDisplayData data)
    {
        _consumeTypeTxt.Text = I18nHelper.Get("NEED");
        var price = data.UserConsumption?.Quantity ?? 0;
        var isOver = data.GachaLimit is { Daily: > 0 and var most } && data.UserGacha.UserGachaCount?.Daily >= most;
        if (isPlural)
        {
            if (isOver || data.DisplayDrawCount < 2)
            {
                SetVisible(false);
                return;
            }
            _needTxt.Text = $"{price * data.DisplayDrawCount:N0}";
            SetAvailable(true);
            return;
        }
        SetAvailable(!isOver);
        var isShort = !isOver && data.UserConsumption?.UserPoint?.Current < price;
        if (isShort)
        {
            Button.DisableColor = SHORT;
            ColorPrice(VeltoConfig.CAUTION_RED_TEXT_COLOR);
        }
        Button.DisableView = isShort;
    }

    static bool IsUsedUpToday(GachaDisplayData data) =>
        data.GachaLimit is { Daily: > 0 } limit
        && data.UserGacha.UserGachaCount is { } count
        && count.Daily >= limit.Daily
        && (limit.Total == 0 || count.Total < limit.Total);

    public void SetAvailable(bool available)
    {
        ApplyMaterial(available ? Look.Plain : Look.Grey);
        ColorPrice(
            !available ? Color.Named("weak")
            : Data is { IsDiscount: true } ? VeltoConfig.ATTENTION_ORANGE_TEXT_COLOR
            : Color.White
        );
        if (available)
            Button.EnableTap();
        else
            Button.DisableTap();
        _effect.Active = available;
    }

    // The button darkens its texts from the colour that it knows of them.
    protected void ColorPrice(Color color)
    {
        _needTxt.Color = color;
        Button.SetDefaultColor(_needTxt, color);
    }

    public void ApplyMaterial(Look look)
    {
        foreach (var image in Object.AllBelow<Image>())
            image.Look = look;
    }

    public void SetVisible(bool visible) => LayoutElement.Active = visible;

    /// <summary>The last one counts.</summary>
    public void SetLabels()
    {
        var labels = Data?.DisplayLabels ?? [];
        _featureTxtHolder.Active = labels.Length > 0;
        var text = "";
        foreach (var label in labels)
            text = label switch
            {
                GachaLabelType.NONE => "",
                GachaLabelType.FIXED_SSR => I18nHelper.Get("FIXED_SSR"),
                GachaLabelType.FIXED_SR => I18nHelper.Get("FIXED_SR"),
                _ => text,
            };
        if (Data is { } data && IsUsedUpToday(data))
        {
            _featureTxtHolder.Active = true;
            text = I18nHelper.Get("GACHA_AGAIN_TOMORROW");
        }
        _featureTxt.Text = text;
    }
}
