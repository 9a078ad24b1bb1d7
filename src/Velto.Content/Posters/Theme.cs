namespace Velto.Content;

/// <summary>What a town, an event or a draw looks like wherever it is pictured: its place, two colours, and people with the chief one first.</summary>
sealed record Theme(string Stage, uint Dark, uint Light, params string[] People)
{
    /// <summary>Banners and headers. Text stands on the left, so people stand on the right.</summary>
    public Poster Wide(string id, int width, int height)
    {
        var x = width - height * 0.52f;
        var size = height * 1.32f;
        var poster = new Poster(id, width, height).Before(Stage, 1).Wash(Dark, new(0, 0), new(0.7f, 0), 220, 45).Rays(x, height * 0.45f, height * 0.95f, Light).Sparkles(14);
        // From right to left: weapons are held out to the left, and would hide the next face.
        for (var i = 0; i < People.Length; i++)
        {
            var smaller = size * (1 - 0.09f * i);
            poster.Figure($"{People[i]}_body_half", x - i * height * 0.56f, height - smaller * 0.24f + i * 4, smaller, Light);
        }
        return poster.Wash(Dark, new(0, 1), new(0, 0.72f), 150);
    }

    /// <summary>A banner that speaks for itself: faces as large as it allows, and its name in gilded letters.</summary>
    public Poster Titled(string id, string title, int width, int height)
    {
        var poster = new Poster(id, width, height).Before(Stage, 2).Wash(Dark, new(0, 0), new(0.9f, 0), 235, 0).Rays(width * 0.74f, height * 0.42f, height * 1.1f, Light).Sparkles(26);
        for (var i = People.Length - 1; i >= 0; i--)
        {
            var size = height * (i == 0 ? 2.1f : 1.7f);
            poster.Figure($"{People[i]}_body_half", width * (i switch { 0 => 0.78f, 1 => 0.6f, _ => 0.95f }), height * 0.52f + size * 0.17f, size, Light);
        }
        poster.Wash(Dark, new(0, 0), new(0.52f, 0), 190, 0).Wash(Dark, new(0, 1), new(0, 0.75f), 170);
        string[] lines = title == "" ? [] : title.Split('\n');
        for (var i = 0; i < lines.Length; i++) poster.Words(lines[i], width * 0.27f, height * 0.5f + (i - (lines.Length - 1) / 2f) * 118, i == lines.Length - 1 ? 124 : 92, Light);
        return poster;
    }

    /// <summary>Its name alone, to stand before a picture.</summary>
    public Poster Name(string id, string title, int width, int height)
    {
        var poster = new Poster(id, width, height);
        var lines = title.Split('\n');
        for (var i = 0; i < lines.Length; i++) poster.Words(lines[i], width / 2f, height * (lines.Length == 1 ? 0.45f : 0.24f + i * 0.38f), i == lines.Length - 1 ? 190 : 120, Light);
        return poster.Rule(height * 0.92f, width * 0.36f, Light);
    }

    /// <summary>Its people large in the light, among things that go with them.</summary>
    public Poster Group(string id, int width, int height, params string[] things)
    {
        var poster = new Poster(id, width, height).Before(Stage, 3).Wash(Dark, new(0, 1), new(0, 0), 200, 90).Rays(width / 2f, height * 0.4f, width * 0.76f, Light).Sparkles(40);
        for (var i = 0; i < things.Length; i++) poster.Figure(things[i], width * (i % 2 == 0 ? 0.16f : 0.84f), height * (0.2f + i / 2 * 0.35f), height * 0.3f, Light, i % 2 == 0 ? -20 : 12);
        foreach (var i in ((int[])[2, 0, 1]).Where(place => place < People.Length))
        {
            var x = People.Length == 2 ? 0.65f - i * 0.31f : i == 0 ? 0.5f : i == 1 ? 0.22f : 0.78f;
            var size = height * (i == 0 ? 0.88f : 0.8f);
            poster.Figure($"{People[i]}_body_half", width * x, height - size * 0.47f, size, Light);
        }
        return poster.Wash(Dark, new(0, 0.99f), new(0, 0.7f), 255);
    }

    /// <summary>As in a picture book: its people on one side of the place itself, and on the other, large, what the tale is about.</summary>
    public Poster Tale(string id, int width, int height, bool isLeft, params string[] things)
    {
        isLeft |= People.Length > 1; // weapons are held out to the left, and would hide the next face
        var poster = new Poster(id, width, height).Before(Stage, 1).Wash(Dark, new(isLeft ? 1 : 0, 0), new(isLeft ? 0.3f : 0.7f, 0), 190, 0).Sparkles(12);
        for (var i = 0; i < things.Length; i++)
            poster.Figure(things[i], At(0.76f + (i % 2 - 0.5f) * 0.2f), height * (0.24f + i * 0.56f / things.Length), height * (things.Length > 2 ? 0.32f : 0.42f), Light, i % 2 == 0 ? -10 : 12);
        for (var i = People.Length - 1; i >= 0; i--)
        {
            var size = height * (i == 0 ? 1.12f : 0.92f);
            poster.Figure($"{People[i]}_body_half", At(0.32f + i * 0.27f), height - size * 0.40f, size, Light);
        }
        return poster.Wash(Dark, new(0, 0.99f), new(0, 0.7f), 255);

        float At(float share) => width * (isLeft ? share : 1 - share);
    }

    /// <summary>Beside a quest: who or what waits there.</summary>
    public Poster Thumb(string id, string picture) => new Poster(id, 256, 256).Before(Stage, 2).Wash(Dark, new(0, 1), new(0, 0), 230, 110).Rays(128, 120, 200, Light).Figure(picture, 128, 136, 244, Light);
}
