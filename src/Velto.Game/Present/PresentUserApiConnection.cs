using static Velto.GameState;

namespace Velto;

/// <summary>Looks into the present box and opens what is in it.</summary>
public sealed class PresentUserApiConnection : UserApiConnectionBase
{
    public void ExecuteList(PresentListRequestDto listRequest, Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi([listRequest], onSuccess, onFail, onMissionComplete);

    public void ExecuteOpen(
        string presentId,
        PresentListRequestDto lists,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) => Open(new PresentOpenRequestDto(presentId, 0), lists, onSuccess, onFail, onMissionComplete);

    public void ExecuteOpenPackage(
        PresentTab tab,
        PresentFilter? filter,
        PresentListRequestDto lists,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    )
    {
        var chosen = filter is null ? null : Works.UserPresentDataManager.Converter.ConvertToPresentOpenPackageFilterDtoRequest(filter);
        Open(new PresentOpenPackageRequestDto(Utility.PresentTabEnumToString(tab), chosen, 0), lists, onSuccess, onFail, onMissionComplete);
    }

    void Open(
        UserDataRequestDto request,
        PresentListRequestDto lists,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [
                request,
                new UserGetWeaponRequestDto(1),
                new UserGetWeaponBookRequestDto(1),
                new UserGetItemRequestDto(1),
                new UserGetPointRequestDto(1),
                new UserGetStoneRequestDto(1),
                new UserGetMissionRequestDto(1),
                lists,
            ],
            onSuccess,
            onFail,
            onMissionComplete
        );
}
