using System.Net;
using System.Net.Sockets;
using Google.Protobuf;
using Velto.Server;
using Whisko;
using Whisko.Network;
using Whisko.Transport;

namespace Velto.Tests;

public class ChatTests : IDisposable
{
    sealed class Rules : IChatRules
    {
        public string? UserOf(string identityToken) => identityToken.StartsWith("token-") ? identityToken[6..] : null;

        public readonly HashSet<string> Guild = ["anna"];

        public bool MayHear(string topic, string userId) => topic != "@guild" || Guild.Contains(userId);

        public bool IsOver(string topic) => false;

        public bool MaySpeak(string topic, string userId) => true;

        public (bool Exists, bool Listens) WouldHear(string to, string from) => (to != "nobody", from != "rude");

        public ByteString Sign(ByteString data, string userId) => data;
    }

    readonly string _folder = Directory.CreateTempSubdirectory("velto").FullName;
    readonly Engine _engine = new();
    readonly LocalCertificate _certificate;
    readonly Rules _rules = new();
    ChatService _chat = null!;
    Host _host = null!;

    public ChatTests()
    {
        _certificate = new(_folder);
        Serve(_certificate);
        X509Manager.Load(File.ReadAllBytes(_certificate.AuthorityFile));
    }

    void Serve(LocalCertificate certificate)
    {
        _chat = new(_rules, _folder, TimeProvider.System);
        _host = new(static _ => { }, kestrel => _chat.Listen(kestrel, IPAddress.Loopback, 0, certificate));
    }

    public void Dispose()
    {
        _engine.Dispose();
        _host.Dispose();
        Files.Clear(_folder);
    }

    sealed class Talker(WhiskoClient client)
    {
        public readonly WhiskoClient Client = client;
        public readonly List<string> Heard = [];
        public readonly List<Exception> Errors = [];
        public bool IsClosed;
    }

    Talker Open(string token, int? port = null)
    {
        var talker = new Talker(WhiskoClient.Instantiate(async () => token, timeout: 30));
        talker.Client.OnPublish += message => talker.Heard.Add($"{(message.IsSelf ? "me" : message.Sender)}: {message.UserInput}");
        talker.Client.OnWhisper += message => talker.Heard.Add($"{message.Key} whispers {message.UserInput}");
        talker.Client.OnError += talker.Errors.Add;
        talker.Client.OnClose += () => talker.IsClosed = true;
        talker.Client.Open("127.0.0.1", port ?? _chat.Port, 30_000, useSsl: true);
        _engine.TurnUntil(() => talker.Client.IsAuthorized || talker.Errors.Count > 0, "the chat");
        return talker;
    }

    T Await<T>(Action<Action<T>> ask)
        where T : class
    {
        T? answer = null;
        ask(result => answer = result);
        _engine.TurnUntil(() => answer is not null, typeof(T).Name);
        return answer!;
    }

    void Hear(Talker talker, string topic, int history = 0) =>
        Await<SubscribeAck>(done => talker.Client.Subscribe(topic, history, (_, ack) => done(ack!)));

    void Say(Talker talker, string topic, string text) =>
        Await<PublishAck>(done => talker.Client.Publish(topic, 10, text, retain: true, (_, ack) => done(ack!)));

    void Whisper(Talker talker, string to, string text) =>
        Await<WhisperAck>(done => talker.Client.Whisper(to, 10, text, (_, ack) => done(ack!)));

    [Fact]
    public void ATopicReachesAllWhoHearItAndLaterOnesReadTheLastMessages()
    {
        Talker anna = Open("token-anna"),
            ben = Open("token-ben");
        Hear(anna, "@hall");
        Say(ben, "@hall", "one");
        Hear(ben, "@hall");
        Say(anna, "@hall", "two");
        _engine.TurnUntil(() => anna.Heard.Count == 2 && ben.Heard.Count == 1, "the messages");
        Assert.Equal(["ben: one", "me: two"], anna.Heard);
        Assert.Equal(["anna: two"], ben.Heard);

        _host.Dispose(); // all of it outlives the service
        _engine.TurnUntil(() => anna.IsClosed && ben.IsClosed, "the end");
        Assert.Equal(ClientException.Code.UnexpectedClose, Assert.IsType<ClientException>(anna.Errors[^1]).code);
        Serve(_certificate);
        var cleo = Open("token-cleo");
        Hear(cleo, "@hall", history: 5);
        _engine.TurnUntil(() => cleo.Heard.Count == 2, "the history");
        Assert.Equal(["ben: one", "anna: two"], cleo.Heard);
    }

    [Fact]
    public void WhoIsSentAwayHearsNoMore()
    {
        Talker anna = Open("token-anna"),
            ben = Open("token-ben");
        _rules.Guild.Add("ben");
        Hear(anna, "@guild");
        Hear(ben, "@guild");
        Await<ListenAck>(done => ben.Client.Listen((_, ack) => done(ack!)));
        Say(anna, "@guild", "welcome");
        _rules.Guild.Remove("ben");
        Say(anna, "@guild", "he is gone");
        _rules.Guild.Add("ben"); // who comes back must ask again
        Say(anna, "@guild", "is he?");
        Whisper(anna, "ben", "bye");
        _engine.TurnUntil(() => anna.Heard.Count == 3 && ben.Heard.Contains("anna whispers bye"), "the messages");
        Assert.Equal(["anna: welcome", "anna whispers bye"], ben.Heard);
    }

    [Fact]
    public void NobodyIsFloodedWithWhispers()
    {
        Talker anna = Open("token-anna"),
            rude = Open("token-rude");
        Await<ListenAck>(done => anna.Client.Listen(0, (_, ack) => done(ack!)));
        WhisperAck.Types.ReturnCode To(string whom) =>
            Await<WhisperAck>(done => rude.Client.Whisper(whom, 10, "hey", (_, ack) => done(ack!))).ReturnCode;
        Assert.Equal(WhisperAck.Types.ReturnCode.ErrorUnknown, To("nobody"));
        Assert.Equal(WhisperAck.Types.ReturnCode.Success, To("anna"));
        // All at once: a busy machine would else be too slow to flood anybody.
        List<PublishAck> answers = [];
        for (var i = 0; i < 200; i++)
            rude.Client.Publish("@hall", 10, "hey", retain: false, (_, ack) => answers.Add(ack!));
        _engine.TurnUntil(() => answers.Count == 200, "the answers");
        Assert.InRange(answers.Count(static answer => answer.ReturnCode != 0), 20, 100);
        Assert.Empty(anna.Heard);
    }

    [Fact]
    public void AWhisperWaitsForWhoIsAway()
    {
        var anna = Open("token-anna");
        Whisper(anna, "ben", "psst");
        var ben = Open("token-ben");
        ben.Client.Listen();
        _engine.TurnUntil(() => ben.Heard.Count == 1, "the whisper");
        Whisper(anna, "ben", "still there?");
        _engine.TurnUntil(() => ben.Heard.Count == 2, "the next");
        Assert.Equal(["anna whispers psst", "anna whispers still there?"], ben.Heard);
        Assert.Empty(anna.Heard);

        ben.Client.Close();
        _engine.TurnUntil(() => ben.IsClosed, "the leave");
        Assert.Empty(ben.Errors);
        ben.Client.Open("127.0.0.1", _chat.Port, 30_000, useSsl: true);
        _engine.TurnUntil(() => ben.Client.IsAuthorized, "the return");
        Await<ListenAck>(done => ben.Client.Listen((_, ack) => done(ack!)));
        Whisper(anna, "ben", "again");
        _engine.TurnUntil(() => ben.Heard.Count == 3, "the third");
        Assert.Equal("anna whispers again", ben.Heard[^1]); // and nothing twice
    }

    /// <summary>The service is still there, but nothing reaches it, and nobody ends the connection.</summary>
    [Fact]
    public void WhoTakesLeaveOnADeadLineIsGoneAllTheSameAndCanComeBack()
    {
        using var cable = new Cable(_chat.Port);
        var anna = Open("token-anna", cable.Port);
        cable.Mute();
        var isGivenUp = false;
        anna.Client.Publish("@hall", 10, "Is anybody there?", retain: false, (_, ack) => isGivenUp = ack is null);
        anna.Client.Close();
        _engine.TurnUntil(() => anna.IsClosed, "the leave");
        Assert.True(isGivenUp);
        Assert.Empty(anna.Errors);
        anna.Client.Open("127.0.0.1", cable.Port, 30_000, useSsl: true);
        _engine.TurnUntil(() => anna.Client.IsAuthorized, "the return");
    }

    [Fact]
    public void WhoseAnswerCameTooLateListensAllTheSame()
    {
        using var cable = new Cable(_chat.Port);
        var anna = Open("token-anna", cable.Port);
        var isGivenUp = false;
        cable.Hold();
        anna.Client.Listen((_, ack) => isGivenUp = ack is null, timeout: 0.01f);
        _engine.TurnUntil(() => isGivenUp, "the time-out");
        Assert.False(anna.Client.IsListening);
        cable.Release();
        Say(anna, "@hall", "My answer has come by now.");
        Assert.Equal(
            ListenAck.Types.ReturnCode.FailureAlreadyListened,
            Await<ListenAck>(done => anna.Client.Listen((_, ack) => done(ack!))).ReturnCode
        );
        Assert.True(anna.Client.IsListening);
    }

    [Fact]
    public void WrongTokensCertificatesAndTopicsAreRefused()
    {
        Assert.Contains("FAILURE_BAD_IDENTITY_TOKEN", Assert.Single(Open("forged").Errors).Message);

        var ben = Open("token-ben");
        var ack = Await<SubscribeAck>(done => ben.Client.Subscribe(["@guild", "@hall"], 0, (_, answer) => done(answer!)));
        Assert.Equal([SubscribeAck.Types.ReturnCode.FailureTopicRuleNotFound, SubscribeAck.Types.ReturnCode.Success], ack.ReturnCodes);
        Assert.Equal(["@hall"], ben.Client.SubscribedTopics);

        var other = Directory.CreateDirectory(Path.Combine(_folder, "other")).FullName;
        X509Manager.Load(File.ReadAllBytes(new LocalCertificate(other).AuthorityFile));
        var stranger = Open("token-anna");
        Assert.IsType<System.Security.Authentication.AuthenticationException>(Assert.Single(stranger.Errors));
        _engine.TurnUntil(() => stranger.Client.Status == ConnectionStatus.Disconnected, "the end");
    }

    [Fact]
    public void TheAuthorityThatIsPackagedIsTrustedAndAMinimisedWindowTakesLeave()
    {
        _engine.Dispose();
        using var engine = new Engine(new() { Content = _folder }); // the service has put its authority there
        var closed = 0;
        var client = WhiskoClient.Instantiate(async () => "token-anna", timeout: 30);
        client.OnClose += () => closed++;
        client.OnError += error => Assert.Fail(error.Message);
        client.Open("127.0.0.1", _chat.Port, 30_000, useSsl: true);
        engine.TurnUntil(() => client.IsAuthorized, "the chat");
        client.LeaveTimeout = 300_000; // a busy machine's service takes longer over a farewell
        Screen.ChangePause(true); // no frame follows
        Assert.Equal((ConnectionStatus.Disconnected, 1), (client.Status, closed));
        Assert.True(SpinWait.SpinUntil(() => _chat.Clients == 0, 300_000));
        Screen.ChangePause(false);
        client.Open("127.0.0.1", _chat.Port, 30_000, useSsl: true);
        engine.TurnUntil(() => client.IsAuthorized, "the return");
    }

    [Theory]
    [InlineData(true, typeof(InvalidDataException))]
    [InlineData(false, typeof(ClientException))]
    public void AServiceThatSpeaksNonsenseOrNotAtAllIsGivenUp(bool speaks, Type fault)
    {
        using var service = new TcpListener(IPAddress.Loopback, 0);
        service.Start();
        var talker = new Talker(WhiskoClient.Instantiate(async () => "token-anna", timeout: speaks ? 30 : 0.3f));
        talker.Client.OnError += talker.Errors.Add;
        talker.Client.OnClose += () => talker.IsClosed = true;
        talker.Client.Open("127.0.0.1", ((IPEndPoint)service.LocalEndpoint).Port, 30_000);
        using var far = service.AcceptTcpClient();
        if (speaks)
            far.GetStream().Write([31, 0]);
        _engine.TurnUntil(() => talker.IsClosed, "the end");
        Assert.IsType(fault, talker.Errors[0]);
        Assert.Equal(ConnectionStatus.Disconnected, talker.Client.Status);
    }

    [Fact]
    public void PacketsAreCutAsTheWireSaysAndAbsurdOnesRefused()
    {
        Assert.Equal([3, 0], new Packet(new Ping()).ToBytes());
        Assert.Equal([3, 2, 8, 5], new Packet(new Ping(5)).ToBytes());
        Assert.Equal(
            Convert.FromHexString("050D0803120174180A2A0268693801"),
            new Packet(new Publish(3, "t", 10, "hi", data: null, retain: true)).ToBytes()
        );
        Assert.Equal(Convert.FromHexString("070B080712070A036162631014"), new Packet(new Subscribe(7, [new("abc", 20)])).ToBytes());

        using var stream = new MemoryStream([4, 4, 8, 5, 120, 1, 4]);
        Assert.Equal([4, 2, 8, 5], Packet.ReadFrom(stream).ToBytes()); // a field that nobody knows isn't passed on
        Assert.Equal((null, 6L), (Packet.ReadFrom(stream).body, stream.Position)); // half a packet waits
        Assert.Equal([true, false, true, false], new[] { 4, 5, 24, 25 }.Select(type => ((MessageType)type).IsAck()));

        byte[] wire = [.. new Packet(new Publish { UserInput = new string('x', 300) }).ToBytes(), .. new Packet(new Pong(7)).ToBytes()];
        var found = new List<IBase>();
        var kept = Array.Empty<byte>();
        foreach (var part in wire.Chunk(149))
        {
            var buffer = new System.Buffers.ReadOnlySequence<byte>([.. kept, .. part]);
            while (Packet.TryRead(ref buffer, out var packet))
                found.Add(packet.body!);
            kept = System.Buffers.BuffersExtensions.ToArray(buffer);
        }
        Assert.Equal([MessageType.Publish, MessageType.Pong], found.Select(message => message.MessageType));
        Assert.Empty(kept);

        foreach (
            var nonsense in (byte[][])
                [
                    [5, 0xFF, 0xFF, 0xFF, 0xFF, 0x7F],
                    [5, 0xFF, 0xFF, 0xFF, 0xFF, 0xFF, 0xFF],
                    [31, 0],
                    new Packet(new Connect(1, "token")).ToBytes(), // only clients say this
                ]
        )
            Assert.Throws<InvalidDataException>(() =>
            {
                var buffer = new System.Buffers.ReadOnlySequence<byte>(nonsense);
                Packet.TryRead(ref buffer, out _);
            });
    }

    [Fact]
    public void ABackupKeepsTheNewestMessagesAndSurvivesACutEnd()
    {
        var path = Path.Combine(_folder, "backup");
        for (var i = 1; i <= 5; i++)
            MessageBackupUtil.AppendToFile(path, new Publish { Topic = "t", MessageId = i });
        MessageBackupUtil.TrimExcess<Publish>(path, 3);
        var bytes = File.ReadAllBytes(path);
        File.WriteAllBytes(path, bytes[..^2]);
        var messages = new MessageDictionary<Publish>();
        messages.SetCapacityPerTopic(3);
        messages.Merge(new Dictionary<string, List<Publish>> { ["t"] = MessageBackupUtil.ReadFromFile<Publish>(path) });
        messages.Add(new Publish { Topic = "t", MessageId = 9 });
        messages.Add(new Publish { Topic = "t", MessageId = 10 });
        Assert.Equal([4, 9, 10], messages["t"].Select(message => message.MessageId));
        Assert.Equal((10, 4), (messages.GetMaxMessageId(), messages["t"].GetMinMessageId()));
    }

    [Fact]
    public void TheServiceRemembersTheNewestMessagesAlsoWhenItStartsAgain()
    {
        var folder = Path.Combine(_folder, "hall");
        var history = new ChatHistory<Publish>(folder, kept: 3);
        for (var i = 1; i <= 13; i++)
        {
            history.Add("hall", new Publish { MessageId = i });
            foreach (var known in new[] { history, new ChatHistory<Publish>(folder, kept: 3) })
                Assert.Equal(
                    Enumerable.Range(1, i).TakeLast(3),
                    known.Of("hall").TakeLast(3).Select(static message => (int)message.MessageId)
                );
        }
    }
}
