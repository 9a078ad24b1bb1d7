using System.Reflection;
using System.Runtime.CompilerServices;

namespace Velto.Workshop;

/// <summary>Every sample of every common widget under its name, page by page.</summary>
[Delivered]
public sealed class Widgets : Component
{
    const float CaptionHeight = 36,
        Across = 22,
        Down = 18;

    [Scene]
    PageTitle _title;

    [Scene]
    Label _number;

    [Scene]
    VeltoButtonBase _back,
        _next;

    [Scene]
    SceneObject _page;

    Vector2 _at;
    float _rowHeight;

    public IReadOnlyList<Type> Shown { get; private set; } = [];

    /// <summary>Pixels of the page that are still free; below 0 something is cut off.</summary>
    public float RoomLeft => _page.Size.Y - _at.Y - _rowHeight;

    public void Show(Type[] widgets, [CallerMemberName] string page = "")
    {
        var pages = Samples.Of(nameof(Widgets));
        var index = pages.TakeWhile(sample => sample.Name != page).Count();
        _title.SetTitle(page);
        _number.Text = $"{index + 1} / {pages.Count}";
        _back.OnClickHandler = () => pages[(index + pages.Count - 1) % pages.Count].Invoke(null, [this]);
        _next.OnClickHandler = () => pages[(index + 1) % pages.Count].Invoke(null, [this]);
        _page.DestroyChildren();
        Shown = widgets;
        _at = default;
        _rowHeight = 0;
        foreach (var type in widgets)
        foreach (var (number, sample) in Samples.Of(type.Name).Index())
            Put(type, sample, number == 0 ? $"<color=#59C0C5>{type.Name}</color>  {sample.Name}" : sample.Name);
    }

    void Put(Type type, MethodInfo sample, string name)
    {
        var tile = new SceneObject(sample.Name, _page) { Anchor = Anchor.TopLeft };
        sample.Invoke(null, [ScreenStage.Add(type, tile)]);
        var (low, high) = BoundsOf(tile);
        var caption = new SceneObject("Caption", _page) { Anchor = Anchor.TopLeft, Pivot = new(0, 1) }.Add<Label>();
        caption.Style = TextStyle.Named("label");
        caption.Text = name;
        caption.Color = Color.Named("inactive");
        caption.Hittable = false;
        caption.Object.Size = caption.TextSize;
        var size = new Vector2(Math.Max(high.X - low.X, caption.TextSize.X), high.Y - low.Y + CaptionHeight);
        if (_at.X > 0 && _at.X + size.X > _page.Size.X)
        {
            _at = new(0, _at.Y + _rowHeight + Down);
            _rowHeight = 0;
        }
        caption.Object.Offset = new(_at.X, -_at.Y);
        tile.Offset = new(_at.X - low.X + Math.Min(0, _page.Size.X - size.X) / 2, -_at.Y - CaptionHeight - high.Y);
        _at.X = _at.X + size.X + Across;
        _rowHeight = Math.Max(_rowHeight, size.Y);
    }

    // What fills the screen is as large as its visible parts; a popup that is about to grow, as it will be.
    static (Vector2 Low, Vector2 High) BoundsOf(SceneObject tile)
    {
        var low = new Vector2(float.MaxValue);
        var high = new Vector2(float.MinValue);
        foreach (
            var part in tile.Children.SelectMany(static child =>
                child.Size == Screen.Size ? child.Children.Where(static part => part.Active && part.Size != Screen.Size) : [child]
            )
        )
        {
            var size = part.Size * (part.Get<PopupMotion>() is null ? new(part.Scale.X, part.Scale.Y) : Vector2.One);
            var corner = (part.Get<MissionNoti>() is null ? new(part.Position.X, part.Position.Y) : Vector2.Zero) - part.Pivot * size;
            low = Vector2.Min(low, corner);
            high = Vector2.Max(high, corner + size);
        }
        return (low, high);
    }
}
