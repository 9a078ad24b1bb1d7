namespace Velto;

/// <summary>A draw button's row on its page, with what comes on top below it.</summary>
public class GachaButtonHolder : Component
{
    [Scene]
    GachaDrawButton _gachaButton;

    public GachaUseType useType;
    public bool isPlural;
    public Action<GachaDisplayData>? onGachaButtonTap,
        onBonusButtonTap;
    GachaBonusPart? _bonusPart;

    public GachaDrawButton DrawButton => _gachaButton;

    protected virtual float GetNormalPreferredHeight() => 230;

    protected virtual float GetBonusPreferredHeight() => 320;

    protected override void OnWake()
    {
        DrawButton.LayoutElement = Object;
        DrawButton.SetKind(useType, isPlural);
    }

    public virtual void UpdateData(GachaDisplayData data)
    {
        ResetBonus();
        var button = DrawButton;
        button.UpdateData(data);
        button.Button.OnClickHandler = () => onGachaButtonTap?.Invoke(data);
        if (data.UserGacha.Bonuses is not { Length: > 0 })
            return;
        var isSpent = button is { useType: GachaUseType.PAID_STONE, isPlural: false } && !data.IsGachaLimitClear;
        var bonus = AddBonusPart(data, isSpent ? Look.Grey : null);
        if (isSpent)
            bonus.Button.DisableTap();
        else
            bonus.Button.OnClickHandler = () => onBonusButtonTap?.Invoke(data);
    }

    public void ResetBonus()
    {
        _bonusPart.Live?.Object.Destroy();
        _bonusPart = null;
        Object.Size = Object.Size with { Y = GetNormalPreferredHeight() };
    }

    public GachaBonusPart AddBonusPart(GachaDisplayData data, Look? look)
    {
        var part = _bonusPart = Object.AddChild<GachaBonusPart>();
        part.Object.Anchor = Anchor.BottomCentre;
        part.Object.Pivot = new(0.5f, 0);
        part.Object.Offset = default;
        Object.Size = Object.Size with { Y = GetBonusPreferredHeight() };
        part.UpdateData(data.UserGacha.Bonuses!, look);
        return part;
    }

    public void SetVisible(bool visible) => Object.Active = visible;
}
