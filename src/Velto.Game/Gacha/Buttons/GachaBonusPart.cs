namespace Velto;

/// <summary>What comes on top of a draw; the first three things as pictures, and all of them after a tap.</summary>
public class GachaBonusPart : Component
{
    const int MAX_COUNT = 3;

    [Scene]
    SceneObject _horizontalLayout;

    [Scene]
    Template<GachaBonusCell> _gachaBonusCell;

    [Scene]
    Image _plusImage;

    [Scene]
    Label _text;

    VeltoButtonBase? _button;

    public VeltoButtonBase Button => _button.Live ?? (_button = Object.GetOrAdd<VeltoButtonBase>());

    /// <summary>Beside what a draw has brought, this is what another would.</summary>
    public void CallNext() => _text.Text = I18nHelper.Get("GACHA_NEXT_BONUS");

    /// <param name="look">Grey for a draw that can't be had any more.</param>
    public void UpdateData(GachaBonusData[] bonuses, Look? look)
    {
        foreach (var bonus in bonuses.Take(MAX_COUNT))
            _gachaBonusCell.Create(_horizontalLayout).UpdateData(bonus, look);
        if (look is not null)
            _text.Color = Color.Named("weak");
        _plusImage.Object.Active = bonuses.Length > MAX_COUNT;
        Button.ResetDefaultColors();
    }
}
