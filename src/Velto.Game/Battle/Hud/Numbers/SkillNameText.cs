namespace Velto;

/// <summary>Spells a skill's name letter by letter, pops up and is gone after a second.</summary>
[Spare]
public class SkillNameText : InGamePoolableObject
{
    const float FIRST_SCALE = 0.5f,
        POP_DURATION = 0.2f,
        STAY_DURATION = 1;

    [Scene]
    Template<SkillCharText> _txtTemplate;

    readonly List<SkillCharText> _charList = [];

    public override void Reset() => Hide();

    public void Show(string? text, Attribute attr)
    {
        Object.Active = !string.IsNullOrEmpty(text);
        if (string.IsNullOrEmpty(text))
        {
            Log.Error("SkillName is null or empty");
            return;
        }
        IsUse = true;
        Spell(text);
        Object.Scale = new(FIRST_SCALE);
        new Sequence().For(this).Then(Object.ScaleTo(1, POP_DURATION, Ease.OutQuart)).At(STAY_DURATION, Hide);
    }

    public void Hide()
    {
        foreach (var letter in _charList)
            letter.SetActiveText(false);
        IsUse = false;
    }

    public SkillCharText CreateText()
    {
        var letter = _txtTemplate.Create(Object);
        _charList.Add(letter);
        return letter;
    }

    void Spell(string text)
    {
        var width = 0f;
        for (var i = 0; i < text.Length; i++)
        {
            var letter = _charList.GetSafeValue(i) ?? CreateText();
            letter.SetActiveText(true);
            letter.SetText = text[i].ToString();
            letter.Object.Offset = new(width + letter.PreferredWidth / 2, -_charList[0].PreferredHeight / 2);
            width += letter.PreferredWidth;
        }
        foreach (var letter in _charList)
            letter.Object.Offset -= new Vector2(width / 2, 0);
    }
}
