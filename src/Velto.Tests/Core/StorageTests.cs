namespace Velto.Tests;

public class StorageTests : EngineTest
{
    static readonly AsyncLocal<string?> Folder = new();
    protected override EngineSettings Settings => new() { Storage = Folder.Value = Directory.CreateTempSubdirectory("velto-").FullName };

    [Fact]
    public void ARecordIsReadBackAsWhatItWas()
    {
        var filter = new WeaponFilter
        {
            Attributes = [Attribute.FIRE],
            SortKey = Sortkey.HP,
            SortType = SortType.DESC,
        };
        VeltoUserDataStorageUtility.SaveStorage(VeltoMachineStorageKey.SORT_DECK_WEAPON, filter);
        var read = VeltoUserDataStorageUtility.GetStorage<WeaponFilter>(VeltoMachineStorageKey.SORT_DECK_WEAPON);
        Assert.Equal([Attribute.FIRE], read!.Attributes);
        Assert.Equal((Sortkey.HP, SortType.DESC), (read.SortKey, read.SortType));

        Assert.Null(VeltoUserDataStorageUtility.GetStorage<HomeData>(VeltoMachineStorageKey.SORT_DECK_WEAPON));
        Assert.Null(VeltoUserDataStorageUtility.GetStorage<HomeData>(VeltoUserDataStorageKey.HOME));
    }

    [Fact]
    public void ADamagedRecordCountsAsNone()
    {
        VeltoUserDataStorageUtility.SaveStorage(VeltoUserDataStorageKey.QUEST, new QuestStorageData { lastOpenQuestId = "quest" });
        var path = DataStorageUtils.MakeStorageFilePath(StorageSpace.USER, "QUEST");
        File.WriteAllBytes(path, File.ReadAllBytes(path)[..^3]);
        Assert.Null(VeltoUserDataStorageUtility.GetStorage<QuestStorageData>(VeltoUserDataStorageKey.QUEST));
    }

    [Fact]
    public void ANewAccountBeginsWithoutTheOldOnesRecords()
    {
        VeltoUserDataStorageUtility.SaveStorage(VeltoUserDataStorageKey.USER_ID, "ada");
        VeltoUserDataStorageUtility.SaveStorage(VeltoMachineStorageKey.ADV_AUTO, "True");
        VeltoUserDataStorageUtility.SaveStorage(VeltoUserPersistentDataStorageKey.USER_TOKEN_EXPIRE_TIME, "5");
        VeltoUserDataStorageUtility.DeleteAllStorage();
        VeltoUserDataStorageUtility.DeleteAllStorage();
        Assert.Null(VeltoUserDataStorageUtility.GetStorage<string>(VeltoUserDataStorageKey.USER_ID));
        Assert.Equal("True", VeltoUserDataStorageUtility.GetStorage<string>(VeltoMachineStorageKey.ADV_AUTO));
        Assert.Equal("5", VeltoUserDataStorageUtility.GetStorage<string>(VeltoUserPersistentDataStorageKey.USER_TOKEN_EXPIRE_TIME));
    }

    [Fact]
    public void EachAccountOfAMachineKeepsItsOwnMemories()
    {
        foreach (var account in (string[])["ada", "ben"])
        {
            VeltoUserDataStorageUtility.UseMemoriesOf(account);
            Assert.Null(VeltoUserDataStorageUtility.GetStorage<string>(VeltoUserDataStorageKey.MAP));
            VeltoUserDataStorageUtility.SaveStorage(VeltoUserDataStorageKey.USER_ID, account);
            VeltoUserDataStorageUtility.SaveStorage(VeltoUserDataStorageKey.MAP, "where " + account + " was");
        }
        VeltoUserDataStorageUtility.SaveStorage(VeltoUserDataStorageKey.FIRST_CLEAR_QUEST, "ben's");
        foreach (var account in (string[])["ada", "ben", "ada"])
        {
            VeltoUserDataStorageUtility.UseMemoriesOf(account);
            Assert.Equal($"where {account} was", VeltoUserDataStorageUtility.GetStorage<string>(VeltoUserDataStorageKey.MAP));
            Assert.Equal(
                account == "ben" ? "ben's" : null,
                VeltoUserDataStorageUtility.GetStorage<string>(VeltoUserDataStorageKey.FIRST_CLEAR_QUEST)
            );
        }
    }

    public override void Dispose()
    {
        base.Dispose();
        Files.Clear(Folder.Value!);
    }
}
