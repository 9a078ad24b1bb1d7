using System.Globalization;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Http.Features;
using Microsoft.Extensions.Logging;

namespace Velto.Server;

/// <summary>Carries the game API over HTTP: paths, headers, the body cipher, and errors as records.</summary>
sealed class Transport(GameApi api, string secret, string logs, ILogger log)
{
    const string Encryption = "x-encryption";
    const string Prefix = "tomato ";
    const int KeptLogs = 20,
        LargestRequest = 512 << 10,
        LargestLog = 8 << 20,
        LargestHeardOut = 64 << 20; // from here on the connection is cut

    static readonly VeltoApiSerializer Serializer = new();

    readonly Cipher? _cipher = secret.Length > 0 ? new(secret) : null;

    /// <summary>What last went wrong in the services themselves.</summary>
    public Exception? LastFault { get; private set; }

    public void Map(WebApplication app)
    {
        app.MapPost("/maintenance", context => Answer(context, _ => api.Maintenance()));
        app.MapPost(
            "/login",
            context =>
                Answer(
                    context,
                    body =>
                    {
                        DemandRecent(context.Request.Headers[Marlo.MarloClient.HEADER_KEY_APP_VERSION]);
                        var (answer, ticket) = api.Login(body);
                        context.Response.Headers["x-ticket"] = ticket;
                        return answer;
                    }
                )
        );
        app.MapPost(
            "/master",
            context =>
                Answer(
                    context,
                    body =>
                    {
                        context.Response.Headers["x-master-version"] = api.Data.Version;
                        return api.Master(body);
                    }
                )
        );
        app.MapPost("/log", context => Answer(context, KeepLog));
        app.MapPost("/setting", context => Answer(context, api.Master));
        app.MapPost(
            "/api",
            context =>
                Answer(
                    context,
                    body =>
                    {
                        var asked = context.Request.Headers;
                        return api.Batch(body, asked["x-ticket"], asked["x-cache-key"], asked["x-master-version"]);
                    }
                )
        );
    }

    /// <summary>A window of an older version, left open through an update, would misread what is new. Patches get along.</summary>
    static void DemandRecent(string? version)
    {
        var ours = Version.Parse(Marlo.AppVersion.Version);
        if (Version.TryParse(version, out var theirs) && theirs < new Version(ours.Major, ours.Minor))
            throw new Refusal("marlo.version.updateRequired", $"version {theirs} is older than these services");
    }

    /// <summary>Logs that clients send after a fault; the last few are kept.</summary>
    byte[] KeepLog(byte[] body)
    {
        var request = GameApi.Read<LogRequestDto>(body);
        Directory.CreateDirectory(logs);
        File.WriteAllBytes(Path.Combine(logs, $"{api.Now}.log"), request.data ?? []);
        foreach (var old in Directory.GetFiles(logs).OrderDescending().Skip(KeptLogs))
            File.Delete(old);
        return Serializer.Get<LogResponseDto>().Pack(new() { success = true });
    }

    async Task Answer(HttpContext context, Func<byte[], byte[]> answer)
    {
        byte[] bytes;
        try
        {
            bytes = answer(await ReadBody(context.Request));
        }
        catch (Refusal refusal)
        {
            log.LogInformation("{Path} refused: {Code}: {Message}", context.Request.Path, refusal.Code, refusal.Message);
            bytes = Refuse(context.Response, refusal);
        }
        catch (Exception fault) when (api.IsLocal && Store.IsDiskFull(fault))
        {
            bytes = Refuse(context.Response, new(QVX.ErrorCode.Storage.Full, "the player's own disk is full; nothing was done"));
        }
        catch (Exception fault) when (fault is not (BadHttpRequestException or OperationCanceledException))
        {
            LastFault = fault;
            log.LogError(fault, "{Path} failed", context.Request.Path);
            context.Response.StatusCode = 500;
            bytes = Serializer
                .Get<ErrorResponseDto>()
                .Pack(
                    new()
                    {
                        code = "common.errors",
                        id = 500,
                        message = "the services have failed; their log says more",
                    }
                );
        }

        await Send(context.Response, bytes);
    }

    public Task Send(HttpResponse response, byte[] answer)
    {
        response.Headers["x-time"] = api.Now.ToString(CultureInfo.InvariantCulture);
        if (_cipher != null)
        {
            var salt = Guid.NewGuid().ToString();
            response.Headers[Encryption] = Prefix + salt;
            answer = _cipher.Encrypt(answer, salt);
        }
        response.ContentType = "application/x-msgpack";
        response.ContentLength = answer.Length;
        return response.Body.WriteAsync(answer).AsTask();
    }

    /// <summary>Whether it is one of the calls that go through here.</summary>
    public static bool Carries(HttpRequest request) =>
        request.Path.Value is "/maintenance" or "/login" or "/master" or "/log" or "/setting" or "/api";

    public static byte[] Refuse(HttpResponse response, Refusal refusal)
    {
        response.StatusCode = refusal.Status;
        return Serializer
            .Get<ErrorResponseDto>()
            .Pack(
                new()
                {
                    code = refusal.Code,
                    id = refusal.Status,
                    message = refusal.Message,
                }
            );
    }

    public async Task<byte[]> ReadBody(HttpRequest request)
    {
        if (request.HttpContext.Features.Get<IHttpMaxRequestBodySizeFeature>() is { IsReadOnly: false } limit)
            limit.MaxRequestBodySize = LargestHeardOut;
        var body = await ReadAtMost(request.Body, request.Path == "/log" ? LargestLog : LargestRequest);
        var encryption = request.Headers[Encryption].ToString();
        if (_cipher == null)
            return body;
        if (!encryption.StartsWith(Prefix, StringComparison.Ordinal))
            throw new Refusal("the body is not enciphered");
        return _cipher.Decrypt(body, encryption[Prefix.Length..]);
    }

    // Counted while it comes: a body in chunks says no length beforehand.
    static async Task<byte[]> ReadAtMost(Stream body, int largest)
    {
        using var kept = new MemoryStream();
        var chunk = new byte[16 << 10];
        while (await body.ReadAsync(chunk) is > 0 and var count)
        {
            if (kept.Length + count > largest)
            {
                await body.CopyToAsync(Stream.Null); // else the client would not hear the answer
                throw new Refusal("the request is too large");
            }
            kept.Write(chunk, 0, count);
        }
        return kept.ToArray();
    }
}
