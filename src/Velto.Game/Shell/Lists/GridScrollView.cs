namespace Velto;

/// <summary>A scrolled area whose content code fills with cells of one size.</summary>
[Spare(typeof(VeltoVerticalListBase))]
public class GridScrollView : Component
{
    [Scene]
    ScrollArea _scrollRect;
    Grid? _gridLayoutGroup;

    public SceneObject Content => _scrollRect.Content;
    Grid Cells => _gridLayoutGroup.Live ?? (_gridLayoutGroup = Content.GetOrAdd<Grid>());

    protected override void OnWake() => Cells.FitContent = true;

    public void Reset() => _scrollRect.Position = default;

    public void SetPosition(float x, float y) => Object.Position = new(x, y, 0);

    public void SetSize(float w, float h) => Object.Size = new(w, h);

    public void SetEnable(bool enable) => _scrollRect.Vertical = enable;

    public void SetCellSize(float w, float h) => Cells.CellSize = new(w, h);

    public void SetPadding(Edges offset) => Cells.Padding = offset;

    public void SetSpacing(float x, float y) => Cells.Gap = new(x, y);

    public void SetColumns(int num) => Cells.Columns = num;
}
