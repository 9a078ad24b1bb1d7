using Marlo;

namespace Velto.Tests;

public class MarloToolsTests
{
    [Fact]
    public void EachDayHasALogFileAndOldOnesGo()
    {
        var folder = Directory.CreateTempSubdirectory("velto").FullName;
        try
        {
            for (var day = 10; day < 16; day++)
                File.WriteAllText(Path.Combine(folder, $"velto201901{day}.txt"), "");
            var now = new DateTime(2019, 4, 1, 23, 59, 59, 999);
            var log = new LogFiles("velto", folder, isAutoFlush: true, saveFileNum: 4, () => now);
            Assert.Equal((2, 0), (log.DeleteOld(), log.DeleteOld()));
            Assert.Equal("velto20190112.txt", Path.GetFileName(Directory.GetFiles(folder).Order().First()));

            log.Write("[Info]", null);
            now = now.AddMilliseconds(1);
            log.Write("[Warn]", "1-2");
            log.Stop();
            log.Write("[Error]", "{0}");
            log.Stop();
            Assert.Equal(["[2019/04/01 23:59:59.999][Info]"], File.ReadAllLines(Path.Combine(folder, "velto20190401.txt")));
            Assert.Equal(
                ["[2019/04/02 00:00:00.000][Warn]1-2", "[2019/04/02 00:00:00.000][Error]{0}"],
                File.ReadAllLines(Path.Combine(folder, "velto20190402.txt"))
            );
        }
        finally
        {
            Files.Clear(folder);
        }
    }

    [Fact]
    public void TheEntryUsedLongestAgoGivesWay()
    {
        var gone = new List<int>();
        var cache = new LRUCache<string, int>(2, gone.Add);
        cache.Add("a", 1);
        cache.Add("b", 2);
        cache.Add("b", 20);
        Assert.True(cache.TryGetValue("a", out _));
        cache.Add("c", 3);
        Assert.Equal([20], gone);
        Assert.False(cache.TryGetValue("b", out _));
        cache.Clear();
        cache.Add("d", 4);
        Assert.Equal([20, 1, 3], gone);
        Assert.Equal(1, cache.Count);
    }

    [Fact]
    public void AReleasedValueIsLentAgain()
    {
        var made = 0;
        var over = new List<int>();
        var pool = new RecycleObjectManager<int>();
        pool.Init(1);
        pool.OnCapacityOver += over.Add;
        var released = 0;
        var lent = Enumerable.Range(0, 4).Select(_ => pool.Create(() => ++made, _ => released++)!).ToArray();
        lent[0].Release();
        lent[0].Release();
        Assert.Equal((1, 1), (released, pool.Create(() => ++made, null)!.Value));
        pool.ReleaseAll();
        Assert.Equal((4, 4), (made, released));
        Assert.Equal(2, over.Count);
    }

    [Fact]
    public void AFullGroupEndsItsOldestSound()
    {
        using var engine = new Engine();
        var audio = new SceneObject("audio").Add<AudioManager>();
        Sound Clip(string name) => new() { Name = name, Length = 1 };
        audio.AddAudioClip(Clip("Song"), 0);
        Assert.Equal((-1, true), (audio.Play("BGM", "Song"), audio.ExistAudioClip("song")));

        var ended = 0;
        var first = audio.Play("BGM", "song", onComplete: () => ended++);
        var second = audio.Play("BGM", "song", onComplete: () => ended++);
        var third = audio.Play("BGM", "song", loop: true);
        Assert.Equal((false, true, true), (audio.IsPlaying("BGM", first), audio.IsPlaying("BGM", second), audio.IsPlaying("BGM", third)));
        engine.TurnSeconds(1.2f);
        Assert.Equal((1, false, true), (ended, audio.IsPlaying("BGM", second), audio.IsPlaying("BGM", third)));
        audio.Stop("BGM", second, 0, () => ended++);
        Assert.Equal(2, ended);

        // Sounds that fade out keep their places.
        var fourth = audio.Play("BGM", "song", loop: true);
        foreach (var fading in (int[])[third, fourth])
            audio.Stop("BGM", fading, 0.5f, () => ended++);
        Assert.Equal(-1, audio.Play("BGM", "song"));
        engine.TurnSeconds(0.6f);
        Assert.Equal(4, ended);
        Assert.NotEqual(-1, audio.Play("BGM", "song"));
    }

    [Fact]
    public void ASoundIsReportedOverAlthoughAnotherFollowsAtOnce()
    {
        using var engine = new Engine();
        var audio = new SceneObject("audio").Add<AudioManager>();
        audio.AddAudioClip(new() { Name = "line", Length = 0.5f }, 0);
        var first = int.MaxValue;
        var ended = 0;
        audio.Run(Follow());
        first = audio.Play("Voice", "line", onComplete: () => ended++);
        engine.TurnSeconds(0.7f);
        Assert.Equal((1, true), (ended, audio.IsPlaying("Voice", "line")));

        async Routine Follow()
        {
            await Wait.Until(() => first != int.MaxValue && !audio.IsPlaying("Voice", first));
            audio.Play("Voice", "line");
        }
    }
}
