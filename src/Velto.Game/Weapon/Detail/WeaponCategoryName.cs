namespace Velto;

/// <summary>What a kind of weapon is called.</summary>
public class WeaponCategoryName : Component
{
    [Scene]
    Label _text;

    public void UpdateCategory(WeaponCategory category) => _text.Text = WeaponCategoryUtil.GetCategoryString(category) ?? "";
}
