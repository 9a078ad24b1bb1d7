using System.Net;
using Microsoft.AspNetCore.Http;
using Velto.Server;

namespace Velto.Tests;

/// <summary>What comes twice, broken, forged or for somebody else's things.</summary>
public class SafetyTests
{
    static int Stones(ApiClient client) => client.Batch(new UserGetStoneRequestDto(0)).userGetStone.earned;

    [Fact]
    public void ARepeatedRequestIsAnsweredFromItsFirstAnswer()
    {
        using var server = SteadyServer.Start();
        using var client = new ApiClient(server).Login();
        client.Batch(new PresentOpenPackageRequestDto("none", null, 0));
        var before = Stones(client);
        var token = client.Batch(new GachaCreateTokenRequestDto(0)).gachaCreateToken.token;
        var draw = new GachaDrawRequestDto("gacha-first-day", token, 1, 0, 0);
        var first = client.Send([draw], "the same")!.gachaDraw.rewards;
        var after = Stones(client);
        var second = client.Send([draw], "the same")!.gachaDraw.rewards;
        Assert.True(after < before);
        Assert.Equal(after, Stones(client));
        Assert.Equal(first.Select(reward => reward.weapon_id), second.Select(reward => reward.weapon_id));
        Assert.NotEmpty(client.Refused(draw)); // its token is used up
    }

    [Fact]
    public void WhatIsBrokenOrForgedIsRefusedAndChangesNothing()
    {
        using var server = SteadyServer.Start();
        using var client = new ApiClient(server).Login();
        var weapons = client.Batch(new UserGetWeaponRequestDto(0)).userGetWeapon.list.Length;

        foreach (var body in new byte[][] { [], [1, 2, 3], new byte[64], new byte[100_000] })
        {
            Assert.Equal(HttpStatusCode.BadRequest, client.Post("/api", body, Guid.NewGuid().ToString()).StatusCode);
            Assert.Equal(HttpStatusCode.BadRequest, client.Post("/api", body, salt: null).StatusCode);
        }
        Assert.Null(client.Post<UserDataResponseDto>("/api", new Dictionary<string, byte[]> { ["a"] = new byte[9 << 20] }));
        Assert.Contains("too large", client.Error!.message);
        Assert.Null(client.Post<UserDataResponseDto>("/api", new Dictionary<string, string> { ["a"] = "b" }));
        Assert.Contains("read", client.Error!.message);

        // A call that is refused takes the whole batch with it.
        var sword = client
            .Batch(new UserGetWeaponRequestDto(0))
            .userGetWeapon.list.First(weapon => weapon.weapon_id != "weapon-sword-harbour-issue")
            .user_weapon_id;
        client.Refused(new WeaponSellRequestDto([sword], 0), new WeaponDissolveRequestDto(["no such weapon"], 1));
        Assert.Equal(weapons, client.Batch(new UserGetWeaponRequestDto(0)).userGetWeapon.list.Length);

        var ticket = client.Ticket;
        client.Ticket = "0123456789";
        Assert.Equal("tovik.token.expired", client.Refused(new UserGetBaseRequestDto(0)));
        client.Ticket = ticket;
        client.Login(); // a new ticket makes the old one worthless
        client.Ticket = ticket;
        Assert.Equal("tovik.token.expired", client.Refused(new UserGetBaseRequestDto(0)));
        Assert.Null(server.LastFault);
    }

    [Fact]
    public void NobodyReachesWhatBelongsToSomebodyElse()
    {
        using var server = SteadyServer.Start();
        using var owner = new ApiClient(server, "owner").Login();
        using var thief = new ApiClient(server, "thief").Login();
        var weapon = owner.Batch(new UserGetWeaponRequestDto(0)).userGetWeapon.list[0];
        var id = weapon.user_weapon_id;
        var own = thief.Batch(new UserGetWeaponRequestDto(0)).userGetWeapon.list[0].user_weapon_id;
        var present = owner.Batch(new PresentListRequestDto([new() { tab = "none" }], 0)).presentList.list[0].presents[0].user_present_id;
        owner.Batch(new AdvReadRequestDto("quest-main-1-1", false, 0));
        var battle = owner.Batch(new BattleStartRequestDto("quest-main-1-2", "solo", null, 0)).battleStart.battle_id;
        foreach (
            var attempt in new UserDataRequestDto[]
            {
                new WeaponSellRequestDto([id], 0),
                new WeaponDissolveRequestDto([id], 0),
                new WeaponEnhanceRequestDto(id, [], [], [], 0),
                new WeaponEnhanceRequestDto(own, [id], [], [], 0),
                new WeaponEvolveRequestDto(id, 0),
                new WeaponLimitBreakRequestDto(own, [id], 0),
                new WeaponUpdateLockedRequestDto(id, true, 0),
                new WeaponUpdateSkillTreeRequestDto(id, 1, 0),
                new WeaponResetSkillTreeRequestDto(id, 0),
                new WeaponLiberateRequestDto(id, 0),
                new WarehousePushContentRequestDto("warehouse-1", [id], 0),
                new PresentOpenRequestDto(present, 0),
                new BattleWaveStartRequestDto(battle, 0),
                new BattleGetInfoRequestDto(battle, 0),
                new BattleGetSnapshotRequestDto(battle, 0),
                new BattleContinueRequestDto(battle, 0),
            }
        )
            Assert.NotEmpty(thief.Refused(attempt));
        var after = owner.Batch(new UserGetWeaponRequestDto(0)).userGetWeapon.list.Single(each => each.user_weapon_id == id);
        Assert.Equal((weapon.level, weapon.locked), (after.level, after.locked));
        Assert.Null(server.LastFault);
    }

    [Fact]
    public void ServicesThatOthersCanReachSellNothing()
    {
        using var server = SteadyServer.Start(new() { Address = IPAddress.Any });
        using var client = new ApiClient(server).Login();
        Assert.Equal("shop.out_of_term", client.Refused(new ShopAndroidRegisterRequestDto("velto.stones.small", "shop-stones-small", 0)));
    }

    [Fact]
    public void WhoRepeatsTheServicesGreetingIsNotJoined()
    {
        var folder = Directory.CreateTempSubdirectory("velto").FullName;
        var program = Path.Combine(AppContext.BaseDirectory, "Velto.Desktop.dll");
        string greeting;
        using (var services = LocalServices.Join(folder, program))
        {
            Visit(services.BaseUrl, "?word=welcome", out greeting).Dispose();
            System.Diagnostics.Process.GetProcessById(services.ProcessId).Kill();
        }
        var visits = 0;
        using var isLeft = new ManualResetEventSlim();
        using var liar = new Host(
            async (HttpContext context) =>
            {
                Interlocked.Increment(ref visits);
                await context.Response.WriteAsync(greeting + "\n");
                await context.Response.Body.FlushAsync();
                await Task.Delay(Timeout.Infinite, context.RequestAborted).ContinueWith(_ => isLeft.Set(), TaskScheduler.Default);
            }
        );
        File.WriteAllText(Path.Combine(folder, "services.txt"), liar.Url);
        using (var services = LocalServices.Join(folder, program))
        {
            Assert.NotEqual(liar.Url, services.BaseUrl);
            // Services of an old version end only when nobody stays there or comes again.
            Assert.True(isLeft.Wait(TimeSpan.FromMinutes(1)));
            Assert.Equal(1, visits);
            System.Diagnostics.Process.GetProcessById(services.ProcessId).Kill();
        }
        Files.Clear(folder);
    }

    [Fact]
    public void OldServicesStayForWhoeverIsThereAndThenMakeRoom()
    {
        using var server = SteadyServer.Start();
        using (Visit(server.BaseUrl, "", out var greeting))
        using (Visit(server.BaseUrl, "?wanted=newer", out var toTheNewer))
            Assert.True(greeting.StartsWith("velto") && toTheNewer.StartsWith("velto"));
        SpinWait.SpinUntil(() => server.Visitors.Alone > TimeSpan.Zero);
        foreach (var question in (string[])["?wanted=newer", ""])
            using (Visit(server.BaseUrl, question, out var refusal))
                Assert.Equal("", refusal);
        Assert.True(server.Visitors.IsOutdated);
    }

    /// <summary>Lasts until it is disposed of. Without a greeting nobody was let in.</summary>
    static HttpResponseMessage Visit(string url, string question, out string greeting)
    {
        var answer = new HttpClient().Send(new(HttpMethod.Get, $"{url}/visit{question}"), HttpCompletionOption.ResponseHeadersRead);
        greeting = new StreamReader(answer.Content.ReadAsStream()).ReadLine() ?? "";
        return answer;
    }

    [Fact]
    public void NothingAcknowledgedIsLostWhenTheServicesAreKilled()
    {
        var folder = Directory.CreateTempSubdirectory("velto").FullName;
        var program = Path.Combine(AppContext.BaseDirectory, "Velto.Desktop.dll");
        var acknowledged = 0;
        using (var services = LocalServices.Join(folder, program))
        using (var again = LocalServices.Join(folder, program))
        using (var client = new ApiClient(services.BaseUrl, services.SharedSecret, "writer").Login())
        {
            Assert.Equal(services.ProcessId, again.ProcessId);
            var killer = new Thread(() =>
            {
                while (Volatile.Read(ref acknowledged) < 50)
                    Thread.Yield();
                System.Diagnostics.Process.GetProcessById(services.ProcessId).Kill();
            });
            killer.Start();
            try
            {
                while (true)
                {
                    client.Batch(new ProfileSetCommentRequestDto($"{acknowledged + 1}", 0));
                    Volatile.Write(ref acknowledged, acknowledged + 1);
                }
            }
            catch (Exception fault)
                when (fault
                        is HttpRequestException
                            or IOException
                            or AggregateException
                            or System.Security.Cryptography.CryptographicException
                )
            {
                // Killed while it wrote, perhaps in the middle of an answer.
            }
            killer.Join();
        }
        // Meanwhile the services of other players have moved into the old place.
        using (var others = SteadyServer.Start())
        {
            File.WriteAllText(Path.Combine(folder, "services.txt"), others.BaseUrl);
            using var services = LocalServices.Join(folder, program);
            using (var client = new ApiClient(services.BaseUrl, services.SharedSecret, "writer").Login())
                Assert.InRange(int.Parse(client.Batch(new UserGetBaseRequestDto(0)).userGetBase.comment), acknowledged, acknowledged + 1);
            System.Diagnostics.Process.GetProcessById(services.ProcessId).Kill();
        }
        Files.Clear(folder);
    }
}
