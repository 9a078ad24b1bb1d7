namespace Velto;

/// <summary>The last answer of every call about the player, with an event for each.</summary>
[ChangeEvents(typeof(UserDataResponseDto), "On{0}ResponseDtoChanged")]
public sealed partial class VeltoUserDataManager : RecordCache<UserDataResponseDto>
{
    public UserDataResponseDto UserData => Record;

    public UserDataResponseDto GetUserData() => Record;

    public void SaveUserData(UserDataResponseDto? userData) => Merge(userData);
}
