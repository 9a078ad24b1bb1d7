using System.Collections.Specialized;
using System.Diagnostics;
using System.Globalization;
using Marlo;

namespace Velto;

/// <summary>Speaks to the game's server: packs each call, sends it, and unpacks the answer or the server's error.</summary>
public sealed class VeltoApiClient : Component
{
    public const string HEADER_KEY_DEVICE_TOKEN = "x-device-token",
        HEADER_KEY_TIME = "x-time";
    const int MASTER_TIMEOUT = 30;

    // What happens in normal play, such as a name that is taken, is no fault of the game.
    static readonly int[] WarningIds = [102090100, 118010000, 120010000, 125060000, 126010100, 126020200, 133010000, 133020000];

    [ThreadStatic]
    static VeltoApiClient? _instance;

    readonly VeltoApiCustomSerializer _serializer = new();
    string? _masterVersion;
    DateTime? _loginSuccessDateTime;

    public static VeltoApiClient Instance =>
        _instance.Live ?? (_instance = new SceneObject(nameof(VeltoApiClient), Engine.Current.Root).Add<VeltoApiClient>());

    /// <param name="encryptKey">Of the bodies; the server must have the same.</param>
    /// <param name="defaultTimeout">Seconds.</param>
    public static void Init(string encryptKey, int defaultTimeout)
    {
        MarloClient.Init(AppVersion.Version, encryptKey, defaultTimeout);
        Instance._masterVersion = null;
    }

    /// <summary>Whether this is another game day than that of the last login of this run. A clock that is put right can lead back.</summary>
    public static bool IsDailyLoginRequired() =>
        Instance._loginSuccessDateTime is { } login
        && DateUtils.GetDiffDays(DateUtils.ToServerDateTime(DateUtils.Now()), DateUtils.ToServerDateTime(login)) != 0;

    /// <summary>Ends all calls that are under way: their answers would speak of whoever was logged in before.</summary>
    public static void Login(LoginRequestDto loginRequestDto, Action<IVeltoApiRequestOp<LoginResponseDto>>? onComplete)
    {
        MarloClient.CancelAll();
        Instance.Execute<LoginRequestDto, LoginResponseDto>(
            VeltoUrlConfig.LOGIN_URL,
            "login",
            loginRequestDto,
            request =>
            {
                DateUtils.AskForZoneAgain();
                if (request.Response is not null)
                    Instance._loginSuccessDateTime = DateUtils.JstNowDateTime();
                onComplete?.Invoke(request);
            }
        );
    }

    public static IVeltoApiRequestOp<MasterResponseDto> ExecuteMaster(
        Dictionary<string, MasterRequestDto> masterRequests,
        Action<IVeltoApiRequestOp<MasterResponseDto>>? onComplete
    ) =>
        Instance.Execute(
            VeltoUrlConfig.MASTER_URL,
            string.Concat(masterRequests.Keys.Select(table => table + " ")),
            masterRequests,
            onComplete,
            updateMasterVersion: true,
            MASTER_TIMEOUT
        );

    public static IVeltoApiRequestOp<UserDataResponseDto> ExecuteUser(
        Dictionary<string, UserDataRequestDto> userRequests,
        Action<IVeltoApiRequestOp<UserDataResponseDto>>? onComplete
    ) =>
        Instance.Execute(
            VeltoUrlConfig.API_URL,
            string.Concat(userRequests.Values.OrderBy(request => request.sequence).Select(request => request.method + " ")),
            userRequests,
            onComplete,
            isAnswered: answers =>
                userRequests.Count == 0
                || userRequests.Keys.Any(slot => typeof(UserDataResponseDto).GetField(slot)?.GetValue(answers) is not null)
        );

    public static IVeltoApiRequestOp<MaintenanceResponseDto> ExecuteMaintenance(
        MaintenanceRequestDto maintenanceRequestDto,
        Action<IVeltoApiRequestOp<MaintenanceResponseDto>>? onComplete
    ) => Instance.Execute(VeltoUrlConfig.MAINTENANCE_URL, maintenanceRequestDto.method, maintenanceRequestDto, onComplete);

    public static IVeltoApiRequestOp<LogResponseDto> UploadClientLog(
        LogRequestDto logRequestDto,
        Action<IVeltoApiRequestOp<LogResponseDto>>? onComplete
    ) => Instance.Execute(VeltoUrlConfig.UPLOAD_CLIENT_LOG_URL, "logUpload", logRequestDto, onComplete);

    public static IVeltoApiRequestOp<MasterResponseDto> ExecuteGetCommonSetting(
        Dictionary<string, MasterRequestDto> requestDic,
        Action<IVeltoApiRequestOp<MasterResponseDto>>? onComplete
    ) => Instance.Execute(VeltoUrlConfig.COMMONSETTING_URL, requestDic.Keys.FirstOrDefault() ?? "", requestDic, onComplete);

    IVeltoApiRequestOp<TResponse> Execute<TRequest, TResponse>(
        string url,
        string apiMethods,
        TRequest requestData,
        Action<IVeltoApiRequestOp<TResponse>>? onComplete,
        bool updateMasterVersion = false,
        int timeout = 0,
        Predicate<TResponse>? isAnswered = null
    )
        where TResponse : class
    {
        var operation = new VeltoApiRequestOp<TResponse>(Guid.NewGuid().ToString(), url, apiMethods) { OnComplete = onComplete };
        Log.Info($"[API] START id:{operation.Id} [{apiMethods}] ");
        var start = Stopwatch.GetTimestamp();
        var asked = DateUtils.Now();
        var request = new Marlo.Request { url = url, header = CreateHeader(operation.Id) };
        Serialize(
            requestData,
            (bytes, error) =>
            {
                request.postData = bytes ?? [];
                operation.SerializeError = error?.Message;
            }
        );
        if (request.postData.Length == 0)
        {
            Log.Error($"[API] ERROR id:{operation.Id} SerializeError:{operation.SerializeError} [{apiMethods}]");
            operation.Complete();
            return operation;
        }
        var packed = Stopwatch.GetElapsedTime(start);

        operation.marloReqOp = MarloClient.ExecuteApi(
            request,
            answer =>
            {
                operation.marloReqOp = answer;
                if (answer.IsSuccess)
                    Succeed(answer);
                else
                    Fail(answer);
                operation.Complete();
            },
            timeout
        );
        return operation;

        void Succeed(IRequestOperation answer)
        {
            var response = answer.Response!;
            if (
                long.TryParse(
                    GetResponseHeaderValue(answer, HEADER_KEY_TIME),
                    NumberStyles.AllowLeadingSign,
                    CultureInfo.InvariantCulture,
                    out var serverTime
                )
                // Somewhere on the answer's way it was that time here too: the clock is right, and a late answer would put it back.
                && (serverTime < asked || serverTime > DateUtils.Now())
            )
                DateUtils.UpdateDiffUnixTime(serverTime);
            if (updateMasterVersion && !string.IsNullOrEmpty(response.masterVersion))
                _masterVersion = response.masterVersion;

            var arrived = Stopwatch.GetTimestamp();
            Desrialize<TResponse>(
                response.data,
                (record, error) =>
                {
                    operation.Response = record;
                    operation.DeserializeError = error?.Message;
                }
            );
            // Whoever asked would read what an earlier call has left, and take it for done.
            if (operation.Response is { } record && isAnswered?.Invoke(record) == false)
            {
                operation.Response = null;
                operation.DeserializeError = "None of the calls was answered.";
            }
            var figures =
                $"time:{Stopwatch.GetElapsedTime(start).TotalMilliseconds:0}ms (msgpack serial:{packed.TotalMilliseconds:0}ms dserial:{Stopwatch.GetElapsedTime(arrived).TotalMilliseconds:0}ms)"
                + $" reqSize:{request.postData.Length} resSize:{response.data?.Length ?? 0}";
            if (operation.Response is not null)
                Log.Info($"[API] SUCCESS reqId:{operation.Id} {figures} [{apiMethods}] masterVersion: {_masterVersion} ");
            else
                Log.Error($"[API] ERROR DeserializeError:{operation.DeserializeError} {figures} reqId:{operation.Id}  [{apiMethods}]");
        }

        void Fail(IRequestOperation answer)
        {
            // The record of an earlier attempt says nothing about this one.
            operation.ErrorResponse = null;
            if (answer.Response is { } response)
                Desrialize<ErrorResponseDto>(
                    response.data,
                    (record, error) =>
                    {
                        operation.ErrorResponse = record;
                        operation.DeserializeError = error?.Message;
                    }
                );
            var error = operation.ErrorResponse;
            var line =
                $"ErrorResponseDto msg:{error?.message} code:{error?.code} id:{error?.id ?? 0} statusCode:{operation.StatusCode} errorMessage:{operation.ErrorMessage}"
                + $" isNotInternetReachable:{!operation.IsInternetReachable} isTimeout:{operation.IsTimeout} isCanceled:{operation.IsCanceled}"
                + $" DeserializeError:{operation.DeserializeError} reqMstVer:{request.header[MarloClient.HEADER_KEY_MASTER_VERSION]} reqId:{operation.Id} [{apiMethods}]";
            if (error is not null && WarningIds.Contains(error.id))
                Log.Warn("[API] WARN " + line);
            else
                Log.Error("[API] ERROR " + line);
        }
    }

    /// <summary>What a call says of itself, before the transport adds its own.</summary>
    public NameValueCollection CreateHeader(string requestId)
    {
        var header = new NameValueCollection { ["Content-Type"] = "application/x-msgpack" };
        if (!string.IsNullOrEmpty(_masterVersion))
            header[MarloClient.HEADER_KEY_MASTER_VERSION] = _masterVersion;
        if (PushServiceManager.GetDeviceToken() is { Length: > 0 } token)
            header[HEADER_KEY_DEVICE_TOKEN] = token;
        header["x-request-id"] = requestId;
        if (VeltoConfig.BASIC_AUTH is { Length: > 0 } secret)
            header["Authorization"] = "Basic " + secret;
        return header;
    }

    public static string? GetResponseHeaderValue(IRequestOperation? reqOp, string? key) =>
        string.IsNullOrEmpty(key) ? null : reqOp?.Response?.header?.GetValueOrDefault(key);

    /// <summary>Calls back at once, with the bytes or with what is wrong.</summary>
    public void Serialize<T>(T? postObj, Action<byte[]?, Exception?>? onComplete)
    {
        byte[]? bytes = null;
        Exception? error = null;
        try
        {
            bytes = postObj is null
                ? throw new ArgumentNullException(nameof(postObj), "Serialize object is null")
                : _serializer.Get<T>().Pack(postObj);
        }
        catch (Exception e)
        {
            error = e;
        }
        onComplete?.Invoke(bytes, error);
    }

    /// <inheritdoc cref="Serialize"/>
    public void Desrialize<T>(byte[]? data, Action<T?, Exception?>? onComplete)
        where T : class
    {
        T? record = null;
        Exception? error = null;
        try
        {
            record = data is null
                ? throw new ArgumentNullException(nameof(data), "Desrialize data is null")
                : _serializer.Get<T>().Unpack(data);
        }
        catch (Exception e) when (e is ApiRecordException or ArgumentNullException)
        {
            error = e;
        }
        onComplete?.Invoke(record, error);
    }
}
