using System.Security.Cryptography;
using System.Text;
using Marlo;
using Microsoft.AspNetCore.Http;
using MD5 = Marlo.MD5;

namespace Velto.Tests;

public class MarloClientTests
{
    const string Secret = "abcDEF123456";

    static readonly byte[] Key = MD5.HashBytes(Encoding.UTF8.GetBytes(Secret));

    static byte[] Iv(string salt) => MD5.HashBytes(Encoding.UTF8.GetBytes(Secret + salt));

    [Theory]
    [InlineData("", "954f64f2e4e86e9eee82d20216684899")]
    [InlineData("0123456789abcdef", "281567ab2f4cf0d73d3198225b8b83938e0d4fe286966ba47afeab038d2e3acc")]
    public void TheCipherIsTheOneOfTheServices(string plain, string cipher)
    {
        var key = Convert.FromHexString("000102030405060708090a0b0c0d0e0f");
        var bytes = Encoding.ASCII.GetBytes(plain);
        Assert.Equal(cipher, Convert.ToHexStringLower(new FastAES().Encrypt(bytes, key, new byte[16])));
        Assert.Equal(bytes, new FastAES().Decrypt(Convert.FromHexString(cipher), key, new byte[16]));
        Assert.Same(FastAES.EmptyBytes, new FastAES().Decrypt([1, 2, 3], key, new byte[16]));
    }

    [Fact]
    public void ARetrySendsTheSameBytesAndTheAnswerIsDeciphered()
    {
        var seen = new List<(Dictionary<string, string> Header, byte[] Body)>();
        using var host = new Host(async context =>
        {
            using var body = new MemoryStream();
            await context.Request.Body.CopyToAsync(body);
            lock (seen)
                seen.Add((context.Request.Headers.ToDictionary(h => h.Key.ToLowerInvariant(), h => h.Value.ToString()), body.ToArray()));
            context.Response.Headers["x-encryption"] = "tomato pepper";
            context.Response.Headers["x-ticket"] = "ticket" + seen.Count;
            await context.Response.Body.WriteAsync(
                FastAES.Encrypt("pong"u8.ToArray(), CipherMode.CBC, PaddingMode.PKCS7, Key, Iv("pepper"))
            );
        });
        using var engine = new Engine();
        MarloClient.Init("1.2.3", Secret, 20);
        MarloClient.Init("9.9.9", "other", 1);
        var answers = 0;
        var call = MarloClient.ExecuteApi(
            new()
            {
                url = host.Url + "/api",
                postData = "ping"u8.ToArray(),
                header = { { "X-Platform", "mine" }, { "Content-Type", "application/x-msgpack" } },
            },
            _ => answers++
        );
        Assert.False(call.Retry());
        engine.TurnUntil(() => call.IsDone);
        Assert.True(call.IsSuccess, call.ErrorMessage);
        Assert.Equal("pong"u8.ToArray(), call.Response!.data);
        Assert.True(call.Retry());
        engine.TurnUntil(() => call.IsDone);

        Assert.Equal((2, 1), (answers, call.RetryCount));
        var (header, sent) = seen[0];
        Assert.Equal(header, seen[1].Header);
        Assert.Equal(sent, seen[1].Body);
        Assert.Equal(
            "ping"u8.ToArray(),
            FastAES.Decrypt(sent, CipherMode.CBC, PaddingMode.PKCS7, 128, Key, Iv(header["x-encryption"].Split(' ')[1]))
        );
        Assert.Equal(
            ("android", "1.2.3", "application/x-msgpack"),
            (header["x-platform"], header["x-app-version"], header["content-type"])
        );
        Assert.DoesNotContain("x-ticket", header.Keys);

        var next = MarloClient.ExecuteApi(new() { url = host.Url + "/api" }, null);
        engine.TurnUntil(() => next.IsDone);
        Assert.Equal("ticket2", seen[2].Header["x-ticket"]);
        Assert.NotEqual(header["x-cache-key"], seen[2].Header["x-cache-key"]);
    }

    // csharpier-ignore
    public static TheoryData<string, Func<HttpContext, Task>, Func<IRequestOperation, bool>> Troubles => new()
    {
        { "server gone in the middle", async context => { context.Response.ContentLength = 100; await context.Response.Body.WriteAsync(new byte[10]); context.Abort(); },
            static call => call.ErrorMessage is { Length: > 0 } && !call.IsTimeout },
        { "no answer in time", static context => Task.Delay(-1, context.RequestAborted), static call => call is { IsTimeout: true, Response: null, ErrorMessage: null } },
        { "error status", static context => { context.Response.StatusCode = 503; return context.Response.WriteAsync("closed"); },
            static call => call.Response is { statusCode: 503, data: [(byte)'c', ..] } },
        { "somebody who doesn't know the secret", static context => context.Response.WriteAsync("welcome"),
            static call => call.ErrorMessage!.StartsWith("Not from our services") && call.Response!.data is null },
        { "unreadable body", static context => { context.Response.Headers["x-encryption"] = "tomato x"; return context.Response.WriteAsync("no cipher at all"); },
            static call => call.ErrorMessage!.StartsWith("Decrypt Error : ") && call.Response!.data is null },
    };

    [Theory, MemberData(nameof(Troubles))]
    public void TroubleReachesTheCallerOnce(string trouble, Func<HttpContext, Task> answer, Func<IRequestOperation, bool> expected)
    {
        using var host = new Host(context => answer(context));
        using var engine = new Engine();
        MarloClient.Init("1", Secret, 20);
        var answers = 0;
        var call = MarloClient.ExecuteApi(new() { url = host.Url }, _ => answers++, timeout: trouble.StartsWith("no answer") ? 1 : 0);
        engine.TurnUntil(() => call.IsDone);
        engine.Turn(5);
        Assert.False(call.IsSuccess);
        Assert.True(expected(call), $"{trouble}: {call.ErrorMessage}");
        Assert.Equal(1, answers);
    }

    [Fact]
    public void PlainConnectionsStayOnThisMachine()
    {
        using var engine = new Engine();
        MarloClient.Init("1", Secret, 20);
        var call = MarloClient.ExecuteApi(new() { url = "http://192.0.2.1/api" }, null);
        engine.TurnUntil(() => call.IsDone);
        Assert.Contains("Not a safe address", call.ErrorMessage);
    }

    [Fact]
    public void ACancelledCallStillAnswers()
    {
        using var host = new Host(static context => Task.Delay(-1, context.RequestAborted));
        using var engine = new Engine();
        MarloClient.Init("1", null, 20);
        var answers = 0;
        var call = MarloClient.ExecuteApi(new() { url = host.Url }, _ => answers++);
        engine.Turn(3);
        Assert.Equal((true, false), (call.Cancel(), call.Cancel()));
        engine.TurnUntil(() => call.IsDone);
        Assert.Equal((1, false, false), (answers, call.IsSuccess, call.IsTimeout));
    }
}
