namespace Velto;

/// <summary>Also keeps the lobby of a hunt in step, and the race: scores, placings, and what each deed has brought.</summary>
/// <remarks>Here: the lobby and who comes into it. Score: the race.</remarks>
public partial class BattleHuntViewModelHelper : BattleViewModelHelper
{
    const long TicksPerSecond = 10_000_000;
    public static readonly string HUNT_OVERVIEW_STATUS_ID = "HuntOverview";

    Routine? _huntLoadingRemaingTimeSync;

    public BattleHuntWork? BattleHuntWork => BattleWork as BattleHuntWork;
    public BattleHuntController? HuntController => Controller as BattleHuntController;
    public BattleHuntLoadingViewModel HuntLoadingVM => field ??= GetViewModel<BattleHuntLoadingViewModel>()!;
    public BattleHuntMyScoreViewModel HuntMyScoreVM => field ??= GetViewModel<BattleHuntMyScoreViewModel>()!;

    // ---- the lobby

    public void SetupHuntLoadingVM()
    {
        PublishLoadingEndEvent();
        HuntLoadingVM.IsActive = true;
        StartUpdateBattlehuntLoadingRemaingTime();
        foreach (var user in PlayerParty.BattleUsers)
            ShowInLobby(user);
    }

    public async Routine FinishHuntLoadingVM()
    {
        StopUpdateBattleHuntLoadingRemaingTime();
        if (HuntLoadingVM.IsActive)
            await WaitUntilExecuteVMCommand(() => HuntLoadingVM.IsActive = false, HuntLoadingVM.HuntLoadingComplete);
        await Wait.Frame;
    }

    public void StartUpdateBattlehuntLoadingRemaingTime()
    {
        if (_huntLoadingRemaingTimeSync is not null || BattleHuntWork is not { } work)
            return;
        HuntLoadingVM.RemainingSec = work.GetHuntEntryTime();
        _huntLoadingRemaingTimeSync = Run(UpdateBattleHuntLoadingRemaingTime());
    }

    public void StopUpdateBattleHuntLoadingRemaingTime()
    {
        _huntLoadingRemaingTimeSync?.Stop();
        _huntLoadingRemaingTimeSync = null;
    }

    public async Routine UpdateBattleHuntLoadingRemaingTime()
    {
        while (true)
        {
            var left = (int)(-BattleDateTime.CompareSec(BattleHuntWork!.GetHuntEntryTime()) / TicksPerSecond);
            if (left < HuntLoadingVM.RemainingSec)
                HuntLoadingVM.RemainingSec = left;
            await Wait.Frame;
        }
    }

    public InGameHuntLoadingCharaCreateInfo CreateHuntLoadingCharaCreateInfo(BattleCharacter battleChara) =>
        InGameHuntLoadingCharaCreateInfo.CreateInfo(
            battleChara.AssetId,
            battleChara.SkeletonType,
            (int)battleChara.Rarity,
            battleChara.LimitBreak,
            battleChara.AttackWeapon?.AssetId ?? "",
            (int)(battleChara.AttackWeapon?.Category ?? WeaponCategory.GLOVE),
            CharacterDefine.IsHumanoidSkeleton(battleChara.SkeletonType)
                ? CharacterAssetUtility.ResolveCommonClipNameList(InGameDefine.LOAD_COMMON_ANIM_LIST, battleChara.SkeletonType)
                : [],
            battleChara.BattleUser.Name,
            battleChara.BattleUser.Id
        );

    void ShowInLobby(BattleUser user)
    {
        var info = CreateHuntLoadingCharaCreateInfo(user.ActiveBattleCharacter);
        info.userRank = user.Rank;
        info.isHelper = user.IsHelper;
        HuntLoadingVM.CharaCreateInfos.Add(info);
    }

    // ---- players who come later

    public override async Routine SetupJoinUserVM(string joinUserId)
    {
        if (HuntController is { IsLobby: true } && PlayerParty.GetBattleUser(joinUserId) is { } joining)
            await Welcome(joining);
        await base.SetupJoinUserVM(joinUserId);
        PlaceWithTies(ByScore());
    }

    /// <summary>Who comes back has the points that he left with.</summary>
    public override BattleUserViewModel CreateBattleUserVM(BattleUser battleUser)
    {
        var userVM = base.CreateBattleUserVM(battleUser);
        userVM.HuntScore = battleUser.BattleScore;
        userVM.IsHuntScoreRankVisible = !IsLastStretch;
        return userVM;
    }

    // He takes the place of the helper who held his seat.
    async Routine Welcome(BattleUser joining)
    {
        var shown = HuntLoadingVM.CharaCreateInfos;
        if (shown.Any(info => info.userId == joining.Id))
            return;
        if (shown.FirstOrDefault(info => info.isHelper && PlayerParty.GetBattleUser(info.userId) is null) is { } helper)
            shown.Remove(helper);
        await Wait.Frame;
        ShowInLobby(joining);
    }

    public override void SetupOtherPlayerStatusVM(BattleUserViewModel userVM, int index) =>
        SetupOtherPlayerStatusVM(userVM, index, HUNT_OVERVIEW_STATUS_ID);
}
