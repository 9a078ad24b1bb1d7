namespace Velto.Workshop;

static class LabyrinthFriendPopupSamples
{
    public static List<IFriendData> Friends =>
        [
            .. ((string[])["Mirelle", "Tobren", "Pimsy", "Oakes"]).Select(
                static (name, i) =>
                    new FriendData
                    {
                        Name = name,
                        Rank = 12 + i,
                        MaxTotalPower = 9_261 + 840 * i,
                        Comment = "Two floors down. It drips.",
                        AccessTime = DateUtils.Now() - 3_600_000 * (i + 1),
                        LeaderCharacter = Examples.CharacterOf(i),
                    }
            ),
        ];

    [Sample]
    static void Four(LabyrinthFriendPopupViewModel popup) => popup.FriendList = Friends;
}

static class LabyrinthMapSamples
{
    /// <summary>The second floor has just opened; friends stand on the first.</summary>
    [Sample]
    static void Floors(OutGame.LabyrinthMap.LabyrinthMap map)
    {
        var floors = ((string[])["B1 Umbrellas", "B2 Left Gloves", "B3 Four Thousand Books"]).Select(Floor).ToList();
        var side = Floor("B2 Second Halves", 1);
        side.LabyrinthMapQuestType = LabyrinthMapQuestType.SUB;
        side.Position = new(1, 1);
        side.ParentLabyrinthMapQuestData = floors[1];
        for (var i = 1; i < floors.Count; i++)
        {
            floors[i].ParentLabyrinthMapQuestData = floors[i - 1];
            floors[i - 1].NextLabyrinthMapQuestDataList = [floors[i]];
        }
        floors[1].NextLabyrinthMapQuestDataList!.Add(side);
        floors[0].FriendList = LabyrinthFriendPopupSamples.Friends;
        floors[1].IsNewOpen = true;
        floors[1].IntroAssetId = "chara_boss001_001_M06";
        map.Setup(
            new()
            {
                HasNewOpen = true,
                LabyrinthMapQuestDataForIntro = floors[1],
                FinalMainLabyrinthMapQuestData = floors[^1],
                UserLabyrinthMapData = new UserLabyrinthMapData
                {
                    LatestLabyrinthMapQuestData = floors[1],
                    LabyrinthMapQuestDataList = [.. floors, side],
                    MainLabyrinthMapQuestDataList = [.. floors],
                    EventScheduleData = new EventScheduleData { Title = "The Storerooms" },
                },
            },
            new() { OnLoad = _ => map.Show() }
        );
    }

    static UserLabyrinthMapQuestData Floor(string title, int floor) =>
        new()
        {
            QuestData = Quests.Battle(quest =>
            {
                quest.Title = title;
                quest.FieldId = "stage_battle_106_M00";
                quest.IsClear = floor == 0;
            }),
            Floor = floor,
            Position = new(0, floor),
            IsOpen = floor < 2,
        };
}
