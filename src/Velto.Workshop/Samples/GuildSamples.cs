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
