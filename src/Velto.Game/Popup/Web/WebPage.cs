namespace Velto;

/// <summary>Shows the text and the links of a web page. A link may also speak to the game: its address then begins with <see cref="SCHEME"/>.</summary>
public class WebPage : Component
{
    public const string SCHEME = "velto:";
    const string MAIL = SCHEME + "//mailto";
    const float Gap = 22,
        Side = 14;

    [Scene]
    ScrollArea _scroll;
    string[] _history = []; // up to the page that shows
    readonly Dictionary<string, string> _header = [];
    Routine? _loading;

    /// <summary>Path and arguments of a link that speaks to the game.</summary>
    public event Action<string, Dictionary<string, string>>? MessageReceived;

    public event Action? LoadStarted;

    /// <summary>Success, and else why not.</summary>
    public event Action<bool, string?>? LoadCompleted;

    /// <summary>How much higher the page is than the room it has.</summary>
    public float Overhang => _scroll.Content.Size.Y - _scroll.Object.Size.Y;

    public bool CanGoBack => _history.Length > 1;

    public void SetHeader(string name, string value) => _header[name] = value;

    public void Load(string url) => Open([.. _history, url]);

    public void GoBack()
    {
        if (CanGoBack)
            Open(_history[..^1]);
    }

    /// <param name="history">The page to open comes last. Whoever taps on before it is there has never seen it, so only then does it count.</param>
    void Open(string[] history)
    {
        _loading?.Stop();
        Object.Active = true; // hidden after a page that did not come
        LoadStarted?.Invoke();
        _loading = Run(Fetch(history));
    }

    async Routine Fetch(string[] history)
    {
        var url = history[^1];
        var (html, error) = await Workers.Of(WebPages.Get(url, _header, Engine.Current.TimeUp));
        var lines = html is null ? null : await Workers.Run(() => WebText.Read(html));
        _history = history;
        if (lines is not null)
            Show(lines, new Uri(url).Fragment.TrimStart('#'));
        LoadCompleted?.Invoke(lines is not null, error ?? "It is no page that anybody could read.");
    }

    void Show(IReadOnlyList<WebText> lines, string from)
    {
        var content = _scroll.Content;
        content.DestroyChildren();
        var width = _scroll.Object.Size.X - Side * 2;
        var y = Gap;
        float? start = null;
        foreach (var line in lines)
        {
            if (line.Link == MAIL && VeltoConfig.CONTACT_MAILADDRESS.Length == 0)
                continue; // nobody would read it
            if (from.Length > 0 && line.Id == from)
                start = y - Gap;
            var height = line.Type == WebText.Kind.Link ? AddLink(line) : AddText(line);
            y += height + Gap;
        }
        content.Size = new(_scroll.Object.Size.X, y);
        _scroll.Position = new(0, Math.Clamp(start ?? 0, 0, Math.Max(0, Overhang)));

        float AddLink(WebText line)
        {
            var link = content.AddChild<WebPageLink>();
            link.Setup(line.Text, () => Follow(line.Link!));
            Place(link.Object, link.Object.Size with { X = width }, Side);
            return link.Object.Size.Y;
        }

        float AddText(WebText line)
        {
            var indent = line.Type == WebText.Kind.Point ? 30 : 0;
            var text = new SceneObject("Text", content) { Size = new(width - indent, 0) }.Add<Label>();
            text.Wrap = true;
            text.Align = Alignment.TopLeft;
            text.Hittable = false;
            text.Style = line.Type switch
            {
                WebText.Kind.Title => TextStyle.Named("row") with { Size = 44 },
                WebText.Kind.Heading => TextStyle.Named("row") with { Size = 34 },
                _ => TextStyle.Named("body") with { Size = 31 },
            };
            text.Color = line.Type is WebText.Kind.Title or WebText.Kind.Heading ? Color.Named("gold") : Color.White;
            text.Text = line.Text;
            var height = text.TextSize.Y;
            Place(text.Object, new(width - indent, height), Side + indent);
            if (indent > 0)
                Bullet();
            return height;
        }

        void Bullet()
        {
            var dot = new SceneObject("Point", content).Add<Image>();
            dot.Sprite = Sprite.Named("popup_gem");
            dot.Hittable = false;
            Place(dot.Object, new(16, 16), Side, 12);
        }

        void Place(SceneObject part, Vector2 size, float x, float down = 0)
        {
            part.Anchor = Anchor.TopLeft;
            part.Pivot = new(0, 1);
            part.Size = size;
            part.Offset = new(x, -y - down);
        }
    }

    /// <summary>The game's own pages open here, others in the browser.</summary>
    public void Follow(string link)
    {
        if (link.StartsWith(SCHEME, StringComparison.Ordinal))
            Tell(link[SCHEME.Length..].TrimStart('/'));
        else if (Uri.TryCreate(new Uri(_history[^1]), link, out var target))
            if (target.AbsoluteUri.StartsWith(VeltoUrlConfig.PAGE_URL, StringComparison.Ordinal))
                Load(target.AbsoluteUri);
            else if (target.Scheme is "https")
                Screen.OpenInBrowser(target.AbsoluteUri);
    }

    void Tell(string message)
    {
        var parts = message.Split('?', 2);
        var arguments = new Dictionary<string, string>();
        foreach (var pair in parts.ElementAtOrDefault(1)?.Split('&', StringSplitOptions.RemoveEmptyEntries) ?? [])
            arguments[Uri.UnescapeDataString(pair.Split('=')[0])] = pair.Contains('=')
                ? Uri.UnescapeDataString(pair[(pair.IndexOf('=') + 1)..])
                : "";
        MessageReceived?.Invoke(parts[0], arguments);
    }
}
