using static Velto.GameState;

namespace Velto;

/// <summary>Brings the game up: login, the game's content, the player's state.</summary>
public class StartUpWork : BaseWork
{
    public void Maintenance(Action<MaintenanceResponseDto?, ErrorData?>? onComplete) =>
        Calls.MaintenanceApiConnection.ExecuteCheckMaintenance(
            response => onComplete?.Invoke(response, null),
            error => onComplete?.Invoke(null, error)
        );

    /// <summary>The common settings alone, for what is possible before the login.</summary>
    public void GetCommonSetting(Action<ErrorData?>? onComplete) =>
        Calls.SettingApiConnection.ExecuteGetCommonSetting(
            response =>
            {
                if (response?.common_setting is { } settings)
                    VeltoCommonSetting.UpdateData(settings);
                onComplete?.Invoke(null);
            },
            error => onComplete?.Invoke(error)
        );

    /// <param name="onComplete">Called once; without an error everything is there.</param>
    public async Routine Init(Action<ErrorData?>? onComplete, OnMissionComplete? onMissionComplete)
    {
        var error = await Ask(Calls.PlatformApiConnection.ExecuteLogin) ?? await Ask(Calls.StartUpMasterApiConnection.ExecuteStartUp);
        if (error is null && Master.common_setting is null)
            error = NotSent("tables");
        if (error is null)
        {
            VeltoCommonSetting.UpdateData(Master.common_setting);
            VeltoAssetManager.Instance?.Setup(VeltoCommonSetting.vessa.VERSION);
            error = await Ask((onSuccess, onFail) => Calls.StartUpUserApiConnection.ExecuteStartUp(onSuccess, onFail, onMissionComplete));
            if (error is null && string.IsNullOrEmpty(GetMyUserId()))
                error = NotSent("player's records");
        }
        if (error is not null)
        {
            onComplete?.Invoke(error);
            return;
        }
        VeltoUserDataStorageUtility.UseMemoriesOf(GetMyUserId());
        foreach (var prepare in Preparations())
        {
            prepare();
            // One each frame, so that the title's animation does not stop.
            await Wait.Frame;
        }
        VeltoUserDataStorageUtility.SaveStorage(
            VeltoUserDataStorageKey.SEARCH_USER_ID,
            $"{Works.UserProfileDataManager.GetMyProfile()?.SearchUserId ?? 0}"
        );
        VeltoUserDataStorageUtility.SaveStorage(VeltoUserDataStorageKey.USER_ID, GetMyUserId());
        QVX.LostProgress.NotePlayer(GetMyUserId());
        CrashReports.SetUserId(GetMyUserId());
        _isInit = true;
        onComplete?.Invoke(null);
    }

    static ErrorData NotSent(string what) =>
        new()
        {
            IsInternetReachable = true,
            StatusCode = 200,
            ErrorMessage = $"The {what} were not sent.",
        };

    static Routine<ErrorData?> Ask(Action<Action, OnFail> call) =>
        Answer.Of<ErrorData?>(answered => call(() => answered(null), error => answered(error)));

    static Action[] Preparations() =>
        [
            Works.WeaponDataManager.Init,
            Works.UserWeaponDataManager.Init,
            Works.CharacterDataManager.Init,
            Works.NpcDataManager.Init,
            Works.UserCharacterDataManager.Init,
            Works.ItemDataManager.Init,
            Works.UserItemDataManager.Init,
            Works.UserPointDataManager.Init,
            Works.ConditionDataManager.Init,
            Works.ConsumptionDataManager.Init,
            Works.MapCityDataManager.Init,
            Works.MapRegionDataManager.Init,
            Works.MapWorldDataManager.Init,
            Works.EventScheduleDataManager.Init,
            Works.QuestGroupDataManager.Init,
            Works.UserQuestDataManager.Init,
            Works.UserTrophyDataManager.Init,
            Works.TrophyGroupDataManager.Init,
            Works.ExchangeGroupDataManager.Init,
            Works.GachaDataManager.Init,
            Works.GachaSetDataManager.Init,
            Works.EventGachaSetGroupDataManager.Init,
            Works.EventGachaSetDataManager.Init,
            Works.EventGachaPrizeGroupDataManager.Init,
            Works.UserEventGachaSetDataManager.Init,
            Works.TipsDataManager.Init,
            Works.ShopDataManager.Init,
            Works.TutorialWork.Init,
            Works.HappyBoxDataManager.Init,
            Works.UserHappyBoxDataManager.Init,
            Works.HuntOutGameDataManager.Init,
            Works.UserHuntOutGameDataManager.Init,
        ];
}
