namespace Velto.Tests;

public class BundleTests : EngineTest
{
    public class Lantern : DataAsset
    {
        public float Height;
        public Vector3 Colour { get; set; }
        public List<string> Names = [];
        public Motion? Swing;
    }

    static byte[] Sample() =>
        new BundleWriter()
            .Motion("swing", MotionFile.Write(2, 30, true, [(0.5f, "hit")], [new("Arm", [Quaternion.Identity], [new(1, 2, 3)])]))
            .Data("lamp", nameof(Lantern), """{"height": 1.5, "colour": [1, 0, 0.5], "names": ["a", "b"], "swing": "swing"}""")
            .Text("story", "Once\nupon a tide")
            .ToArray();

    [Fact]
    public void WhatWasWrittenComesBackInOrder()
    {
        var bundle = Bundle.Read(Sample(), "sample");
        Assert.Equal(["swing", "lamp", "story"], bundle.All.Select(static asset => asset.Name));
        var lamp = bundle.Get<Lantern>()!;
        Assert.Equal((1.5f, new Vector3(1, 0, 0.5f), 2), (lamp.Height, lamp.Colour, lamp.Names.Count));
        Assert.Same(bundle.Get<Motion>("swing"), lamp.Swing);
        Assert.Equal((2, true, (0.5f, "hit")), (lamp.Swing!.Length, lamp.Swing.Loops, lamp.Swing.Marks.Single()));
        Assert.Equal("Once\nupon a tide", bundle.Get<TextAsset>()!.Text);
        Assert.Equal(Sample(), Sample());
    }

    [Fact]
    public void ASingleAssetAnswersToAnyName() =>
        Assert.Equal("x", Bundle.Read(new BundleWriter().Text("a", "x").ToArray(), "one").Get<TextAsset>("other")!.Text);

    [Fact]
    public void EveryTruncatedOrAlteredFileIsRefusedByName()
    {
        var whole = Sample();
        for (var i = 0; i < whole.Length; i += 7)
        {
            var altered = (byte[])whole.Clone();
            altered[i] ^= 0x40;
            Assert.Contains("broken.dat", Assert.Throws<InvalidDataException>(() => Bundle.Read(altered, "broken.dat")).Message);
            Assert.Throws<InvalidDataException>(() => Bundle.Read(whole[..i], "broken.dat"));
        }
    }

    [Theory]
    [InlineData("String", "{}", "no settings class")] // classes of other makers can't be named
    [InlineData("Lantern", """{"swing": "nobody"}""", "nobody")]
    [InlineData("Lantern", """{"height": "tall"}""", "height")]
    public void SettingsThatDontFitAreRefused(string type, string json, string told) =>
        Assert.Contains(
            told,
            Assert.Throws<InvalidDataException>(() => Bundle.Read(new BundleWriter().Data("x", type, json).ToArray(), "f")).Message
        );

    [Fact]
    public void OpeningResumesOnTheScenesThreadAndAMissingFileIsAnError()
    {
        var file = Path.GetTempFileName();
        File.WriteAllBytes(file, Sample());
        var reader = Place<Reader>();
        var reading = reader.Run(reader.Open(file));
        while (!reading.IsEnded)
        {
            Engine.Turn();
            Thread.Yield();
        }
        File.Delete(file);
        Assert.Equal((3, Environment.CurrentManagedThreadId), (reader.Found!.All.Count, reader.Thread));
        Assert.Contains(".none", reader.Failure!.Message);
    }

    public class Reader : Component
    {
        public Bundle? Found;
        public Exception? Failure;
        public int Thread;

        public async Routine Open(string file)
        {
            Found = await Bundle.Open(file);
            Thread = Environment.CurrentManagedThreadId;
            try
            {
                await Bundle.Open(file + ".none");
            }
            catch (IOException e)
            {
                Failure = e;
            }
        }
    }
}
