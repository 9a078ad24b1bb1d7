using System.Collections;
using Velto.Server;

namespace Velto.Tests;

public sealed class DataManagerTests : IDisposable
{
    readonly GameServer _server = SteadyServer.Start(new() { Seed = 1 });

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

        var bonuses = Works.GachaSetDataManager.GetAllDataList().SelectMany(set => set.GachaList).SelectMany(gacha => gacha.Bonuses ?? []);
        Assert.NotEmpty(bonuses);
        Assert.DoesNotContain(bonuses, bonus => string.IsNullOrEmpty(bonus.Reward?.Description));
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
    public void PresentersAreListedAsOftenAsTheyAreProbable()
    {
        using var session = new GameSession(_server).Enter();
        var converter = Works.HappyBoxDataManager.Converter;
        var groups = converter.ConvertHappyBoxCharacterGroupDataList(
            """
            {
                "happy_box_character_default": { "day": 2, "character_list": [{ "message": "Hello", "voice_id": "hum" }] },
                "happy_box_character": [
                    { "id": 1, "type": "combi", "probability": 3 },
                    { "id": 2, "type": "trio" },
                    { "id": 3, "type": "crowd", "day": 5, "probability": 1, "character_list": [{ "message": "Mine" }] }
                ]
            }
            """
        )!;
        Assert.Equal([1, 1, 1, 3], groups.Select(static group => group.HappyBoxCharacterGroupID));
        Assert.Equal((HappyBoxCharacterGroupType.COMBI, 2), (groups[0].Type, groups[0].Day));
        Assert.Equal((HappyBoxCharacterGroupType.SOLO, 5), (groups[3].Type, groups[3].Day));
        Assert.Equal(["Hello hum", "Mine hum"], new[] { groups[0], groups[3] }.Select(static group => Line(group.CharacterList.Single())));
        Assert.Null(converter.ConvertHappyBoxCharacterGroupDataList("{ broken"));

        static string Line(IHappyBoxCharacterData one) => $"{one.Message} {one.VoiceId}";
    }

    [Fact]
    public void AnEmptyDeckHasNoLeader()
    {
        using var session = new GameSession(_server).Enter();
        var first = Works.UserDeckDataManager.GetDataByIndex(0)!;
        var empty = Works.UserDeckDataManager.GetDataByIndex(1)!;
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
        Files.Clear(folder);
    }
}
