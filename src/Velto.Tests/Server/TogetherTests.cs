using Pallo;
using Velto.Server;
using Vessa;
using Whisko;
using Whisko.Network;
using Whisko.Transport;

namespace Velto.Tests;

/// <summary>Two games on one machine, each with its own client libraries.</summary>
public class TogetherTests
{
    [Fact]
    public void TwoPlayersShareABattleAndAChat()
    {
        using var server = SteadyServer.Start();
        using var engine = new Engine();
        using ApiClient anna = new ApiClient(server, "anna").Login(),
            ben = new ApiClient(server, "ben").Login();
        var names = new[] { anna, ben }.Select(client => client.UserId).ToArray();
        foreach (var player in new[] { anna, ben })
            player.Batch(new AdvReadRequestDto("quest-main-1-1", false, 0));
        var master = anna.Post<MasterResponseDto>(
            "/setting",
            new Dictionary<string, MasterRequestDto>
            {
                ["common_setting"] = new()
                {
                    method = "master.get",
                    data = new() { key = "common_setting", hash = "" },
                },
            }
        )!;
        var setting = master.common_setting.data;

        // One begins, the other comes to help.
        var battle = anna.Batch(new BattleStartRequestDto("quest-main-1-2", "multi", "", 0)).battleStart;
        var joined = ben.Batch(new BattleStartByIdRequestDto("quest-main-1-2", battle.battle_id, "", "recommend", 0)).battleStartById;
        // Helpers hold the places until then; he takes the first of them.
        Assert.Equal([false, true, true, true], battle.party.Select(party => party.npc));
        // A new clerk's own blows decide.
        var attacks = battle
            .party.Select(party => party.characters[0].param)
            .Select(param => Math.Max(param.physical_attack, param.magic_attack));
        Assert.All(attacks.Skip(1), attack => Assert.InRange(attack, 1, attacks.First() / 2));
        Assert.Equal([names[0], names[1], battle.party[2].user_id, battle.party[3].user_id], joined.party.Select(party => party.user_id));
        Assert.Equal(names[0], ben.Batch(new BattleGetHostRequestDto(battle.battle_id, 0)).battleGetHost.host_id);

        var rooms = new[] { battle.auth_token, joined.auth_token }
            .Select(token =>
            {
                var client = new SceneObject("player").Add<PalloClientWrapper>();
                client.Init(
                    new PalloClientConfig
                    {
                        AppId = setting.pallo.appId,
                        Address = setting.pallo.url,
                        Port = setting.pallo.port,
                        EndPoint = "/ws",
                        DefaultTimeout = 30_000,
                        DefaultReconnectDuration = 20_000,
                    }
                );
                OpenResult? opened = null;
                client.Open(token, 0, result => opened = result);
                engine.TurnUntil(() => opened is not null, "the connection");
                JoinRoomResult? room = null;
                client.JoinOrCreateRoom(battle.battle_id, null, 0, result => room = result);
                engine.TurnUntil(() => room is not null, "the room");
                Assert.False(room!.IsError);
                return client;
            })
            .ToArray();
        var heard = new List<string>();
        rooms[1].EventListener.onPubBinaryMessageRoom += message => heard.Add(message.type!);
        var strike = new PreActionCommandData { SenderUserId = names[0], ExecuteCharacterId = names[0] + "_0" };
        var (word, body) = new BattlePalloMsgSerializer().Serialize(strike);
        rooms[0].SendRoomSync(battle.battle_id, body!, word, 0, null);
        engine.TurnUntil(() => heard.Count > 0, "the strike");

        // The host goes; the battle does not.
        rooms[0].Close();
        engine.TurnUntil(
            () => ben.Batch(new BattleGetHostRequestDto(battle.battle_id, 0)).battleGetHost.host_id == names[1],
            "the new host"
        );

        X509Manager.Load(File.ReadAllBytes(server.AuthorityFile));
        var chats = new[] { anna, ben }
            .Select(player =>
            {
                var client = WhiskoClient.Instantiate(
                    async () => player.Batch(new ChatGenerateTokenRequestDto(0)).chatGenerateToken.chat_token,
                    timeout: 30
                );
                client.Open(setting.whisko.url, setting.whisko.port, 30_000, useSsl: true);
                engine.TurnUntil(() => client.IsAuthorized, "the chat");
                return client;
            })
            .ToArray();
        var group = anna.Batch(new ChatCreateRequestDto("The hall", 0)).chatCreate.created_chat_id;
        SubscribeAck? Hear(WhiskoClient client)
        {
            SubscribeAck? answer = null;
            client.Subscribe(group, 10, (_, ack) => answer = ack);
            engine.TurnUntil(() => answer is not null, "the group");
            return answer;
        }
        Assert.NotEqual(SubscribeAck.Types.ReturnCode.Success, Hear(chats[1])!.ReturnCodes[0]); // not invited yet
        ben.Batch(new ChatJoinRequestDto(group, 0));
        Assert.Equal(SubscribeAck.Types.ReturnCode.Success, Hear(chats[1])!.ReturnCodes[0]);
        chats[1].OnPublish += message => heard.Add($"{message.Sender}: {message.UserInput}");
        chats[0].Publish(group, 10, "Soup?", retain: true, (_, _) => { });
        engine.TurnUntil(() => heard.Contains($"{names[0]}: Soup?"), "the invitation to soup");

        // Anybody may call a player for help; only that player hears it.
        var rules = new ChatTopics(server.Api);
        Assert.True(rules.MaySpeak("help_" + names[0], names[1]) && rules.MayHear("help_" + names[0], names[0]));
        Assert.False(rules.MayHear("help_" + names[0], names[1]));

        // Nobody speaks under another's name, even if he gives it twice or beside nonsense.
        foreach (var forged in (string[])["""{"\ud800":1,"name":"Queen"}""", """{"name":"Queen"}""", """{"name":"Queen","name":"Queen"}"""])
            Assert.DoesNotContain("Queen", rules.Sign(Google.Protobuf.ByteString.CopyFromUtf8(forged), names[1]).ToStringUtf8());
        Assert.Null(server.LastFault);
    }

    [Theory]
    [InlineData("Robin", "chara/wren.dat")]
    [InlineData("Wren", "chara/robin.dat")]
    public void BundlesComeFromTheContentFolderAsTheyAre(string replaced, string left)
    {
        var content = Directory.CreateTempSubdirectory("velto");
        var folder = content.CreateSubdirectory("chara").FullName;
        foreach (var bird in (string[])["Robin", "Wren"])
            File.WriteAllText(Path.Combine(folder, bird + ".dat"), "a bird");
        using (var server = SteadyServer.Start(new() { ContentFolder = content.FullName }))
        using (var engine = new Engine(new() { Storage = Path.Combine(content.FullName, "client") }))
        {
            VessaManager.Setup(
                new()
                {
                    url = server.BaseUrl + "/assets",
                    appId = 3,
                    version = 3,
                    cachingType = CachingType.VessaAutoDelete,
                    maxParallelDownload = 2,
                },
                reset: true
            );
            FetchList();
            File.WriteAllText(Path.Combine(folder, replaced + ".dat"), "another bird");
            FetchList();
            string? failure = "waiting";
            VessaManager.AssetBundleLoader.PreDownload(left, error => failure = error?.Code);
            engine.TurnUntil(() => failure != "waiting", "the bundle");
            Assert.Null(failure);

            void FetchList()
            {
                bool? updated = null;
                VessaManager.StartDbUpdate(error => updated = error is null);
                engine.TurnUntil(() => updated is not null, "the list");
                Assert.True(updated);
            }
        }
        Files.Clear(content.FullName);
    }

    [Fact]
    public void AnAccountMovesWithItsNameAndPassword()
    {
        using var server = SteadyServer.Start();
        using var http = new HttpClient { BaseAddress = new(server.BaseUrl) };
        string Ask(string call, string name, string password, string? token = null)
        {
            using var answer = http.PostAsync(
                "/account/" + call,
                System.Net.Http.Json.JsonContent.Create(
                    new
                    {
                        id = name,
                        password,
                        token,
                    }
                )
            ).Result;
            return answer.IsSuccessStatusCode ? answer.Content.ReadAsStringAsync().Result : ((int)answer.StatusCode).ToString();
        }
        Assert.Equal("{}", Ask("save", "wren", "soup", "the token"));
        Assert.Equal("403", Ask("save", "wren", "salt", "another token"));
        Assert.Equal("403", Ask("load", "wren", "salt"));
        Assert.Equal("404", Ask("load", "rolf", "soup"));
        Assert.Equal("400", Ask("load", "", ""));
        Assert.Contains("the token", Ask("load", "wren", "soup"));
        Assert.Equal("{}", Ask("remove", "wren", "soup"));
        Assert.Equal("404", Ask("load", "wren", "soup"));
    }

    [Fact]
    public void AFifthPlayerFindsNoRoom()
    {
        using var server = SteadyServer.Start();
        string Enter(string name, string? battleId)
        {
            using var player = new ApiClient(server, name).Login();
            player.Batch(new AdvReadRequestDto("quest-main-1-1", false, 0));
            return battleId is null
                ? player.Batch(new BattleStartRequestDto("quest-main-1-2", "multi", "", 0)).battleStart.battle_id
                : player.Batch(new BattleStartByIdRequestDto("quest-main-1-2", battleId, "", "recommend", 0)).battleStartById.response_type;
        }
        var battle = Enter("anna", null);
        Assert.Equal(
            ["success", "success", "success", "max"],
            ((string[])["ben", "cid", "dora", "eve"]).Select(name => Enter(name, battle))
        );
    }
}
