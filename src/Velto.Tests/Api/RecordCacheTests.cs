/*
 * Tests how tables and records are stored, announced and looked up, with an engine on a temporary
 * folder and no server. Restart closes the engine and opens another on the same folder, so
 * whatever is found afterwards has come from the disk. Some tests damage or exchange a stored file
 * before that, to see that the cache gives up the table and doesn't use it half.
 */
namespace Velto.Tests;

public sealed class RecordCacheTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("velto-store-").FullName;
    readonly List<string> _errors = [];
    Engine _engine;

    public RecordCacheTests() => _engine = new(new() { Storage = _folder });

    public void Dispose()
    {
        _engine.Dispose();
        Files.Clear(_folder);
    }

    /// <summary>
    /// Fetched anew at each use, so that after Restart it is the new engine's cache.
    /// </summary>
    static VeltoMasterDataManager Cache => ServiceContainer.VeltoMasterDataManager;

    /// <summary>
    /// The hash is "h" whatever the rows are.
    /// </summary>
    static CharacterMasterResponseDto Characters(params string[] ids) =>
        new() { hash = "h", data = [.. ids.Select(id => new CharacterMasterResponseData { character_id = id })] };

    /// <summary>
    /// The old engine must be closed before another opens the same folder.
    /// </summary>
    void Restart()
    {
        _engine.Dispose();
        _engine = new(new() { Storage = _folder });
    }

    [Fact]
    public void AFaultyListenerStopsNobodyElse()
    {
        var heard = new List<string>();
        var here = Environment.CurrentManagedThreadId; // others play beside
        void Listen(LogLevel level, string text)
        {
            if (Environment.CurrentManagedThreadId == here && text.Contains("'userGetBase' changed"))
                _errors.Add(text);
        }
        Log.Written += Listen;
        var cache = new VeltoUserDataManager();
        cache.OnUserGetBaseResponseDtoChanged += () => throw new InvalidOperationException("bad listener");
        // Notes whether the items are already stored when the base record is announced.
        cache.OnUserGetBaseResponseDtoChanged += () => heard.Add($"base, items: {cache.UserData.userGetItem is not null}");
        cache.OnUserGetItemResponseDtoChanged += () => heard.Add("items");
        cache.OnUserGetDeckResponseDtoChanged += () => heard.Add("deck");
        // Both come in one answer, yet each is stored and announced in its turn, base first. That
        // is why the listener to the base still sees no items.
        cache.SaveUserData(new() { userGetItem = new(), userGetBase = new() });
        // An answer of null changes nothing and is announced to nobody.
        cache.SaveUserData(null);
        Log.Written -= Listen;
        Assert.Equal(["base, items: False", "items"], heard);
        // The fault of the first listener is logged once, and the second has still been called.
        Assert.Single(_errors);
    }

    [Fact]
    public void TablesOutliveTheProgramAndComeAgainWhenTheyAreBroken()
    {
        // Not a table; the last line of this test looks whether it survives their deletion.
        VeltoUserDataStorageUtility.SaveStorage(VeltoUserDataStorageKey.USER_ID, "me");
        Assert.Equal("", Cache.GetHashCode("character"));
        Cache.SaveMasterData(new() { character = Characters("a", "b") });
        Assert.Equal(["a", "b"], ServiceContainer.VeltoMasterToDictionaryManager.CharacterMasterMap.Keys);

        Restart();
        Assert.Equal("h", Cache.GetHashCode("character"));
        Assert.Equal("b", ServiceContainer.VeltoMasterToDictionaryManager.CharacterMasterMap["b"].character_id);
        // The map is built once and then handed out again.
        Assert.Same(
            ServiceContainer.VeltoMasterToDictionaryManager.CharacterMasterMap,
            ServiceContainer.VeltoMasterToDictionaryManager.CharacterMasterMap
        );

        var file = DataStorageUtils.MakeStorageFilePath(StorageSpace.MASTER, "character");
        // The column names can't be read in the file, so the table is not stored as plain text.
        Assert.DoesNotContain("character", File.ReadAllText(file));
        // Three missing bytes make the whole table unusable: after the restart the map is empty,
        // not filled with the rows that could still be read.
        File.WriteAllBytes(file, File.ReadAllBytes(file)[..^3]);
        Restart();
        Assert.Equal("", Cache.GetHashCode("character"));
        Assert.Empty(ServiceContainer.VeltoMasterToDictionaryManager.CharacterMasterMap);

        Cache.DeleteMasterData();
        Assert.Equal("me", VeltoUserDataStorageUtility.GetStorage<string>(VeltoUserDataStorageKey.USER_ID));
    }

    [Fact]
    public void ATableThatFoundNoRoomIsAskedForAgainThoughItsHashDid()
    {
        Cache.SaveMasterData(new() { character = Characters("a") });
        var file = DataStorageUtils.MakeStorageFilePath(StorageSpace.MASTER, "character");
        // Kept to be put back later under a newer hash.
        var old = File.ReadAllBytes(file);
        Cache.SaveMasterData(
            new()
            {
                character = new() { hash = "newer", data = [] },
            }
        );
        Assert.Equal("newer", Cache.GetHashCode("character"));

        // The disk is now as if the newer hash had been written but its table had not. After the
        // restart neither "newer" nor the old "h" may be reported, or the old rows would pass for
        // current ones.
        File.WriteAllBytes(file, old);
        Restart();
        Assert.Equal("", Cache.GetHashCode("character"));
    }

    [Fact]
    public void AFaultyListenerToAllTablesStopsNobodyEither()
    {
        var heard = 0;
        Cache.OnAnyMasterChanged += () => throw new InvalidOperationException("bad listener");
        Cache.OnAnyMasterChanged += () => heard++;
        // Two tables in one answer, but one announcement: it is made per save, not per table.
        Cache.SaveMasterData(new() { character = Characters("a"), npc = new() });
        Assert.Equal(1, heard);
    }

    [Fact]
    public void CachedRecordsFollowTheirTables()
    {
        var characters = ServiceContainer.WorkManager.CharacterDataManager;
        Cache.SaveMasterData(new() { character = Characters("a") });
        // A record is made once per table and then reused.
        Assert.Same(characters.GetData("a"), characters.GetData("a"));
        Assert.Null(characters.GetData(null));
        // A new table drops the records made from the old one, so "a" is gone.
        Cache.SaveMasterData(new() { character = Characters("b") });
        Assert.Null(characters.GetData("a"));
        Assert.Equal("b", Assert.Single(characters.GetAllDataList()).CharacterId);

        // Looking up a known record must not allocate a single byte. The list above has already
        // made "b", so its creation isn't counted.
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++)
            characters.GetData("b");
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    /// <summary>
    /// Dots and underscores vanish and the letter after them becomes a capital; nothing else
    /// changes, so "logincampaign" stays one word.
    /// </summary>
    [Theory]
    // csharpier-ignore
    [InlineData("happy_box.open", "happyBoxOpen"), InlineData("event_achievement.getEventAchievements", "eventAchievementGetEventAchievements")]
    [InlineData("logincampaign.open", "logincampaignOpen"), InlineData("user.getBase", "userGetBase")]
    public void CallsHaveTheNamesOfTheirAnswers(string method, string key)
    {
        Assert.Equal(key, VeltoUserDataApiManager.GetMethodKey(method));
        // The answer must have a public field of exactly this name.
        Assert.NotNull(typeof(UserDataResponseDto).GetField(key));
    }
}
