namespace Velto;

/// <summary>The body of a popup that asks before something is paid: what is used up, the price, and the gold before and after.</summary>
public class GrowthCost : Component
{
    const int MOST_WEAPONS = 5;
    const float WEAPON_PITCH = 220;

    [Scene]
    Label _question;

    [Scene]
    CultivationConsumptionHolder _items;

    [Scene]
    SceneObject _weapons,
        _requiredAnchor,
        _diffAnchor;

    static CommonUIFactory Factory => CommonUIFactory.Instance;

    /// <param name="question">In the player's language.</param>
    public void Setup(string question, int price, int held)
    {
        _question.Text = question;
        Factory.CreateLargeLabeledNumber(_requiredAnchor, I18nHelper.Get("NEED"), LabelType.GOLD, null).SetNumber(price);
        Factory.CreateLargeDiffNumber(_diffAnchor, I18nHelper.Get("OWN"), LabelType.GOLD, null).SetNumber(held, held - price);
    }

    /// <param name="kind">Others are left out; none takes all.</param>
    public void ShowItems(List<CharacterLimitBreakItemData>? items, ItemType? kind)
    {
        _items.Show(items, kind, ItemThumbData.ThumbSize.Size210, null);
        _items.Centre();
    }

    /// <summary>Each with its <see cref="IUserItemData.UseQuantity"/>.</summary>
    public void ShowItems(List<IUserItemData>? items, ItemType? kind) =>
        ShowItems(items?.ConvertAll(static item => new CharacterLimitBreakItemData(item, item.UseQuantity)), kind);

    public void ShowWeapons(IReadOnlyList<IUserWeaponData> weapons)
    {
        _items.SetActive(false);
        var count = Math.Min(weapons.Count, MOST_WEAPONS);
        for (var index = 0; index < count; index++)
        {
            var data = new WeaponThumbData(weapons[index], WeaponThumbData.Size.SIZE_210, WeaponThumbData.Type.LEVEL);
            var thumb = Factory.CreateWeaponThumb(data, _weapons, null);
            thumb.Object.SetAnchoredPosX((index - (count - 1) / 2f) * WEAPON_PITCH);
        }
    }
}
