namespace Velto.Workshop;

/// <summary>Pictures in rows, each as large as fits above its name.</summary>
static class ContactSheet
{
    const float CAPTION = 26,
        GAP = 8;

    public static void Lay(SceneObject page, int across, int down, IEnumerable<(string Name, Texture Picture)> pictures)
    {
        var cell = Screen.Size / new Vector2(across, down);
        foreach (var (i, (name, picture)) in pictures.Index())
        {
            var middle = new Vector2((i % across + 0.5f) * cell.X - Screen.Size.X / 2, Screen.Size.Y / 2 - (i / across + 0.5f) * cell.Y);
            var size = new Vector2(picture.Width, picture.Height);
            size *= MathF.Min((cell.X - GAP) / size.X, (cell.Y - CAPTION - GAP) / size.Y);
            new SceneObject(name, page) { Position = new(middle.X, middle.Y + CAPTION / 2, 0), Size = size }
                .Add<Image>()
                .Sprite = picture;
            Write(Path.GetFileName(name), middle - new Vector2(0, size.Y / 2));
        }

        void Write(string text, Vector2 at)
        {
            var label = new SceneObject("Name", page) { Position = new(at, 0), Size = new(cell.X, CAPTION) }.Add<Label>();
            label.Text = text;
            label.Align = Alignment.Centre;
            label.Style = new() { Size = MathF.Min(20, cell.X * 1.7f / text.Length) };
        }
    }
}
