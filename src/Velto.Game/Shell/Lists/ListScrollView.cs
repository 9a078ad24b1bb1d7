namespace Velto;

/// <summary>A scrolled area whose content code fills from top to bottom.</summary>
[Spare(typeof(VeltoVerticalListBase))]
public class ListScrollView : Component
{
    [Scene]
    ScrollArea _scrollRect;

    public SceneObject Content => _scrollRect.Content;

    protected override void OnWake() => Content.GetOrAdd<Column>().FitContent = true;

    public void Reset() => _scrollRect.Position = default;
}
