namespace Velto;

/// <summary>The last answer of every call about the player, with an event for each.</summary>
[ChangeEvents(typeof(UserDataResponseDto), "On{0}ResponseDtoChanged")]
public sealed partial class VeltoUserDataManager : RecordCache<UserDataResponseDto>
{
    public UserDataResponseDto UserData => Record;

    public UserDataResponseDto GetUserData() => Record;

    /// <summary>With the first answers about another account, everything that is known of the last one is forgotten.</summary>
    public void SaveUserData(UserDataResponseDto? userData)
    {
        if (userData?.userGetBase is { } player && Record.userGetBase is { } last && player.user_id != last.user_id)
            ForgetAllBut(userData);
        Merge(userData);
    }
}
