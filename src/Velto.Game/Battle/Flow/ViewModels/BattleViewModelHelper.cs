namespace Velto;

/// <summary>Copies the state of the rules into the view models of the battle. The views read nothing else.</summary>
/// <remarks>Here: finding the view models. SetUp: building them. Sync: keeping them in step. Results: what a skill has done. Log: the battle log.</remarks>
public partial class BattleViewModelHelper : BaseController
{
    public const string PLAYER_PARTY_VM_ID = "PlayerParty";
    public const string ENEMY_PARTY_VM_ID = "EnemyParty";
    public const string MY_USER_STATUS_ID = "MyUserStatus";
    public const string MY_FIELD_STATUS_ID = "FieldMyUser";
    public const string FIELD_PLAYER_STATUS_ID = "FieldPlayer";
    public const string OVERVIEW_STATUS_ID = "Overview";
    public const string FIELD_ENEMY_STATUS_ID = "FieldEnemy";
    public const string BOSS_STATUS_ID = "BossUserStatus";
    public const string SIDE_ENEMY_STATUS_ID = "SideEnemy";

    // Asked for every fighter in every frame. Besides, the kernel keeps a replaced view model to the end of the frame.
    readonly Dictionary<string, BattleUserViewModel> _userVMs = [];
    readonly Dictionary<string, BattleCharacterViewModel> _charaVMs = [];

    // ---- the rules

    public virtual IBattleWork BattleWork => Controller.BattleWork;
    public BaseBattleController Controller => field = field.Live ?? Object.Get<BaseBattleController>()!;
    public BattleParty PlayerParty => BattleWork.PlayerParty;
    public BattleParty EnemyParty => BattleWork.CurrentEnemyParty;
    public BattleUser MyBattleUser => BattleWork.MyBattleUser;
    public bool IsCurrentWaveClear => EnemyParty.IsDead();

    /// <summary>Between two waves the rules have the next enemies before the screen does.</summary>
    public bool IsCurrentWaveShown => EnemyPartyVM.IsCreate && EnemyPartyVM.Id == EnemyParty.Id;

    // ---- the battle scene's

    public BattleWaveViewModel WaveVM => field ??= GetViewModel<BattleWaveViewModel>()!;
    public BattlePartyViewModel PlayerPartyVM => field ??= Named<BattlePartyViewModel>(PLAYER_PARTY_VM_ID)!;
    public BattlePartyViewModel EnemyPartyVM => field ??= Named<BattlePartyViewModel>(ENEMY_PARTY_VM_ID)!;
    public BattleUserStatusViewModel? MyUserStatusVM => field ??= Named<BattleUserStatusViewModel>(MY_USER_STATUS_ID);
    public BattleUserStatusViewModel? MyFieldUserStatusVM => field ??= Named<BattleUserStatusViewModel>(MY_FIELD_STATUS_ID);
    public BattleComboViewModel ComboVM => field ??= GetViewModel<BattleComboViewModel>()!;
    public BattleChargeSkillSetViewModel ChargeSkillSetVM => field ??= GetViewModel<BattleChargeSkillSetViewModel>()!;
    public BattleGameOverViewModel GameOverVM => field ??= GetViewModel<BattleGameOverViewModel>()!;
    public BattleSkillResultViewModel SkillResultVM => field ??= GetViewModel<BattleSkillResultViewModel>()!;
    public BattleDefenseViewModel DefenseVM => field ??= GetViewModel<BattleDefenseViewModel>()!;
    public BattleCrossSpecialSkillViewModel CrossVM => field ??= GetViewModel<BattleCrossSpecialSkillViewModel>()!;
    public BattleResultViewModel ResultVM => field ??= GetViewModel<BattleResultViewModel>()!;
    public BattleChainSkillViewModel ChainSkillVM => field ??= GetViewModel<BattleChainSkillViewModel>()!;
    public BattleRewardViewModel RewardVM => field ??= GetViewModel<BattleRewardViewModel>()!;
    public BattleAutoViewModel AutoVM => field ??= GetViewModel<BattleAutoViewModel>()!;
    public BattleOptionViewModel OptionVM => field ??= GetViewModel<BattleOptionViewModel>()!;
    public BattleCharaOperationViewModel OperationVM => field ??= GetViewModel<BattleCharaOperationViewModel>()!;
    public BattleLogViewModel BattleLogVM => field ??= GetViewModel<BattleLogViewModel>()!;
    public BattleChatViewModel? ChatVM => field ??= GetViewModel<BattleChatViewModel>();

    // ---- those of the whole game; none in a battle without a picture

    public TutorialViewModel? TutorialVM => field ??= GetViewModel<TutorialViewModel>();
    public PopupManagerViewModel? PopupManagerVM => field ??= GetViewModel<PopupManagerViewModel>();
    public ContentBlockViewModel? BlockVM => field ??= GetViewModel<ContentBlockViewModel>();
    public LoadingViewModel? LoadingVM => field ??= GetViewModel<LoadingViewModel>();

    // ---- the fighters'

    public IEnumerable<BattleUserViewModel> BattleUserVM => _userVMs.Values;
    public IEnumerable<BattleCharacterViewModel> BattleCharaVM => _charaVMs.Values;
    public IEnumerable<BattleUserStatusViewModel> UserStatusVM => GetViewModels<BattleUserStatusViewModel>();
    public BattleUserViewModel? MyBattleUserVM => FindBattleUserVM(BattleWork.MyUserId);
    public List<BattleCharacterViewModel> MyBattleCharaVMs => MyBattleUserVM is { } me ? [.. me.BattleCharacters] : [];
    public IEnumerable<BattleUserViewModel> OtherPlayerBattleUserVM => PlayerPartyVM.BattleUsers.Where(static user => !user.IsMyUser);

    public BattleUserViewModel? FindBattleUserVM(string? userId) => userId is null ? null : _userVMs.GetValueOrDefault(userId);

    public BattleCharacterViewModel? FindBattleCharaVM(string? battleCharaId) =>
        battleCharaId is null ? null : _charaVMs.GetValueOrDefault(battleCharaId);

    /// <summary>The player's fighter in front, and the one whom he faces.</summary>
    public IEnumerable<BattleCharacterViewModel> GetSelfAndTargetBattleCharacterVMs() =>
        BattleCharaVM.Where(character =>
            character is { IsActiveCharacter: true, BattleUser.Id: var userId }
            && (userId == MyBattleUser.Id || userId == MyBattleUser.TargettingBattleUser?.Id)
        );

    protected T? Named<T>(string identifier)
        where T : ViewModel => GetViewModels<T>().FirstOrDefault(viewModel => viewModel.Identifier == identifier);

    /// <summary>Every write makes the views redraw, also that of an equal value.</summary>
    protected static void Put<T>(ObservableProperty<T> property, T value)
    {
        if (!EqualityComparer<T>.Default.Equals(property.Value, value))
            property.Value = value;
    }
}
