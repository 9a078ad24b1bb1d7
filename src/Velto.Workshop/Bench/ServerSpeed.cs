using System.Diagnostics;
using Velto.Server;

namespace Velto.Workshop;

/// <summary>The game's services: the batch with which every client starts, and many clients at once.</summary>
sealed class ServerSpeed : Benchmark
{
    const int Clients = 200,
        Weapons = 250;
    static readonly VeltoApiSerializer Serializer = new();

    // csharpier-ignore
    static readonly UserDataRequestDto[] StartUp =
    [
        new UserGetBaseRequestDto(0), new UserGetPointRequestDto(0), new UserGetStoneRequestDto(0), new UserGetCharacterRequestDto(0), new UserGetWeaponRequestDto(0),
        new UserGetItemRequestDto(0), new UserGetDeckRequestDto(0), new UserGetQuestRequestDto(0), new UserGetMissionRequestDto(0), new UserGetTutorialRequestDto(0),
        new UserGetGachaRequestDto(0), new UserGetExchangeRequestDto(0), new UserGetWarehouseRequestDto(0), new UserGetHappyBoxRequestDto(0), new UserGetHuntMatchingRateRequestDto(0),
        new UserGetEventSchedulePointRequestDto(0), new FriendListFriendRequestDto(0), new NotificationGetRequestDto(0), new GuildGetMineRequestDto(0), new QuestTopRequestDto(0),
    ];

    public override IEnumerable<Figure> Measure()
    {
        using var server = GameServer.Start();
        var tickets = Enumerable
            .Range(0, Clients)
            .Select(i =>
                server.Api.Login(Serializer.Get<LoginRequestDto>().Pack(new() { device_id = "bench", token = $"client {i}" })).Ticket
            )
            .ToArray();
        Collect(server, tickets[0]);

        var startUp = Pack(StartUp);
        var time = Milliseconds(() => server.Api.Batch(startUp, tickets[0], null));
        yield return new($"services: a start-up batch of {StartUp.Length} calls, ms", time[0], 5);

        // One request per second and client: what all of them cost must fit into one second of one core.
        var requests = new[]
        {
            Pack([new ProfileSetCommentRequestDto("Fair tide!", 0)]),
            Pack([new UserGetPointRequestDto(0)]),
            Pack([new DeckChangeCurrentRequestDto("deck_0", 0), new UserGetDeckRequestDto(1)]),
        };
        var best = double.MaxValue;
        for (var second = 0; second < 10; second++)
        {
            var start = Process.GetCurrentProcess().TotalProcessorTime;
            for (var i = 0; i < Clients; i++)
                server.Api.Batch(requests[(i + second) % requests.Length], tickets[i], $"{second}");
            best = Math.Min(best, (Process.GetCurrentProcess().TotalProcessorTime - start).TotalMilliseconds);
        }
        yield return new($"services: {Clients} clients with a batch each, ms of one core", best, 1000);
    }

    /// <summary>Somebody who has played for a while.</summary>
    static void Collect(GameServer server, string ticket) =>
        server.Api.Between(store =>
        {
            var player = store.Find<Player>(store.IdOf("ticket", ticket))!;
            while (player.Weapons.Count < Weapons)
                player.Weapons.Add(
                    player.Weapons[0].As<UserGetWeaponListResponseData>().With(weapon => weapon.user_weapon_id = Call.NewId())
                );
            return true;
        });

    static byte[] Pack(UserDataRequestDto[] calls) =>
        Serializer
            .Get<Dictionary<string, UserDataRequestDto>>()
            .Pack(calls.Select((call, i) => (call, i)).ToDictionary(each => $"call{each.i}", each => each.call));
}
