namespace Velto;

/// <summary>The guild's pages, of which one shows, below the title.</summary>
public class GuildView : GuildViewBase
{
    [Scene]
    SceneObject _titleContainer;

    [Scene]
    Label _titleText;

    // By its type: another class goes by the same name.
    [Scene]
    GuildSearchView _search;

    protected override void TitleChanged(string? title) => _titleText.Text = title ?? "";

    protected override void IsActiveTitleChanged(bool active) => _titleContainer.Active = active;
}
