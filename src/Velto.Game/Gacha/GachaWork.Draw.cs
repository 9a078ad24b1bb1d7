using static Velto.GameState;

namespace Velto;

public partial class GachaWork
{
    // Keeps a draw whose answer was lost from being paid twice.
    string _gachaToken = "";
    IGachaDrawResultData? _drawResult;

    /// <summary>What the player had when the screen opened.</summary>
    public GachaUserPointData CurrentGachaUserPoint { get; set; } = new();

    /// <summary>Of the last draw.</summary>
    public IGachaDrawResultData? GetGachaResult() => _drawResult;

    // Whoever calls one of these waits until the Work is idle.

    public void Init(OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Calls.GachaUserApiConnection.ExecuteGachaSetup(UserDataGetAfterTask, Begin(onFail), onMissionComplete);

    void UserDataGetAfterTask(string? token) =>
        Finish(() =>
        {
            _gachaToken = token ?? "";
            CurrentGachaUserPoint = new()
            {
                UserEnd = GetCurrentGold(),
                UserTicket = Works.UserPointDataManager.GetCurrentGachaTicket(),
                Stone = Works.UserStoneDataManager.GetCurrentStone(StonePointType.ALL),
                CompensationStone = Works.UserStoneDataManager.GetCurrentStone(StonePointType.PAID),
            };
            _isInit = true;
        });

    public void ExecuteDrawGacha(GachaDisplayData? gachaDisplayData, OnFail? onFail, OnMissionComplete? onMissionComplete)
    {
        if (gachaDisplayData is not { UserGacha: { } gacha })
        {
            Refuse("gachaDisplayData is not specified", onFail);
            return;
        }
        var carried = new CarriedWeapons();
        Calls.GachaUserApiConnection.ExecuteDraw(
            gacha,
            _gachaToken,
            gacha.DrawType == GachaDrawType.BULK ? 1 : gachaDisplayData.DisplayDrawCount,
            gachaDisplayData.UserStepGacha?.CurrentStep ?? 0,
            result => ExecuteDrawGachaAfterTask(result, carried),
            Begin(onFail),
            onMissionComplete
        );
    }

    void ExecuteDrawGachaAfterTask(IGachaDrawResultData result, CarriedWeapons carried) =>
        Finish(() =>
        {
            result.IsPartlyAmongPresents = carried.HadNoRoomFor(result.Rewards.Count(static reward => reward.WeaponReward is not null));
            _drawResult = result;
        });

    public void ExecuteResetEventGachaBox(string eventGachaSetId, int currentBox, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Calls.GachaUserApiConnection.ExecuteResetEventGachaBox(
            eventGachaSetId,
            currentBox,
            ExecuteResetEventGachaBoxAfterTask,
            Begin(onFail),
            onMissionComplete
        );

    // The boxes themselves tell whether one was filled again.
    void ExecuteResetEventGachaBoxAfterTask(bool success) => Finish();

    // ---- what this machine remembers

    public GachaLocalData GetGachaLocalDataOrDefault() =>
        VeltoUserDataStorageUtility.GetStorage<GachaLocalData>(VeltoUserDataStorageKey.GACHA) ?? new();

    void Change(Action<GachaLocalData> change)
    {
        var data = GetGachaLocalDataOrDefault();
        change(data);
        VeltoUserDataStorageUtility.SaveStorage(VeltoUserDataStorageKey.GACHA, data);
    }

    public void SaveGachaSpecialTicketData(int numSpecialTickets, bool isActiveFooterNoti) =>
        Change(data =>
        {
            data.NumSpecialTickets = numSpecialTickets;
            data.IsActiveFooterNoti = isActiveFooterNoti;
        });

    /// <summary>Only that of the last event gacha is kept.</summary>
    public void SaveLastEventGachaSetDrawCount(string id, int numItems) =>
        Change(data => data.LastEventGachaSetDrawCount = new() { [id] = numItems });
}
