using System.Collections.Specialized;
using System.Security.Cryptography;
using System.Text;

namespace Marlo;

/// <summary>Posts the calls of the game: enciphers their bodies, adds the login ticket and hands back what came of it.</summary>
/// <remarks>Everything happens on the scene's thread, except the transfer itself.</remarks>
public sealed class MarloClient : Component
{
    public const string HEADER_KEY_ENCRYPT = "x-encryption";
    public const string HEADER_KEY_APP_VERSION = "x-app-version";
    public const string HEADER_KEY_PLATFORM = "x-platform";
    public const string HEADER_KEY_CACHE_KEY = "x-cache-key";
    public const string HEADER_KEY_TICKET = "x-ticket";
    public const string HEADER_KEY_MASTER_VERSION = "x-master-version";
    public const string ENCRYPT_VALUE_PREFIX = "tomato ";
    public const int DEFAULT_TIMEOUT = 10;

    static HttpClient Http => Web.Client;

    [ThreadStatic]
    static MarloClient? _instance; // one for each engine, hence for each thread

    readonly List<RequestOperation> _inFlight = [];
    string _appVersion = "";
    int _defaultTimeout = DEFAULT_TIMEOUT;
    CryptDelegate _encrypt = EncryptBody,
        _decrypt = DecryptBody;

    public static MarloClient Instance =>
        _instance.Live ?? (_instance = new SceneObject("MarloClient", Engine.Current.Root).Add<MarloClient>());

    public bool IsInitialized { get; private set; }
    public string? EncryptKey { get; private set; }
    public bool UseEncrypt => !string.IsNullOrEmpty(EncryptKey);

    /// <summary>The login ticket last received.</summary>
    public string? Ticket { get; private set; }

    /// <summary>Requests whose answer is still awaited.</summary>
    public int InFlight => _inFlight.Count;

    /// <summary>Only the first call counts.</summary>
    public static void Init(
        string appVersion,
        string? encryptKey,
        int defaultTimeout,
        CryptDelegate? encrypt = null,
        CryptDelegate? decrypt = null
    )
    {
        var client = Instance;
        if (client.IsInitialized)
            return;
        client._appVersion = appVersion;
        client.EncryptKey = encryptKey;
        client._defaultTimeout = defaultTimeout < 1 ? DEFAULT_TIMEOUT : defaultTimeout;
        client._encrypt = encrypt ?? EncryptBody;
        client._decrypt = decrypt ?? DecryptBody;
        client.Ticket = null;
        client.IsInitialized = true;
    }

    /// <summary>Posts in the next frame. <paramref name="onComplete"/> is called once for each attempt, whatever came of it.</summary>
    /// <param name="timeout">Seconds; below 1 the default of <see cref="Init"/>.</param>
    public static IRequestOperation ExecuteApi(Request request, Action<IRequestOperation>? onComplete, int timeout = 0) =>
        Instance.Execute(request, onComplete, timeout);

    /// <summary>Whoever still waits for an answer hears that his call was cancelled.</summary>
    public static void CancelAll()
    {
        foreach (var operation in Instance._inFlight.ToArray())
            operation.Cancel();
    }

    RequestOperation Execute(Request request, Action<IRequestOperation>? onComplete, int timeout)
    {
        if (!IsInitialized)
            throw new InvalidOperationException("Uninitialized. plaease Init()");
        var seconds = timeout < 1 ? _defaultTimeout : timeout;
        var operation = new RequestOperation(request);
        var salt = UseEncrypt ? Guid.NewGuid().ToString() : null;
        try
        {
            operation.postData = salt is null ? request.postData : Cipher(_encrypt, request.postData, salt);
        }
        catch (Exception e)
        {
            Run(Fail(operation, "Encrypt Error : " + e.Message, onComplete));
            return operation;
        }
        operation.requestHeader = CreateHeader(request.header, salt);
        operation.retryAction = () => Run(Transfer(operation, onComplete, seconds));
        Run(Start(operation.retryAction));
        return operation;
    }

    static async Routine Start(Action transfer)
    {
        await Wait.Frame;
        transfer();
    }

    // The caller waits for an answer in this case too.
    static async Routine Fail(RequestOperation operation, string message, Action<IRequestOperation>? onComplete)
    {
        await Wait.Frame;
        operation.ErrorMessage = message;
        operation.IsDone = true;
        onComplete?.Invoke(operation);
    }

    NameValueCollection CreateHeader(NameValueCollection own, string? salt)
    {
        var header = new NameValueCollection(own);
        if (salt is not null)
            header[HEADER_KEY_ENCRYPT] = ENCRYPT_VALUE_PREFIX + salt;
        header[HEADER_KEY_CACHE_KEY] = Guid.NewGuid().ToString();
        if (!string.IsNullOrEmpty(Ticket))
            header[HEADER_KEY_TICKET] = Ticket;
        header[HEADER_KEY_PLATFORM] = "android"; // the only platform name that the game's services know
        header[HEADER_KEY_APP_VERSION] = _appVersion;
        return header;
    }

    async Routine Transfer(RequestOperation operation, Action<IRequestOperation>? onComplete, int timeout)
    {
        if (!Web.Allows(operation.Request.url, out var address))
        {
            operation.IsInternetReachable = true;
            operation.ErrorMessage = $"Not a safe address: {operation.Request.url}";
        }
        else if (operation.IsInternetReachable = Web.IsReachable(address))
        {
            // Real seconds: the game's clock runs faster or slower in battles, the network does not.
            using var timer = CancellationTokenSource.CreateLinkedTokenSource(Engine.Current.TimeUp);
            timer.CancelAfter(TimeSpan.FromSeconds(timeout));
            using var webRequest = CancellationTokenSource.CreateLinkedTokenSource(timer.Token);
            if (operation.IsCanceled)
                webRequest.Cancel();
            operation.webRequest = webRequest;
            _inFlight.Add(operation);
            var transfer = Task.Run(() => Post(address, operation, webRequest.Token));
            try
            {
                await Workers.EndOf(transfer);
            }
            finally
            {
                _inFlight.Remove(operation);
                operation.webRequest = null;
                if (!transfer.IsCompleted)
                    webRequest.Cancel();
            }
            operation.IsTimeout = transfer.IsCanceled && timer.IsCancellationRequested && !operation.IsCanceled;
            if (!operation.IsTimeout)
                Read(operation, transfer);
        }
        operation.IsDone = true;
        onComplete?.Invoke(operation);
    }

    static async Task<(int Status, Dictionary<string, string> Header, byte[] Body)> Post(
        Uri address,
        RequestOperation operation,
        CancellationToken end
    )
    {
        using var message = new HttpRequestMessage(HttpMethod.Post, address) { Content = new ByteArrayContent(operation.postData) };
        message.Headers.ExpectContinue = false;
        foreach (string name in operation.requestHeader)
            if (!message.Headers.TryAddWithoutValidation(name, operation.requestHeader[name]))
                message.Content.Headers.TryAddWithoutValidation(name, operation.requestHeader[name]);
        using var response = await Http.SendAsync(message, end).ConfigureAwait(false);
        var header = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        foreach (var (name, values) in response.Headers.Concat(response.Content.Headers))
            header[name] = string.Join(",", values);
        return ((int)response.StatusCode, header, await response.Content.ReadAsByteArrayAsync(end).ConfigureAwait(false));
    }

    void Read(RequestOperation operation, Task<(int Status, Dictionary<string, string> Header, byte[] Body)> transfer)
    {
        var response = operation.Response = new Response();
        if (!transfer.IsCompletedSuccessfully)
        {
            operation.ErrorMessage = transfer.Exception?.GetBaseException().Message ?? "Request aborted";
            return;
        }
        operation.ErrorMessage = null;
        (response.statusCode, response.header, var body) = transfer.Result;
        response.masterVersion = response.header.GetValueOrDefault(HEADER_KEY_MASTER_VERSION);
        var salt = SaltOf(response.header);
        if (UseEncrypt && salt is null && response.statusCode is >= 200 and < 300)
        {
            operation.ErrorMessage = "Not from our services: the answer is not enciphered";
            return;
        }
        if (response.header.GetValueOrDefault(HEADER_KEY_TICKET) is { Length: > 0 } ticket)
            Ticket = ticket;
        try
        {
            response.data = salt is null ? body : Cipher(_decrypt, body, salt);
        }
        catch (Exception e)
        {
            operation.ErrorMessage = "Decrypt Error : " + e.Message;
        }
    }

    static string? SaltOf(Dictionary<string, string> header)
    {
        if (header.GetValueOrDefault(HEADER_KEY_ENCRYPT) is not { Length: > 0 } value)
            return null;
        if (value.Split(' ') is [_, var salt])
            return salt;
        Log.Error("HEADER_KEY_ENCRYPT format error");
        return null;
    }

    byte[] Cipher(CryptDelegate cipher, byte[] data, string salt) =>
        cipher(data, EncryptKey ?? "", MD5.HashBytes(Encoding.UTF8.GetBytes(EncryptKey + salt)), 128, CipherMode.CBC, PaddingMode.PKCS7);

    static byte[] EncryptBody(byte[] data, string key, byte[] iv, int keySize, CipherMode mode, PaddingMode padding) =>
        Checked(new FastAES(mode, padding, keySize).Encrypt(data, MD5.HashBytes(Encoding.UTF8.GetBytes(key)), iv));

    static byte[] DecryptBody(byte[] data, string key, byte[] iv, int keySize, CipherMode mode, PaddingMode padding) =>
        Checked(new FastAES(mode, padding, keySize).Decrypt(data, MD5.HashBytes(Encoding.UTF8.GetBytes(key)), iv));

    // An unreadable body must not pass as an empty one.
    static byte[] Checked(byte[] result) =>
        ReferenceEquals(result, FastAES.EmptyBytes) ? throw new CryptographicException("The body does not fit the key.") : result;
}
