namespace Velto;

/// <summary>What came on top of a draw, one line for each thing.</summary>
public class GachaGetBonusCell : TableCell
{
    const float _height = 56,
        LineHeight = 48;

    [Scene]
    Label _text;

    public static float HeightFor(int bonuses) => _height + bonuses * LineHeight;

    public void UpdateData(List<IReward> bonuses) =>
        _text.Text = string.Join(
            '\n',
            bonuses.Select(static bonus =>
                bonus.Quantity > 1 ? I18nHelper.Get("GACHA_RESULT_BONUS_QUANTITY", bonus.Name, bonus.Quantity) : bonus.Name
            )
        );
}
