using Velto.Server;
using Velto.Workshop;

namespace Velto.Tests;

/// <summary>Commands of a shared battle on their way between its members, through the real room service.</summary>
public sealed class BattleRoomTests : IDisposable
{
    sealed class Rules : IRoomRules
    {
        public string? UserOf(string authToken) => authToken;

        public bool MayJoin(string room, string userId) => userId != "stranger";

        public string? Present(string room, IReadOnlyList<string> userIds, bool isHostMissed) => null;

        // Who hears it judges for himself too.
        public bool MaySay(string room, string userId, bool isHost, string type, byte[] body) => true;
    }

    readonly RoomService _rooms = new(new Rules());
    readonly Host _host;

    public BattleRoomTests() => _host = new(_rooms.Map);

    int Port => _host.Port;

    public void Dispose()
    {
        _host.Dispose();
        _rooms.Dispose();
    }

    sealed class Member : IDisposable
    {
        public readonly OtherGame Game;
        public readonly string Name;
        public readonly List<string> Heard = [];
        public OpenAndJoinOrCreateRoomResult? Entered;
        BattlePalloCommandManager _room = null!;

        public Member(string name, int port)
        {
            Game = new(name);
            Name = name;
            Game.Do(() =>
            {
                var settings = (CommonSettingMasterResponseDto)RecordFiller.Make(typeof(CommonSettingMasterResponseDto), new Random(1))!;
                settings.data.pallo = new()
                {
                    url = "127.0.0.1",
                    port = port,
                    appId = "velto",
                };
                VeltoCommonSetting.UpdateData(settings);
                new SceneObject("Clock").Add<BattleDateTime>();
                _room = new SceneObject("Battle").Add<BattlePalloCommandManager>();
                _room.OnRoomJoinUser += user => Heard.Add(user + " came");
                _room.OnRoomLeaveUser += user => Heard.Add(user + " went");
            });
        }

        public Member Enter(string battle = "battle")
        {
            do
            {
                Game.Do(() =>
                {
                    Entered = null;
                    _room.OpenAndJoinOrCreateRoom(Name, battle, false, result => Entered = result);
                });
                Game.Until(() => Entered is not null, "the room");
            } while (Entered!.openResult is not { success: true }); // on a busy machine the door may open too late
            Game.Errors.Clear();
            return this;
        }

        public void Send(ICommandData record, OnSent? done = null) => _room.SendCommandData(record, done, null, null);

        public List<string> Commands() => Game.Ask(() => _room.CommandQueueEnumerable.Select(record => record.ToString()!).ToList());

        public int Count => _room.CommandQueueCount;

        public bool Knows(string user) => Game.Ask(() => _room.IsJoinRoomUser(user));

        public void Dispose() => Game.Dispose();
    }

    static ICommandData Command(string sender, int number) =>
        number % 10 == 0
            // Long ones travel compressed, and take longer to pack than what is sent after them.
            ? new SnapshotEventData
            {
                Id = $"{sender}{number}",
                SenderUserId = sender,
                RequestUserId = "ben",
                Snapshot = new() { HuntInitCompleteUserList = [.. Enumerable.Range(0, 2000).Select(i => $"user {i}")] },
            }
            : new PoisonCommandData
            {
                Id = $"{sender}{number}",
                SenderUserId = sender,
                TargetBattleCharacterId = $"c{number}",
            };

    [Fact]
    public void AllTakeTheSameCommandsOnceAndInOneOrderThoughALineBreaks()
    {
        using var cable = new Cable(Port);
        using Member anna = new Member("anna", Port).Enter(),
            ben = new Member("ben", cable.Port).Enter(),
            cora = new Member("cora", Port).Enter();
        Assert.All([anna, ben, cora], member => Assert.True(member.Entered!.IsSuccess));
        var answers = 0;
        for (var i = 0; i < 40; i++)
        {
            foreach (var member in new[] { anna, ben })
                member.Game.Do(() =>
                {
                    member.Send(Command(member.Name, i), isError => Interlocked.Add(ref answers, isError ? 1000 : 1));
                    if (i % 4 == 0)
                        member.Send(Command(member.Name, i / 2)); // once more, and late
                });
            if (i == 20)
                cable.Cut();
        }
        foreach (var member in new[] { anna, ben, cora })
            member.Game.Until(() => member.Count >= 80 && answers >= 80, "all commands");
        var commands = cora.Commands();
        Assert.Equal(80, commands.Count);
        Assert.Equal(commands, anna.Commands());
        Assert.Equal(commands, ben.Commands());
        foreach (var name in new[] { "anna", "ben" })
            Assert.Equal(
                Enumerable.Range(0, 40).Select(i => $"Id={name}{i},"),
                commands.Where(text => text.Contains($"SenderUserId={name},")).Select(text => text.Split(' ')[1])
            );
        Assert.All([anna, ben, cora], member => Assert.Empty(member.Game.Errors));
    }

    [Fact]
    public void MembersComeAndGoAndSpeakForThemselves()
    {
        using Member anna = new Member("anna", Port).Enter(),
            cora = new("cora", Port);
        using (var ben = new Member("ben", Port).Enter())
        {
            anna.Game.Until(() => anna.Heard.Contains("ben came"), "ben");
            Assert.True(anna.Knows("ben") && ben.Knows("anna"));
            ben.Game.Do(() => ben.Send(Command("anna", 1))); // not his to say
            ben.Game.Do(() => ben.Send(Command("ben", 2)));
            anna.Game.Until(() => anna.Count > 0, "ben's command");
            Assert.Contains("Id=ben2,", Assert.Single(anna.Commands()));
            Assert.Contains("ben sent a command of anna", Assert.Single(anna.Game.Errors));
        }
        anna.Game.Until(() => anna.Heard.Contains("ben went"), "the farewell");
        Assert.False(anna.Knows("ben"));

        Assert.True(cora.Enter("").Entered!.IsError); // answers, though there is no such battle
        using var stranger = new Member("stranger", Port).Enter();
        Assert.True(stranger.Entered!.IsError);
    }
}
