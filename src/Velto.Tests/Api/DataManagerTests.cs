using System.Collections;
using Velto.Server;

namespace Velto.Tests;

public sealed class DataManagerTests : IDisposable
{
    readonly GameServer _server = GameServer.Start(new() { Seed = 1 });

    public void Dispose() => _server.Dispose();

    static WorkManager Works => ServiceContainer.WorkManager;

    [Fact]
    public void TheWholeGamesDataCanBeRead()
    {
        using var session = new GameSession(_server).Enter();
        foreach (
            var property in typeof(WorkManager)
                .GetProperties()
                .Where(property => property.PropertyType.IsSubclassOf(typeof(AbsDataManager)))
        )
        {
            var manager = property.GetValue(Works)!;
            if (manager.GetType().GetMethod("GetAllDataList") is { } all)
                Assert.NotNull((IList?)all.Invoke(manager, null));
        }
        Assert.DoesNotContain(session.Lines, line => line.StartsWith("Error"));

        Assert.NotEmpty(Works.GachaSetDataManager.GetAllDataList().SelectMany(set => set.GachaList));
        Assert.NotEmpty(Works.ShopDataManager.GetAllDataList());
        var presenters = Works.HappyBoxDataManager.GetHappyBoxCharacterDataList();
        Assert.NotEmpty(presenters);
        Assert.DoesNotContain(
            presenters.SelectMany(group => group.CharacterList),
            one => one.NpcData is null || string.IsNullOrEmpty(one.Message)
        );
        Assert.NotEmpty(Works.EventScheduleDataManager.GetAllDataList());
        Assert.NotEmpty(Works.UserExchangeDataManager.GetValidAllDataList());
        Assert.NotNull(Works.UserQuestDataManager.GetInitialMainQuest());
        Assert.NotNull(
            Works.MapDataManager.GetTargetMapDataByQuestId(Works.UserQuestDataManager.GetInitialMainQuest()!.QuestId)?.TargetWorld
        );
    }

    [Fact]
    public void AnEmptyDeckHasNoLeader()
    {
        using var session = new GameSession(_server).Enter();
        var (first, empty) = (Works.UserDeckDataManager.GetDataByIndex(0)!, Works.UserDeckDataManager.GetDataByIndex(1)!);
        Assert.Equal(first.LeaderCharacterId, first.LeaderCharacter!.CharacterId);
        Assert.Null(empty.LeaderCharacter);

        empty.InstallCharacter(2, first.LeaderCharacter);
        Assert.Equal((first.LeaderCharacterId, 2), (empty.LeaderCharacter!.CharacterId, empty.LeaderSlot));
    }

    [Fact]
    public void AskingForAQuestCostsNothing()
    {
        using var session = new GameSession(_server).Enter();
        var quests = Works.UserQuestDataManager;
        var id = quests.GetAllDataList()[0].QuestId;
        for (var i = 0; i < 3; i++)
            quests.GetData(id);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 1000; i++)
            quests.GetData(id);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Fact]
    public void ANewPlayerGetsAnAccountAndKeepsIt()
    {
        var folder = Directory.CreateTempSubdirectory("velto-client-").FullName;
        string? first;
        using (var session = new GameSession(_server, folder))
        {
            session.Succeed(ServiceContainer.ApiConnectionManager.PlatformApiConnection.ExecuteLogin);
            first = QVX.QVXBase.UserToken;
            Assert.False(string.IsNullOrEmpty(first));
        }
        using (var session = new GameSession(_server, folder))
        {
            session.Succeed(ServiceContainer.ApiConnectionManager.PlatformApiConnection.ExecuteLogin);
            Assert.Equal(first, QVX.QVXBase.UserToken);
        }
        Directory.Delete(folder, recursive: true);
    }
}
