namespace Velto;

/// <summary>Sends the calls of one action as a batch. All changes of the player's data are known before the caller hears of the outcome.</summary>
public sealed class VeltoUserDataApiManager
{
    /// <param name="requests">At most one for each endpoint.</param>
    public void ExecuteApi(List<UserDataRequestDto> requests, Action<IVeltoApiRequestOp<UserDataResponseDto>>? onComplete) =>
        VeltoApiClient.ExecuteUser(
            GetRequestData(requests),
            operation =>
            {
                if (operation.IsSuccess)
                    ServiceContainer.VeltoUserDataManager.SaveUserData(operation.Response);
                onComplete?.Invoke(operation);
            }
        );

    public Dictionary<string, UserDataRequestDto> GetRequestData(List<UserDataRequestDto> requests) =>
        requests.ToDictionary(request => GetMethodKey(request.method));

    /// <summary>"happy_box.open" is happyBoxOpen: the name of its slot among the answers.</summary>
    public static string GetMethodKey(string method)
    {
        var words = method.Split('.', '_');
        return words[0] + string.Concat(words.Skip(1).Select(TextUtils.UppercaseFirst));
    }
}
