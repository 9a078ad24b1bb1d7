namespace Velto;

/// <summary>Stands where a screen will be later: says so, and leads back home.</summary>
public class LaterPage : Component
{
    [Scene]
    Label _title,
        _text;

    [Scene]
    VeltoButtonBase _backButton;

    public void Setup(OutGameContentsType content)
    {
        _title.Text = TitleOf(content.ToString());
        _text.Text = I18nHelper.Get("LATER_SCREEN");
        _backButton.OnClickHandler = static () =>
            Engine.Current.Kernel.Events.Publish(new ContentChangeEvent { content = OutGameContentsType.Home });
    }

    /// <summary>"Weapon Enhance" for what has no title of its own.</summary>
    public static string TitleOf(string name) =>
        I18nHelper.Get("LATER_" + name.ToUpperInvariant())
        ?? string.Concat(name.Select(static (c, i) => i > 0 && char.IsUpper(c) ? $" {c}" : $"{c}"));
}
