namespace Velto;

/// <summary>Ascending or descending.</summary>
public class OrderToggleButton : SortToggleButton
{
    [Scene]
    Image _arrow;

    public SortType SortType
    {
        get;
        set
        {
            field = value;
            SetLabel(I18nHelper.Get(value == SortType.ASC ? "SORT_ASCENDING" : "SORT_DESCENDING"));
            _arrow.Sprite = Sprite.Named(value == SortType.ASC ? "glyph_up" : "glyph_down");
        }
    }
}
