using System.Text;

namespace Velto.Tests;

public class FilesTests : EngineTest
{
    readonly string _folder = Directory.CreateTempSubdirectory("velto").FullName;

    Engine Again()
    {
        Velto.Engine.Current.Dispose();
        return new(new() { Storage = _folder });
    }

    [Fact]
    public void OnlyAFileThatSomebodyHasForHimselfIsTaken()
    {
        var file = Path.Combine(_folder, "lock");
        using var holder = Open(file);
        Assert.True(Files.IsTaken(Assert.Throws<IOException>(() => Open(file))));
        Assert.False(Files.IsTaken(Assert.ThrowsAny<IOException>(() => Open(Path.Combine(_folder, "nowhere", "lock")))));

        static FileStream Open(string file) => new(file, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
    }

    [Fact]
    public void PreferencesOutliveTheEngine()
    {
        using (Again())
        {
            Preferences.Set("volume", 0.25f);
            Preferences.Set("name", "Aria");
            Preferences.Set("gone", 1);
            Preferences.Remove("gone");
            Velto.Engine.Current.Turn();
            Preferences.Set("late", 7); // no frame follows any more
        }
        using var next = new Engine(new() { Storage = _folder });
        Assert.Equal(
            (0.25f, "Aria", 0, 7),
            (Preferences.Get("volume", 1f), Preferences.Get("name", ""), Preferences.Get("gone", 0), Preferences.Get("late", 0))
        );
        Assert.Equal(3, Preferences.Get("name", 3));
    }

    [Fact]
    public void BrokenPreferencesStartAnewAndAreKept()
    {
        File.WriteAllText(Path.Combine(_folder, "preferences.json"), "{ \"volu");
        using (Again())
            Assert.Equal(1, Preferences.Get("volume", 1));
        Assert.Contains("volu", File.ReadAllText(Path.Combine(_folder, "preferences.json.unreadable")));
    }

    [Fact]
    public void AWriteReplacesTheWholeFileAndLeavesNothingElse()
    {
        using (Again())
        {
            Files.Write("a/b.bin", new byte[1000]);
            Files.Write("a/b.bin", "short"u8);
            Assert.Equal("short", Encoding.UTF8.GetString(Files.Read("a/b.bin")!));
            Assert.Single(Directory.GetFiles(_folder, "*", SearchOption.AllDirectories));
            Assert.Null(Files.Read("none"));
        }
    }

    [Theory]
    [InlineData("../outside")]
    [InlineData("/etc/passwd")]
    [InlineData("a/../../x")]
    public void NothingLeavesTheFolder(string path)
    {
        using (Again())
            Assert.Throws<ArgumentException>(() => Files.Write(path, "x"u8));
    }

    [Fact]
    public void WithoutStorageFilesStayInMemory()
    {
        Files.Write("x", "y"u8);
        Assert.Equal("y"u8.ToArray(), Files.Read("x"));
    }

    public override void Dispose()
    {
        base.Dispose();
        Files.Clear(_folder);
    }
}
