namespace Velto;

/// <summary>Lies over something that is still locked and says which chapter opens it.</summary>
public class ModuleLockLabel : Component
{
    public enum Size
    {
        L,
        S,
    }

    static readonly Vector2 Large = new(560, 76),
        Small = new(220, 52);

    [Scene]
    Label _text;

    public void SetConditionText(int chapter, Size size)
    {
        if (!Enum.IsDefined(size))
            return;
        Object.Size = size == Size.L ? Large : Small;
        SetConditionText(I18nHelper.Get(size == Size.L ? "MODULE_LOCK_TARGET_CHAPTER" : "MODULE_LOCK_TARGET_CHAPTER_S", chapter));
    }

    public void SetConditionText(string text) => _text.Text = text;
}
