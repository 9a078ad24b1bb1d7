using System.Security.Cryptography;
using System.Text;
using Velto.Server;

namespace Velto.Tests;

/// <summary>Calls the game API as the game does, without the game.</summary>
sealed class ApiClient(string baseUrl, string secret, string token) : IDisposable
{
    static readonly VeltoApiSerializer Serializer = new();
    readonly HttpClient _http = new() { BaseAddress = new(baseUrl) };
    readonly GameServer? _server;

    public ApiClient(GameServer server, string token = "somebody")
        : this(server.BaseUrl, server.SharedSecret, token) => _server = server;

    public string? Ticket { get; set; }

    /// <summary>Of the game that it pretends to be, if it says so.</summary>
    public string? Version { get; init; }

    /// <summary>The error of the last request, or null when it was answered.</summary>
    public ErrorResponseDto? Error { get; private set; }

    public string UserId => Batch(new UserGetBaseRequestDto(0)).userGetBase.user_id;

    public ApiClient Login()
    {
        Post<LoginResponseDto>("/login", new LoginRequestDto { device_id = "test", token = token });
        return this;
    }

    /// <summary>One batch that must be answered.</summary>
    public UserDataResponseDto Batch(params UserDataRequestDto[] calls) =>
        Send(calls, Guid.NewGuid().ToString())
        ?? throw new InvalidOperationException($"{Error!.code}: {Error.message} {_server?.LastFault}");

    /// <summary>One batch that must be refused; the code says why.</summary>
    public string Refused(params UserDataRequestDto[] calls)
    {
        Assert.Null(Send(calls, Guid.NewGuid().ToString()));
        return Error!.code;
    }

    public UserDataResponseDto? Send(UserDataRequestDto[] calls, string cacheKey) =>
        Post<UserDataResponseDto>("/api", calls.ToDictionary(call => MemberOf(call.method)), cacheKey);

    public T? Post<T>(string path, object body, string? cacheKey = null)
        where T : class
    {
        var plain = Serializer.Get(body.GetType()).Pack(body);
        var salt = Guid.NewGuid().ToString();
        using var answer = Post(path, Crypt(plain, salt, encrypt: true), salt, cacheKey);
        if (answer.Headers.TryGetValues("x-ticket", out var tickets))
            Ticket = tickets.Single();
        var bytes = Crypt(
            answer.Content.ReadAsByteArrayAsync().Result,
            answer.Headers.GetValues("x-encryption").Single().Split(' ')[1],
            encrypt: false
        );
        Error = answer.IsSuccessStatusCode ? null : Serializer.Get<ErrorResponseDto>().Unpack(bytes);
        return answer.IsSuccessStatusCode ? Serializer.Get<T>().Unpack(bytes) : null;
    }

    public HttpResponseMessage Post(string path, byte[] body, string? salt, string? cacheKey = null)
    {
        using var request = new HttpRequestMessage(HttpMethod.Post, path) { Content = new ByteArrayContent(body) };
        if (salt != null)
            request.Headers.Add("x-encryption", "tomato " + salt);
        if (cacheKey != null)
            request.Headers.Add("x-cache-key", cacheKey);
        if (Ticket != null)
            request.Headers.Add("x-ticket", Ticket);
        if (Version != null)
            request.Headers.Add("x-app-version", Version);
        return _http.Send(request);
    }

    public void Dispose() => _http.Dispose();

    /// <remarks>"happy_box.open" travels as happyBoxOpen.</remarks>
    static string MemberOf(string endpoint)
    {
        var words = endpoint.Split('.', '_');
        return words[0] + string.Concat(words.Skip(1).Select(word => char.ToUpperInvariant(word[0]) + word[1..]));
    }

    byte[] Crypt(byte[] bytes, string salt, bool encrypt)
    {
        using var aes = Aes.Create();
        aes.Key = MD5.HashData(Encoding.UTF8.GetBytes(secret));
        var vector = MD5.HashData(Encoding.UTF8.GetBytes(secret + salt));
        return encrypt ? aes.EncryptCbc(bytes, vector) : aes.DecryptCbc(bytes, vector);
    }
}
