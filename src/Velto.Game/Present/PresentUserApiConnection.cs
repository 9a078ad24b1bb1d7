using static Velto.GameState;

namespace Velto;

/// <summary>Looks into the present box and opens what is in it.</summary>
public sealed class PresentUserApiConnection : UserApiConnectionBase
{
    public void ExecuteList(PresentListRequestDto listRequest, Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi([listRequest], onSuccess, onFail, onMissionComplete);

    public void ExecuteOpen(
        PresentTab tab,
        PresentFilter? filter,
        string presentId,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) => Open(new PresentOpenRequestDto(presentId, 0), filter, onSuccess, onFail, onMissionComplete);

    public void ExecuteOpenPackage(
        PresentTab tab,
        PresentFilter? filter,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    )
    {
        var chosen = filter is null ? null : Works.UserPresentDataManager.Converter.ConvertToPresentOpenPackageFilterDtoRequest(filter);
        Open(new PresentOpenPackageRequestDto(Words.PresentTabEnumToString(tab), chosen, 0), filter, onSuccess, onFail, onMissionComplete);
    }

    // All tabs show their first page again, with what is left.
    void Open(UserDataRequestDto request, PresentFilter? filter, Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete)
    {
        PresentTab[] tabs = [PresentTab.NONE, PresentTab.TERM, PresentTab.HISTORY];
        ExecuteUserApi(
            [
                request,
                new UserGetWeaponRequestDto(1),
                new UserGetWeaponBookRequestDto(1),
                new UserGetItemRequestDto(1),
                new UserGetPointRequestDto(1),
                new UserGetStoneRequestDto(1),
                new UserGetMissionRequestDto(1),
                new PresentListRequestDto(
                    [.. tabs.Select(tab => Works.UserPresentDataManager.Converter.ConvertToPresentListQueriesDtoRequest(tab, 0, filter))],
                    1
                ),
            ],
            onSuccess,
            onFail,
            onMissionComplete
        );
    }
}
