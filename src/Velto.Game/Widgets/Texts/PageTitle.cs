namespace Velto;

/// <summary>The title of a page, on its arrow at the left edge.</summary>
public class PageTitle : Component
{
    [Scene]
    Label _title;

    public void SetTitle(string title) => _title.Text = title;
}
