using System.Net;
using System.Net.WebSockets;
using Microsoft.AspNetCore.Hosting;
using Pallo;
using Pallo.Entity;
using Velto.Server;

namespace Velto.Tests;

public class RoomTests : IDisposable
{
    /// <summary>Battles in which "token-x" is x, "stranger" belongs nowhere, and the first of those who remain becomes host.</summary>
    sealed class Rules : IRoomRules
    {
        public volatile string Host = "";

        public string? UserOf(string authToken) => authToken.StartsWith("token-") ? authToken[6..] : null;

        public bool MayJoin(string room, string userId) => userId != "stranger";

        public string? Present(string room, IReadOnlyList<string> userIds, bool isHostMissed)
        {
            if (!userIds.Contains(Host))
                Host = userIds.FirstOrDefault() ?? "";
            return Host;
        }

        public bool MaySay(string room, string userId, bool isHost, string type, byte[] body) => true;
    }

    readonly Rules _rules = new();
    readonly Engine _engine = new();
    readonly RoomService _rooms;
    readonly Host _host;

    public RoomTests()
    {
        _rooms = new(_rules);
        _host = new(_rooms.Map);
    }

    int Port => _host.Port;

    public void Dispose()
    {
        _engine.Dispose();
        _host.Dispose();
        _rooms.Dispose();
    }

    sealed class Member(PalloClientWrapper client)
    {
        public readonly PalloClientWrapper Client = client;
        public readonly List<string> Heard = [];

        public void Say(string text, Action<SendRoomResult>? done = null) =>
            Client.SendRoomSync("battle", System.Text.Encoding.ASCII.GetBytes(text), "text", 0, done);
    }

    (Member Member, OpenResult Opened) Open(string name, int port, int reconnect = 20_000)
    {
        var member = new Member(new SceneObject(name).Add<PalloClientWrapper>());
        member.Client.EventListener.onPubBinaryMessageRoom += message =>
            member.Heard.Add(System.Text.Encoding.ASCII.GetString(message.body!));
        member.Client.EventListener.onPubLeaveRoom += left => member.Heard.Add($"{left.sessions![0].userId} left, host {_rules.Host}");
        member.Client.Init(
            new PalloClientConfig
            {
                AppId = "velto",
                Address = "127.0.0.1",
                Port = port,
                EndPoint = "/ws",
                DefaultTimeout = 30_000,
                DefaultReconnectDuration = reconnect,
            }
        );
        OpenResult? opened = null;
        member.Client.Open("token-" + name, 0, result => opened = result);
        _engine.TurnUntil(() => opened is not null, "the connection");
        return (member, opened!);
    }

    JoinRoomResult Join(Member member)
    {
        JoinRoomResult? joined = null;
        member.Client.JoinOrCreateRoom("battle", null, 0, result => joined = result);
        _engine.TurnUntil(() => joined is not null, "the room");
        return joined!;
    }

    Member Enter(string name, int? port = null)
    {
        var (member, opened) = Open(name, port ?? Port);
        Assert.True(opened.success && opened.isFirst);
        Assert.False(Join(member).IsError);
        return member;
    }

    [Fact]
    public void AllHearTheSameInTheSameOrderAndFindANewHostWhenOneLeaves()
    {
        Member anna = Enter("anna"),
            ben = Enter("ben");
        _rules.Host = "anna";
        List<string> answeredUnheard = [];
        for (var i = 0; i < 50; i++)
        {
            var text = $"a{i}";
            anna.Say(
                text,
                _ =>
                {
                    if (!anna.Heard.Contains(text))
                        answeredUnheard.Add(text);
                }
            );
            ben.Say($"b{i}");
        }
        _engine.TurnUntil(() => anna.Heard.Count == 100 && ben.Heard.Count == 100, "all messages");
        Assert.Empty(answeredUnheard); // who waits for his answer needn't wait for his own words any more
        Assert.Equal(anna.Heard, ben.Heard);
        Assert.Equal(
            ["anna", "ben"],
            anna.Client.GetUserSessions(anna.Client.GetRoomByName("battle")!)!.Select(session => session.userId).Order()
        );

        anna.Client.Close();
        _engine.TurnUntil(() => ben.Heard.Count == 101, "the farewell");
        Assert.Equal("anna left, host ben", ben.Heard[^1]);
    }

    [Fact]
    public void ALostConnectionLosesDoublesAndReordersNothing()
    {
        using var cable = new Cable(Port);
        Member anna = Enter("anna", cable.Port),
            ben = Enter("ben", cable.Port);
        var answers = 0;
        // So few that the service takes nobody for a babbler, though all be said again after each cut.
        string[] all = [.. Enumerable.Range(0, 200).Select(i => $"{i}")];
        for (var i = 0; i < all.Length; i++)
        {
            anna.Say(all[i], result => answers += result.IsError ? 1000 : 1);
            if (i % 60 == 30)
                cable.Cut();
            _engine.Turn();
            if (i % 7 == 0)
                Thread.Sleep(1);
        }
        _engine.TurnUntil(() => anna.Heard.Count >= all.Length && ben.Heard.Count >= all.Length && answers >= all.Length, "all messages");
        _engine.Turn(20);
        Assert.Equal(all, anna.Heard);
        Assert.Equal(all, ben.Heard);
        Assert.Equal(all.Length, answers);
        Assert.True(cable.Connections > 1, $"only {cable.Connections} connections"); // on a busy machine one reconnection may bridge several cuts
    }

    [Fact]
    public void AConnectionThatStaysLostIsReportedOnceAndTheOthersHearOfIt()
    {
        using var cable = new Cable(Port);
        var ben = Enter("ben");
        var (anna, _) = Open("anna", cable.Port, reconnect: 300);
        Join(anna);
        var closed = new List<(bool, bool)>();
        anna.Client.EventListener.onClose += (onPause, onBye) => closed.Add((onPause, onBye));
        cable.Cut(stays: true);
        var left = new List<bool>();
        anna.Client.LeaveRoom("battle", 0, result => left.Add(result.IsError));
        _engine.TurnUntil(() => closed.Count > 0 && ben.Heard.Count > 0, "the end of the session");
        _engine.Turn(50);
        Assert.Equal([(false, false)], closed);
        Assert.Equal([true], left); // who asked for something isn't left waiting
        Assert.StartsWith("anna left", Assert.Single(ben.Heard));
        Assert.Equal(1, _rooms.Sessions);
    }

    [Fact]
    public void WhoGoesOutOfReachIsMissed()
    {
        var ben = Enter("ben");
        _rooms.LinePatience = TimeSpan.FromSeconds(1); // for lines that begin now
        using var cable = new Cable(Port);
        var anna = Enter("anna", cable.Port);
        var isShort = false;
        anna.Client.EditSession(300, 0, _ => isShort = true); // not before: a busy machine misses her at once, and she has to come back
        _engine.TurnUntil(() => isShort, "the answer");
        cable.Mute(stays: true);
        _engine.TurnUntil(() => ben.Heard.Count > 0, "the end of the session");
        Assert.StartsWith("anna left", Assert.Single(ben.Heard));
    }

    [Fact]
    public void AServiceThatHasForgottenTheSessionEndsIt()
    {
        using var cable = new Cable(Port);
        var anna = Enter("anna", cable.Port);
        var events = new List<string>();
        anna.Client.EventListener.onConnectionError += error => events.Add($"{error}");
        anna.Client.EventListener.onClose += (_, onBye) => events.Add($"closed {onBye}");
        using var forgetful = new RoomService(_rules);
        using var restarted = new Host(forgetful.Map);
        cable.Target = restarted.Port;
        cable.Cut();
        _engine.TurnUntil(() => events.Count >= 2, "the end");
        _engine.Turn(20);
        Assert.Equal(["HandshakeHistoryFailure", "closed True"], events);
    }

    [Fact]
    public void WhoWasPausedComesBackToHisRoomWithANewToken()
    {
        var tokens = 0;
        async Routine GetToken(Action<string?> set)
        {
            await Wait.Frame;
            tokens++;
            set("token-anna");
        }
        var events = new PalloEventListener();
        var opened = new List<(bool, bool)>();
        events.onOpen += (isFirst, isSameSession) => opened.Add((isFirst, isSameSession));
        var client = new SceneObject("anna").Add<ProtobufClient>();
        client.Init("velto", GetToken, (IPalloBinaryListener)events.Listener);
        client.Open("127.0.0.1", Port, "/ws", 60_000, false);
        _engine.TurnUntil(() => client.IsAuthorized, "the connection");
        var joined = "";
        client.JoinOrCreateRoom("battle", new RoomOptions { title = "duel" }, 0, (room, _) => joined = $"{room}");
        _engine.TurnUntil(() => joined.Length > 0, "the room");
        Assert.Matches(
            @"^\[JoinRoom: Id=1, Kind=join_or_create_room, ReqTime=\[Time: s=\d+, ns=\d+\], Room=\[Room: name=battle, node=local\], Created=True, Options=\[RoomOptions: title=duel, description=, tags=null, hidden=, locked=, maxSessions=\], Sessions=\[UserSession: userId=anna, sessionId=\w+\]\]$",
            joined
        );

        // No frame turns while he is away, so that what was on its way has not waited too long.
        var answers = new List<string>();
        events.onRequestTimeout += request => answers.Add($"{request.getEntityKind()} timed out");
        client.SendRoom("battle", "wait for me", "text", 10_000, (_, ack) => answers.Add($"answered {ack.error}"));
        client.OnApplicationPause(true);
        Assert.False(client.IsAuthorized);
        Thread.Sleep(10_100); // so long may the answer take afterwards, too
        client.OnApplicationPause(false);
        _engine.TurnUntil(() => client.IsAuthorized && answers.Count > 0, "the return");
        Assert.Equal(["answered "], answers);
        Assert.Equal([(true, false), (false, true)], opened);
        Assert.Equal((2, "duel"), (tokens, client.GetRoomOptions("battle")!.title));
        Assert.Equal(-1, client.LeaveRoom("elsewhere", 0, null));

        client.Close();
        _engine.TurnUntil(() => _rooms.Sessions == 0, "the farewell");
        Assert.False(client.Reconnect());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AServiceWithoutAPublicCertificateIsTrustedWhenItsAuthorityIsPackaged(bool isPackaged)
    {
        _engine.Dispose();
        var folder = Directory.CreateTempSubdirectory("velto").FullName;
        var certificate = new LocalCertificate(folder);
        if (isPackaged)
            File.Copy(certificate.AuthorityFile, Path.Combine(folder, "ca-bundle.crt"));
        using var host = new Host(
            _rooms.Map,
            kestrel => kestrel.Listen(IPAddress.Loopback, 0, listening => listening.UseHttps(certificate.Certificate))
        );
        using (var engine = new Engine(new() { Content = folder }))
        {
            var client = new SceneObject("anna").Add<PalloClientWrapper>();
            client.Init(
                new PalloClientConfig
                {
                    Address = "127.0.0.1",
                    Port = host.Port,
                    EndPoint = "/ws",
                    UseSsl = true,
                    DefaultTimeout = 30_000,
                }
            );
            OpenResult? opened = null;
            client.Open("token-anna", 0, result => opened = result);
            engine.TurnUntil(() => opened is not null, "the connection");
            Assert.Equal(isPackaged, opened!.success);
        }
        Files.Clear(folder);
    }

    [Theory]
    [InlineData("7,handshake_ack,\aunreadable", ConnectionError.Unknown)]
    [InlineData("no frame at all", ConnectionError.HandshakeFailure)]
    public void AServiceThatSpeaksNonsenseIsGivenUp(string said, ConnectionError error)
    {
        using var service = new Host(async context =>
        {
            using var socket = await context.WebSockets.AcceptWebSocketAsync();
            await socket.ReceiveAsync(new byte[1024], context.RequestAborted);
            await socket.SendAsync(System.Text.Encoding.ASCII.GetBytes(said), WebSocketMessageType.Binary, true, context.RequestAborted);
            await socket.ReceiveAsync(new byte[1024], context.RequestAborted);
        });
        var client = new SceneObject("anna").Add<PalloClientWrapper>();
        client.Init(
            new PalloClientConfig
            {
                Address = "127.0.0.1",
                Port = new Uri(service.Url).Port,
                EndPoint = "/",
                DefaultTimeout = error == ConnectionError.HandshakeFailure ? 500 : 30_000,
            }
        );
        OpenResult? opened = null;
        client.Open("token-anna", 0, result => opened = result);
        _engine.TurnUntil(() => opened is not null, "the refusal");
        Assert.Equal((false, error), (opened!.success, opened.errorCode));
        Assert.Equal(CoreLibraryInterface.State.Closed, client.State);
    }

    [Fact]
    public void AConnectionThatNeverGreetsIsClosed()
    {
        _rooms.GreetingPatience = TimeSpan.FromSeconds(0.2);
        using var socket = new ClientWebSocket { Options = { Proxy = null } };
        using var patience = new CancellationTokenSource(TimeSpan.FromSeconds(60));
        socket.ConnectAsync(new($"ws://127.0.0.1:{Port}/ws"), patience.Token).GetAwaiter().GetResult();
        Assert.Throws<WebSocketException>(() => socket.ReceiveAsync(new byte[16], patience.Token).GetAwaiter().GetResult());
    }

    [Fact]
    public void OptionsThatAreNotSaidChangeOnlyWhatTheyShould()
    {
        RoomOptions options =
                new()
                {
                    title = "old",
                    hidden = true,
                    tags = ["a"],
                },
            said = new() { hidden = false, description = "new" };
        options.CopyFrom(said, overwriteWithNull: false);
        Assert.Equal("[RoomOptions: title=old, description=new, tags=[a], hidden=False, locked=, maxSessions=]", options.ToString());
        options.CopyFrom(new() { tags = ["b", "c"] }, overwriteWithNull: true);
        Assert.Equal("[RoomOptions: title=, description=, tags=[b,c], hidden=, locked=, maxSessions=]", options.ToString());
    }

    [Fact]
    public void OnlyThoseOfTheBattleGetIn()
    {
        var member = new Member(new SceneObject("x").Add<PalloClientWrapper>());
        member.Client.Init(
            new PalloClientConfig
            {
                Address = "127.0.0.1",
                Port = Port,
                EndPoint = "/ws",
                DefaultTimeout = 30_000,
            }
        );
        OpenResult? refused = null;
        member.Client.Open("forged", 0, result => refused = result);
        _engine.TurnUntil(() => refused is not null, "the refusal");
        Assert.Equal((false, ConnectionError.HandshakeFailure), (refused!.success, refused.errorCode));

        var (stranger, _) = Open("stranger", Port);
        Assert.Equal(ErrorCode.AuthorizationDenied, Join(stranger).Ack!.error!.code);
        SendRoomResult? sent = null;
        stranger.Say("hello", result => sent = result);
        Assert.True(sent!.IsError);
    }
}
