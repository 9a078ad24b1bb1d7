namespace Velto;

/// <summary>The same with its name beside it.</summary>
public class SpecialityIconLabel : SpecialityIcon
{
    [Scene(Optional = true)]
    Label? _nameTxt;

    public override void UpdateIcon(SkillCategory category)
    {
        base.UpdateIcon(category);
        _nameTxt.Live?.Text = I18nHelper.Get(category == SkillCategory.NONE ? "EMPTY_LABEL" : category.ToString());
    }
}
