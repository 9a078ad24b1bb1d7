namespace Velto.Workshop;

static class GuildLobbyViewSamples
{
    [Sample]
    static void Full(GuildLobbyView lobby) => Open(lobby, 10);

    [Sample]
    static void Three(GuildLobbyView lobby) => Open(lobby, 2);

    [Sample]
    static void Alone(GuildLobbyView lobby) => Open(lobby, 0);

    static void Open(GuildLobbyView lobby, int others)
    {
        var members = Members(others);
        lobby.Setup(members[0], members[1..], null);
        lobby.Run(Play());

        async Routine Play()
        {
            await lobby.Load();
            await lobby.StartLobby();
            await Wait.Seconds(2);
            lobby.ShowMessage("Who has eaten the last biscuit?");
            lobby.ShowMessage(
                "member-2",
                "<size=999>Not me! I had the one before it, and the one before that, but the last one was gone when I came."
            );
            lobby.ShowStamp("member-4", "stamp_aria");
            lobby.Run(lobby.ShowRescue("member-1", new() { Quest = new QuestData { Title = "The tide is late" } }));
        }
    }

    /// <summary>The player and so many others.</summary>
    public static List<GuildMemberData> Members(int others) => [.. Enumerable.Range(0, 1 + others).Select(MemberOf)];

    static GuildMemberData MemberOf(int number)
    {
        var leader = Examples.CharacterOf(number);
        leader.SkeletonType = leader.AssetId.Split('_')[1];
        return new()
        {
            UserId = $"member-{number}",
            Name = $"Member {number}",
            Role = number switch
            {
                1 => GuildRole.LEADER,
                2 => GuildRole.SUB_LEADER,
                _ => GuildRole.NORMAL,
            },
            LeaderCharacter = leader,
        };
    }
}

static class GuildTopSamples
{
    [Sample]
    static void Leader(GuildTopViewModel top) => Open(top, GuildRole.LEADER, 10);

    [Sample]
    static void Member(GuildTopViewModel top) => Open(top, GuildRole.NORMAL, 3);

    /// <summary>Its second page.</summary>
    [Sample]
    static void Ropes(GuildTopViewModel top)
    {
        Open(top, GuildRole.LEADER, 3);
        new Sequence().Pause(4).Then(static () => Engine.Current.Root.AllBelow<GuildSliderController>().First().Slide(toRight: true));
    }

    static void Open(GuildTopViewModel top, GuildRole role, int others)
    {
        var members = GuildLobbyViewSamples.Members(others);
        members[0].Role = role;
        top.ContentData = new GuildTopData
        {
            guild = new()
            {
                Name = "Long Table",
                Description = "Soup at eight. Bring a spoon and somebody hungry.",
                SearchId = "123456789",
                Level = 3,
                RegularMemberCount = members.Count,
                TaxRate = 5,
                XBoostStarts = [new(2026, 1, 1, 12, 0, 0), new(2026, 1, 1, 20, 0, 0)],
            },
            user = members[0],
            memberList = members[1..],
            normalStampList = ["stamp_aria", "stamp_rolf"],
            warpMaterialList =
            [
                .. Enumerable
                    .Repeat(0, 9)
                    .Select(static _ => new GuildWarpMaterialCellData { WarpMaterialId = "warp-rope", IsActive = true }),
            ],
        };
        // The guild's pages hide until they are told to load.
        new Sequence()
            .Pause(0.1f)
            .Then(() => top.LoadContentView = true)
            .Pause(3)
            .Then(() => top.StartContentView = true)
            .Pause(4)
            .Then(() => Say(top, members[2], "Who has eaten the last biscuit?"))
            .Pause(1)
            .Then(() => Say(top, members[3], "Not me! I had the one before it, and the one before that."));
    }

    static void Say(GuildTopViewModel top, GuildMemberData member, string words) =>
        top.GuildChatMessageData.Add(
            new()
            {
                UserId = member.UserId,
                Message = words,
                MessageType = ChatMessageType.NORMAL,
            }
        );
}
