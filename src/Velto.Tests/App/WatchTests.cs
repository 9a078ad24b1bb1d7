using SkiaSharp;
using Velto.Content;

namespace Velto.Tests;

/// <summary>What a journey shows and notices of which no step asks.</summary>
public class WatchTests : EngineTest
{
    readonly HashSet<string> _told = [];

    protected override EngineSettings Settings => new() { Offscreen = true, WindowSize = new(54, 96) };

    string Told(Action<int> look, float seconds = 1 / 60f)
    {
        _told.Clear();
        for (var frame = 0; frame < seconds * 60; frame++)
        {
            Engine.Turn();
            look(frame);
        }
        return string.Join('\n', _told);
    }

    [Fact]
    public void APictureIsThereFromTheFirstFrameAndKeepsItsShape()
    {
        var watch = new PictureWatch(text => _told.Add(text));
        var image = Place<Image>();
        image.Object.Size = new(100, 178);
        Assert.Equal("", Look()); // plain colours are no pictures
        image.Sprite = Texture.Of(new(100, 100), "face");
        Assert.Contains("rectangle was there before 'face'", Look());
        Assert.Contains("'face' of <100, 100> is stretched", Look());
        image.Object.Size = new(178, 178);
        Assert.Equal("", Look());

        image.Sprite = null;
        var cover = Place<Image>().Object;
        cover.Size = Screen.Size;
        Look();
        image.Sprite = Texture.Of(new(100, 100));
        Assert.Equal("", Look());

        string Look() => Told(_ => watch.Look(Engine));
    }

    [Theory]
    [InlineData("QUEST_TITLE_2", true)]
    [InlineData("{0} left", true)]
    [InlineData("HP 20 / OK", false)]
    public void ATextIsMadeForReading(string text, bool isFault)
    {
        var watch = new PictureWatch(fault => _told.Add(fault));
        Place<Label>().Text = text;
        Assert.Equal(isFault, Told(_ => watch.Look(Engine)).Contains(text));
    }

    [Fact]
    public void OneTuneSoundsAtATimeAndGoesOnWhereItIsTheSame()
    {
        using var watch = new SoundWatch("", text => _told.Add(text));
        var group = new SoundGroup("music", 4);
        Listen(0.1f);
        group.Play(Tone("me_won"));
        var music = group.Play(Tone("bgm_town"), loop: true);
        Assert.Equal("", Listen(2)); // it may ring out
        Assert.Equal("two tunes sound at once: me_won, bgm_town", Listen(2));
        music.Stop();
        Listen(0.5f);
        group.Play(music.Sound, loop: true);
        Assert.Contains("breaks off and begins anew: bgm_town", Listen(0.1f));
        for (var i = 0; i < 3; i++)
            group.Play(Tone($"se_{i}"));
        Assert.Contains("too much sounds at once", Listen(0.1f));

        string Listen(float seconds) => Told(_ => watch.Listen(Engine, TimeSpan.FromSeconds(Clock.RealNow)), seconds);
        static Sound Tone(string name) =>
            Sound.Decode(name, new Recording(Sound.RATE * 5).Each(static (_, i) => MathF.Sin(i * 0.1f) * 0.9f).Ogg());
    }

    [Fact]
    public void AFilmLaysItsPicturesOutInSheets()
    {
        var folder = Directory.CreateTempSubdirectory("velto-film-");
        var script = Path.Combine(folder.FullName, "script.txt");
        File.WriteAllText(script, "film walk 10\nwait 1.5\ncut\nwait 1");
        Assert.Null(new Journey(Engine, folder.FullName, static _ => { }).Play(script));
        var sheets = folder
            .GetFiles("walk-*.jpg")
            .OrderBy(static file => file.Name)
            .Select(static file => SKBitmap.DecodeBounds(file.FullName));
        Assert.Equal([(7 * 216, 2 * 404), (216, 404)], sheets.Select(static sheet => (sheet.Width, sheet.Height)));
        folder.Delete(recursive: true);
    }

    [Fact]
    public void ASlowWorldKeepsThePlayerWaitingAndNotHisPatience()
    {
        Engine.Lateness = 3;
        var answer = 0;
        Place<Image>().Run(Ask());
        new ScriptedPlayer(Engine) { Patience = 1 }.Await(() => answer > 0, "hear the answer");
        Assert.InRange(Clock.RealNow, 3, 3.5);

        async Routine Ask() => answer = await Workers.Run(static () => 42);
    }
}
