namespace Velto;

/// <summary>The attribute that is good in a quest, as its sign and its name.</summary>
[Spare]
public class QuestDeckSelectAttributeParam : Component
{
    [Scene]
    AttributeIcon _attributeIcon;

    [Scene]
    Label _attributeText;

    public void Setup(IQuestData questData)
    {
        _attributeIcon.UpdateIcon(questData.AdvantageousAttribute);
        _attributeText.Text = I18nHelper.Get($"{questData.AdvantageousAttribute}");
    }
}
