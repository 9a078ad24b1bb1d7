using System.IO.Compression;
using Velto.Server;

namespace Velto.Tests;

/// <summary>What a player has on his disk outlives an update of the world, of the game's data and of the program.</summary>
public sealed class UpdateTests : IDisposable
{
    const string Person = "Aria Halyard",
        Renamed = "Aria Windward";

    readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("velto-update-");

    static IEnumerable<string?> People =>
        ServiceContainer.WorkManager.CharacterDataManager.GetAllDataList().Select(static person => person.Name);

    string Player => Path.Combine(_folder.FullName, "player");
    string World => Path.Combine(_folder.FullName, "world");
    string Data => Path.Combine(_folder.FullName, "gamedata");

    public void Dispose() => Files.Clear(_folder.FullName);

    [Fact]
    public void AChangedWorldIsPlayedOnAndWhatItReplacedLeavesTheDisk()
    {
        ScantWorld.Write(World);
        foreach (var name in (string[])["taken", "renamed", "changed", "kept"])
            Put(name, name);
        foreach (var file in Directory.EnumerateFiles(GameDataFolder.Of(""), "*", SearchOption.AllDirectories))
            Files.Replace(Path.Combine(Data, Path.GetRelativePath(GameDataFolder.Of(""), file)), File.ReadAllBytes(file), sure: false);
        Dictionary<string, DateTime> before;
        using (var game = Begin())
        {
            Assert.Contains(Person, People);
            FetchAll(game);
            before = Cached();
            Assert.Equal(Digests(), before.Keys.Order());
        }

        File.Delete(Path.Combine(World, "taken.dat"));
        File.Move(Path.Combine(World, "renamed.dat"), Path.Combine(World, "a-new-name.dat"));
        Put("changed", "in another form");
        Put("added", "new");
        foreach (var file in Directory.EnumerateFiles(Path.Combine(Data, "master"), "*.rows", SearchOption.AllDirectories))
            if (File.ReadAllText(file) is var rows && rows.Contains(Person))
                File.WriteAllText(file, rows.Replace(Person, Renamed));

        using (var game = Begin())
        {
            Assert.Contains(Renamed, People);
            game.Journey.Player.Await(() => Cached().Keys.All(Digests().Contains), "lose what was replaced");
            FetchAll(game);
            var now = Cached();
            Assert.Equal(Digests(), now.Keys.Order());
            Assert.All(before.Where(file => now.ContainsKey(file.Key)), file => Assert.Equal(file.Value, now[file.Key])); // not fetched again
        }
    }

    [Fact]
    public void ClearingTheDownloadsTouchesNothingElse()
    {
        ScantWorld.Write(World);
        using var game = Begin();
        FetchAll(game);
        VeltoUserDataStorageUtility.SaveStorage(VeltoMachineStorageKey.ADV_AUTO, "True");
        var me = ServiceContainer.WorkManager.UserProfileDataManager.GetMyUserId();
        foreach (var step in (string[])["restart", "tap TITLE_CACHE_CLEAR", "tap OK"])
            game.Journey.Do(step);
        game.Journey.Player.Await(() => Cached().Count == 0, "have room on the disk");
        Assert.Equal("True", VeltoUserDataStorageUtility.GetStorage<string>(VeltoMachineStorageKey.ADV_AUTO));
        Assert.Equal(me, VeltoUserDataStorageUtility.GetStorage<string>(VeltoUserDataStorageKey.USER_ID));
    }

    // Made by an earlier version: it is never made anew, or it would show nothing.
    [Fact]
    public void WhatAnOlderVersionHasSavedIsRead()
    {
        using (var saved = typeof(UpdateTests).Assembly.GetManifestResourceStream("OldPlayer.zip")!)
            ZipFile.ExtractToDirectory(saved, Player);
        using var game = new ScriptedGame(new() { Storage = Player }, new() { Clock = new ClockFrom("2026-12-28T13:00") });
        foreach (
            var step in (string[])
                [
                    "tap TITLE_TAP_TO_START",
                    "patience 120",
                    "see RECOVERY_CONFIRM", // he had paid for something when the game ended
                    "tap OK",
                    "see RECOVERY_COMPLETE",
                    "tap OK",
                    "see HomeView",
                    "see no Loading",
                    "tap _chatButton",
                    "tap \"Whisper\" in VeltoTab",
                    "see \"Ben\" in ChatWhisperCell",
                    "see \"1\" in VeltoTab", // he had not read the last one
                    "tap ChatWhisperCell",
                    "see \"At the long table, at eight.\"",
                    "see \"And the bread.\"",
                    "tap _closeButton in ChatView",
                    "tap _menuButton",
                    "tap _toItem", // he held things that the game no longer knows
                    "see ItemListItemCellView",
                    "wait 1",
                    "see no ITEM_EXPIRED_TITLE",
                ]
        )
            game.Journey.Do(step);
        Assert.Equal(0, VeltoAudioManager.Instance.VolumeData.bgmVolume);
        Assert.Equal(Sortkey.TOTAL_POWER, CharacterCommonFilter.Load(VeltoMachineStorageKey.SORT_DECK_CHARACTER).SortKey);
    }

    void Put(string name, string text) =>
        Files.Replace(Path.Combine(World, name + ".dat"), new BundleWriter().Text("text", text).ToArray(), sure: false);

    ScriptedGame Begin()
    {
        var game = new ScriptedGame(
            new() { Storage = Player, Content = World },
            new() { GameDataFolder = Directory.Exists(Data) ? Data : null }
        );
        foreach (var step in (string[])["tap TITLE_TAP_TO_START", "patience 120", "see HomeView", "see no Loading"])
            game.Journey.Do(step);
        return game;
    }

    static void FetchAll(ScriptedGame game)
    {
        var isHere = false;
        VeltoAssetManager.Instance.PreDownload(VeltoAssetManager.Instance.GetAllAssetBundleNameList(), _ => isHere = true);
        game.Journey.Player.Await(() => isHere, "have all files");
    }

    /// <summary>A file in the cache is named by its digest.</summary>
    Dictionary<string, DateTime> Cached() =>
        new DirectoryInfo(Path.Combine(Player, "vessa", "v1"))
            .EnumerateFiles("*", SearchOption.AllDirectories)
            .Where(static file => file.Name != ".meta")
            .ToDictionary(static file => file.Name, static file => file.LastWriteTimeUtc);

    IEnumerable<string> Digests() =>
        Directory
            .EnumerateFiles(World, "*.dat", SearchOption.AllDirectories)
            .Select(static file => Marlo.MD5.Hash(File.ReadAllBytes(file)))
            .Distinct()
            .Order();
}
