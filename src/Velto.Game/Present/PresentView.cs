namespace Velto;

/// <summary>The screen of presents.</summary>
public class PresentView : PresentViewBase
{
    [Scene]
    SceneObject _presentListContentViewContainer;

    [Scene]
    Template<PresentListContentView> _presentListContentViewTemplate;

    protected override Routine OnLoadContentView()
    {
        if (Present?.PresentListContent is { } content)
            Instantiate<PresentListContentView>(_presentListContentViewTemplate, content, _presentListContentViewContainer);
        return base.OnLoadContentView();
    }
}
