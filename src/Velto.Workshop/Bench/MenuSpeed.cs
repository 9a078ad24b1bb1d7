using Velto.Server;

namespace Velto.Workshop;

/// <summary>What menus compute for a player who has everything must fit into one frame.</summary>
sealed class MenuSpeed : Benchmark
{
    const int Weapons = 1000,
        Characters = 200;
    const double Frame = 1000 / 60.0;

    static WorkManager Works => ServiceContainer.WorkManager;

    public override IEnumerable<Figure> Measure()
    {
        using var server = GameServer.Start(new() { Seed = 1 });
        using var game = new UnseenGame(server);
        game.Change(Fill);
        InviteMore();

        List<Attribute> attributes = [Attribute.FIRE, Attribute.WATER, Attribute.WIND, Attribute.EARTH];
        var weapons = Works.UserWeaponDataManager.GetAllDataList();
        Works.DeckEditWork.Init(-1);
        var best = Milliseconds(
            () => Works.WorkUtility.SortWeaponList(weapons, attributes, Sortkey.TOTAL_POWER, SortType.DESC, SkillCategory.NONE),
            () =>
                Works.DeckCommonWork.Recommend(
                    Works.DeckCommonWork.SetDeckCharacterRecommend(
                        DeckImportantPoint.TOTAL_RATING,
                        Attribute.FIRE,
                        VeltoConfig.RECOMMEND_CHARACTER_SELECT_COUNT,
                        null
                    )!,
                    DeckImportantPoint.TOTAL_RATING,
                    Attribute.FIRE,
                    isOrderFixed: false
                ),
            () => Works.DeckEditWork.ChangeCurrentEditCharacter(0),
            () =>
            {
                foreach (var city in Works.MapCityDataManager.GetAllDataList())
                    Works.QuestWork.GetCityQuests(city.MapCityId);
            },
            () => Works.EventTopWork.GetEventTopDataList(),
            () => Works.WeaponEnhanceWork.Init(weapons[0].UserWeaponId)
        );
        yield return new($"sort and filter {weapons.Count} weapons, ms", best[0], Frame);
        yield return new(
            $"recommend a deck from {Works.UserCharacterDataManager.GetAllDataList().Count} characters and {weapons.Count} weapons, ms",
            best[1],
            Frame
        );
        yield return new("lists for one character of a deck, ms", best[2], Frame);
        yield return new($"quest lists of all cities, {Works.UserQuestDataManager.GetAllDataList().Count} quests, ms", best[3], Frame);
        yield return new("event list, ms", best[4], Frame);
        yield return new($"open the forge with {weapons.Count} weapons, ms", best[5], Frame);
    }

    // The story has fewer people than the menus must bear, so the client alone is told of their doubles.
    internal static void InviteMore()
    {
        var master = ServiceContainer.VeltoMasterDataManager;
        var user = ServiceContainer.VeltoUserDataManager;
        var people = master.MasterData.character.data;
        var owned = user.UserData.userGetCharacter.list;
        var doubles = Enumerable.Range(0, Characters - owned.Length).Select(i => (Of: owned[i % owned.Length], Id: $"double-{i}")).ToList();
        master.SaveMasterData(
            new()
            {
                character = new()
                {
                    data =
                    [
                        .. people,
                        .. doubles.Select(each =>
                            people
                                .First(row => row.character_id == each.Of.character_id)
                                .As<CharacterMasterResponseData>()
                                .With(row => row.character_id = each.Id)
                        ),
                    ],
                },
            }
        );
        user.SaveUserData(
            new()
            {
                userGetCharacter = new()
                {
                    list =
                    [
                        .. owned,
                        .. doubles.Select(each => each.Of.As<UserGetCharacterListResponseData>().With(row => row.character_id = each.Id)),
                    ],
                },
            }
        );
    }

    /// <summary>Everybody, and 1,000 weapons.</summary>
    internal static void Fill(Player player, Call call)
    {
        foreach (var row in call.Data.Master.character.data)
            if (player.Characters.TrueForAll(each => each.character_id != row.character_id))
                player.AddCharacter(call, row.character_id);
        var kinds = call.Data.Master.weapon.data;
        for (var i = player.Weapons.Count; i < Weapons; i++)
            player.AddWeapon(call, kinds[i % kinds.Length].weapon_id, 1 + i % 20);
    }
}
