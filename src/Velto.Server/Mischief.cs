using System.Buffers;
using System.Text;
using MessagePack;
using Microsoft.AspNetCore.Http;

namespace Velto.Server;

/// <summary>Makes the services fail on request, for scripts and tests. They go on failing in that way until they are told otherwise.</summary>
public sealed class Mischief
{
    public enum Fate
    {
        /// <summary>The line breaks before anything is done, and from then on for every request.</summary>
        Die,

        /// <summary>The work is done, but the line breaks before the answer.</summary>
        Lose,

        /// <summary>The work is done, but the answer is held back until they recover.</summary>
        Hang,

        /// <summary>Bytes that mean nothing.</summary>
        Garble,

        /// <summary>A record with nothing in it.</summary>
        Blank,

        /// <summary>Nothing is done, and each call or table of the batch is answered by a record with nothing in it.</summary>
        Hollow,

        /// <summary>The error page of something that stands before the services.</summary>
        Crash,

        /// <summary>An error key.</summary>
        Refuse,
    }

    const byte EmptyMap = 0x80;

    sealed record Rule(Fate Fate, string Step, string Key)
    {
        public readonly TaskCompletionSource Struck = new(),
            Ended = new(TaskCreationOptions.RunContinuationsAsynchronously);
        public int Arrivals;
    }

    // csharpier-ignore
    static readonly Dictionary<string, string> Paths = new()
    {
        ["maintenance"] = "/maintenance", ["login"] = "/login", ["master"] = "/master",
        ["list"] = "/assets/v1/list", ["addresses"] = "/assets/v1/ab", ["files"] = "/assets/files", ["pages"] = "/page",
    };

    volatile Rule? _rule,
        _last;

    /// <summary>How many requests have met the last fate, also when it is over.</summary>
    public int Arrivals => _last?.Arrivals ?? 0;

    /// <summary>A request has met the present fate.</summary>
    public bool HasStruck => _rule is { Struck.Task.IsCompleted: true };

    /// <param name="step">maintenance, login, master, list, addresses, files, pages, or the name of a call; empty for everything.</param>
    public void Begin(Fate fate, string step = "", string key = "")
    {
        if (step != "" && !Paths.ContainsKey(step) && !Endpoint.All.ContainsKey(step) && !Player.SlotEndpoints.Contains(step))
            throw new ArgumentException($"'{step}' is neither a call nor one of {string.Join(", ", Paths.Keys)}");
        Interlocked.Exchange(ref _rule, _last = new(fate, step, key))?.Ended.SetResult();
    }

    public void Recover() => Interlocked.Exchange(ref _rule, null)?.Ended.SetResult();

    internal async Task Meddle(HttpContext context, RequestDelegate next, Transport transport)
    {
        if (_rule is not { } rule || !await Meets(rule, context.Request, transport))
        {
            await next(context);
            return;
        }
        Interlocked.Increment(ref rule.Arrivals);
        var response = context.Response;
        var answer = rule.Fate is Fate.Lose or Fate.Hang or Fate.Garble ? await Withhold(context, next) : [];
        rule.Struck.TrySetResult();
        switch (rule.Fate)
        {
            case Fate.Die or Fate.Lose:
                context.Abort();
                return;
            case Fate.Hang:
                await rule.Ended.Task;
                break;
            case Fate.Garble:
                Array.Fill(answer, (byte)0xC1);
                break;
            case Fate.Blank when Transport.Carries(context.Request):
                await transport.Send(response, [EmptyMap]);
                return;
            case Fate.Blank:
                answer = [EmptyMap];
                break;
            case Fate.Hollow:
                await transport.Send(response, Hollow(await transport.ReadBody(context.Request)));
                return;
            case Fate.Crash:
                response.StatusCode = StatusCodes.Status502BadGateway;
                answer = "<h1>Bad Gateway</h1>"u8.ToArray();
                break;
            case Fate.Refuse:
                answer = Transport.Refuse(response, new(rule.Key, "as was asked for"));
                break;
        }
        await response.Body.WriteAsync(answer);
    }

    static byte[] Hollow(byte[] batch)
    {
        var reader = new MessagePackReader(batch);
        var buffer = new ArrayBufferWriter<byte>();
        var writer = new MessagePackWriter(buffer);
        var calls = reader.ReadMapHeader();
        writer.WriteMapHeader(calls);
        for (; calls > 0; calls--)
        {
            writer.Write(reader.ReadString());
            reader.Skip();
            writer.WriteMapHeader(0);
        }
        writer.Flush();
        return buffer.WrittenSpan.ToArray();
    }

    static async Task<bool> Meets(Rule rule, HttpRequest request, Transport transport)
    {
        if (rule is { Step: "" } or { Fate: Fate.Die, Struck.Task.IsCompleted: true })
            return true;
        if (Paths.TryGetValue(rule.Step, out var path))
            return request.Path.StartsWithSegments(path);
        if (request.Path != "/api")
            return false;
        request.EnableBuffering();
        var calls = await transport.ReadBody(request);
        request.Body.Position = 0;
        return calls.AsSpan().IndexOf(Encoding.UTF8.GetBytes(rule.Step)) >= 0;
    }

    static async Task<byte[]> Withhold(HttpContext context, RequestDelegate next)
    {
        var line = context.Response.Body;
        using var held = new MemoryStream();
        context.Response.Body = held;
        await next(context);
        context.Response.Body = line;
        return held.ToArray();
    }
}
