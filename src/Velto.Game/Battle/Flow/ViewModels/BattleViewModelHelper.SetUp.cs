/*
 * Builds the view models of a battle and binds them to the panels on the screen.
 * SetupPlayerPartyVM and SetupEnemyPartyVM both empty their party, seat each user through
 * SetupBattleUserVM, wait for his characters and only then bind panels and buttons. The lists in
 * the party view models and the lookups _userVMs and _charaVMs describe the same people, so they
 * are changed together, by SetupBattleUserVM and Unseat. Players who join later take the same path
 * for one seat. Panels are found by id and reused, never created here.
 */
namespace Velto;

public partial class BattleViewModelHelper
{
    /// <summary>
    /// The enemy panels that SetupOtherPlayerStatusVM looks for per player. Each must exist under
    /// its id, or an error is logged for it.
    /// </summary>
    public const int SIDE_ENEMY_COUNT = 4;

    // The same panels serve every wave; a tap must count once.
    readonly HashSet<BattleUserStatusViewModel> _heardEnemyPanels = [];

    public async Routine SetupStageVM(string? assetId)
    {
        var stage = GetViewModel<BattleStageViewModel>()!;
        stage.AssetId = assetId;
        // Holds the caller until the stage stands, so what follows can rely on it.
        await Wait.Until(() => stage.IsCreated);
    }

    // ---- parties

    public virtual async Routine SetupPlayerPartyVM(Action<int, int, string>? progress)
    {
        // Has to come first: the panels and skill buttons below are given view models that are
        // made here.
        await SetupParty(PlayerParty, PlayerPartyVM, progress);
        SetupPlayerStatusVM();
        SetupChainSkillVM(MyBattleUserVM);
        SetupChargeSkillVM(MyBattleUserVM);
        SyncBattleChargeSkillVM();
        CrossVM.BattleParty = PlayerPartyVM;
        CrossVM.BattleUser = MyBattleUserVM;
    }

    public virtual async Routine SetupEnemyPartyVM(Action<int, int, string>? progress)
    {
        await SetupParty(EnemyParty, EnemyPartyVM, progress);
        SetupEnemyStatusVM();
        // Set last, so whoever watches it finds fighters and panels in place.
        EnemyPartyVM.IsCreate = true;
    }

    async Routine SetupParty(BattleParty party, BattlePartyViewModel partyVM, Action<int, int, string>? progress)
    {
        // Ends because Unseat takes the last one out of this very list. Going through Unseat and
        // not just clearing the list also empties the lookups.
        while (partyVM.BattleUsers is [.., var last])
            Unseat(partyVM, last);
        partyVM.Id = party.Id;
        var done = 0;
        // Counted over the whole party beforehand, as progress is told per character: with 12 of
        // them, the calls run from 1 of 12 to 12 of 12.
        var total = party.GetBattleCharacters(true).Count();
        // The player himself first: the others are placed around him.
        foreach (var user in party.BattleUsers.OrderBy(static user => !user.IsMyUser).ToArray())
        {
            var label =
                user.IsEnemy() ? ""
                : user.IsMyUser ? "[MyUser]"
                : "[OtherUser]";
            // Without a listener, the count isn't raised either, because C# skips the arguments of
            // a conditional call on null. Nothing else reads it.
            await SetupBattleUserVM(user, partyVM, assetId => progress?.Invoke(++done, total, label + assetId));
            // Nobody waits for the fighters of others: all of them would come in one frame, and a hunt's lobby moves meanwhile.
            if (!user.IsMyUser && !user.IsEnemy())
                await Wait.Frame;
        }
    }

    /// <summary>He takes the place of whoever has his seat.</summary>
    public virtual async Routine SetupBattleUserVM(BattleUser battleUser, BattlePartyViewModel partyVM, Action<string>? progress)
    {
        // Must happen before the new view models are registered. If the newcomer has the id of the
        // one he replaces, unseating later would remove his own fresh entries from the lookups.
        if (partyVM.BattleUsers.FirstOrDefault(seated => seated.Index == battleUser.PartyIndex) is { } before)
            Unseat(partyVM, before);
        // Fills in ActiveBattleCharaId, by which the loop below recognises the character in front.
        var userVM = CreateBattleUserVM(battleUser);
        userVM.BattleParty = partyVM;
        _userVMs[userVM.Id] = userVM;
        partyVM.BattleUsers.Add(userVM);

        foreach (var character in battleUser.BattleCharacters)
        {
            var charaVM = CreateBattleCharaVM(character);
            charaVM.BattleUser = userVM;
            _charaVMs[charaVM.Id] = charaVM;
            userVM.BattleCharacters.Add(charaVM);
            // One id decides both the user's active character and the character's own flag, so the
            // two can't disagree after set-up.
            var isInFront = userVM.ActiveBattleCharaId == charaVM.Id;
            if (isInFront)
                userVM.ActiveBattleChara = charaVM;
            charaVM.IsActiveCharacter = isInFront;
            // Told when the view model has been made, not when it is ready; the full count can be
            // reached while the wait below still runs.
            progress?.Invoke(charaVM.AssetId);
        }
        // Side by side: each of them takes some ten frames, however little there is to do.
        var created = userVM.BattleCharacters.ToArray();
        // Waits on a copy, so a change to the user's list meanwhile doesn't disturb the check. A
        // user without characters passes at once.
        await Wait.Until(() => Array.TrueForAll(created, static charaVM => charaVM.IsCreated));
    }

    /// <summary>
    /// Undoes the three entries made by SetupBattleUserVM: the seat, the user lookup and the
    /// character lookup. One left behind would let FindBattleUserVM or FindBattleCharaVM find
    /// somebody who is gone.
    /// </summary>
    protected void Unseat(BattlePartyViewModel partyVM, BattleUserViewModel userVM)
    {
        partyVM.BattleUsers.Remove(userVM);
        _userVMs.Remove(userVM.Id);
        foreach (var charaVM in userVM.BattleCharacters)
            _charaVMs.Remove(charaVM.Id);
    }

    /// <summary>
    /// An override may create another kind of user view model and still have it filled by
    /// InitializeBattleUserVM.
    /// </summary>
    public virtual BattleUserViewModel CreateBattleUserVM(BattleUser battleUser) =>
        InitializeBattleUserVM(CreateViewModel<BattleUserViewModel>()!, battleUser);

    /// <summary>
    /// Writes plain values from the user and returns the same object. Party and characters are
    /// attached by SetupBattleUserVM, so the result isn't complete yet.
    /// </summary>
    public BattleUserViewModel InitializeBattleUserVM(BattleUserViewModel battleUserVM, BattleUser battleUser)
    {
        battleUserVM.Id = battleUser.Id;
        battleUserVM.Name = battleUser.Name;
        battleUserVM.IsLevelSync = battleUser.IsLevelSync;
        battleUserVM.IsMyUser = battleUser.Id == BattleWork.MyUserId;
        battleUserVM.IsEnemyUser = battleUser.IsEnemy();
        battleUserVM.Index = battleUser.PartyIndex;
        battleUserVM.IsHelper = battleUser.IsHelper;
        battleUserVM.IsNpc = battleUser.IsNpc;
        battleUserVM.BattleUserStatus = battleUser.BattleUserStatus;
        battleUserVM.ActiveBattleCharaId = battleUser.ActiveBattleCharacter.Id;
        battleUserVM.IsAllCharacterDead = battleUser.IsDead;
        battleUserVM.IsHuntScoreRankVisible = true;
        battleUserVM.IsXBoost = battleUser.IsXBoost;
        battleUserVM.IsFriend = battleUser.IsFriend;
        battleUserVM.IsGuildMember = battleUser.IsGuildMember;
        return battleUserVM;
    }

    public virtual BattleCharacterViewModel CreateBattleCharaVM(BattleCharacter battleChara) =>
        InitializeBattleCharaVM(CreateViewModel<BattleCharacterViewModel>()!, battleChara);

    /// <summary>
    /// Call it once for each view model: besides copying values it subscribes to DeadComplete, and
    /// a second call would have the same death reported twice.
    /// </summary>
    public BattleCharacterViewModel InitializeBattleCharaVM(BattleCharacterViewModel battleCharaVM, BattleCharacter battleChara)
    {
        battleCharaVM.Id = battleChara.Id;
        battleCharaVM.Index = battleChara.Index;
        battleCharaVM.Name = battleChara.Name;
        battleCharaVM.Lv = battleChara.Level;
        battleCharaVM.HP = battleChara.Hp;
        battleCharaVM.MaxHP = battleChara.Param.Hp;
        battleCharaVM.KP = battleChara.Kp;
        // A percentage, unlike HP and KP beside it, which are taken as amounts.
        battleCharaVM.SP = battleChara.SpParsentage;
        battleCharaVM.CharaMasterId = battleChara.CharacterId;
        battleCharaVM.AssetId = battleChara.AssetId;
        battleCharaVM.Rarity = battleChara.Rarity;
        battleCharaVM.Attribute = battleChara.Attribute;
        battleCharaVM.LimitBreak = battleChara.LimitBreak;
        battleCharaVM.SkeletonType = battleChara.SkeletonType;
        battleCharaVM.AttackWeapon = battleChara.AttackWeapon;
        battleCharaVM.BioWeapon = battleChara.BioWeapon;
        battleCharaVM.EffectWeaponAssetId = battleChara.EffectWeaponAssetId;
        battleCharaVM.EnemySize = battleChara.EnemySize;
        battleCharaVM.EnemyGrade = battleChara.EnemyGrade;
        battleCharaVM.SpecialtySkill = battleChara.SpecialtySkill;
        battleCharaVM.IsEnemy = battleChara.IsEnemy();
        battleCharaVM.IsDead = battleChara.IsDead();
        battleCharaVM.ChainSkills = battleChara.ChainSkill;
        battleCharaVM.DropRewards = battleChara.DropRewards;
        battleCharaVM.VoiceId = battleChara.VoiceId;
        SyncAilments(battleChara, battleCharaVM);
        battleCharaVM.IsBreak = battleChara.IsBreak;
        battleCharaVM.IsSkillFlashed = battleChara.IsSkillFlash;
        battleCharaVM.AttackWeaponAssetId = battleChara.AttackWeaponAssetId;
        battleCharaVM.ChangeStateHpRatios = battleChara.ChangeStateHpRatios;
        battleCharaVM.Aura = battleChara.Aura;
        battleCharaVM.ThumbAssetId = battleChara.ThumbAssetId;
        // Only assigned when there are any. With null or an empty array the view model keeps what
        // it had, as with SkillFlash below.
        if (battleChara.ChargeSkill is { Length: > 0 } chargeSkills)
            battleCharaVM.ChargeSkills = chargeSkills;
        battleCharaVM.SpecialSkill = battleChara.SpecialAttack;
        if (battleChara.SkillFlash is { } flash)
            battleCharaVM.SkillFlash = flash.FlashSkill;
        battleCharaVM.EnemySkillSets = battleChara.EnemySkillSets;
        battleCharaVM.DeadComplete.Subscribe(dead => OnDeadComplete(dead.Argument));
        return battleCharaVM;
    }

    // ---- players who come later

    public virtual async Routine SetupJoinUserVM(string joinUserId)
    {
        // No progress is told here. SetupBattleUserVM clears the seat itself, so a helper in it
        // needs no removal beforehand.
        if (PlayerParty.GetBattleUser(joinUserId) is { } user)
            await SetupBattleUserVM(user, PlayerPartyVM, null);
        // Looked up again, whether or not he was seated just now. Someone already shown gets his
        // panels anyway, and an enemy with that id is refused.
        if (FindBattleUserVM(joinUserId) is { IsEnemyUser: false } userVM)
            SetupOtherPlayerStatusVM(userVM, PanelNumberOf(userVM));
        else
            Log.Error("JoinUserViewModel is NULL : JoinBattleUserId = " + joinUserId);
    }

    /// <summary>Those who aren't shown yet, or only as the helper who held their seat.</summary>
    public List<BattleUser> GetStartupJoinUsers() =>
        PlayerParty.BattleUsers.FindAll(user => FindBattleUserVM(user.Id) is not { } shown || shown.IsHelper && !user.IsHelper);

    /// <summary>Whether he comes with other fighters, weapons or skills than are shown for him.</summary>
    public bool IsCreateJoinUserVM(BattleUser joinBattleUser) =>
        FindBattleUserVM(joinBattleUser.Id) is not { } userVM
        || userVM.BattleCharacters.Count != joinBattleUser.BattleCharacters.Length
        || userVM.BattleCharacters.Any(shown => joinBattleUser.GetCharacter(shown.Id) is not { } character || Differs(character, shown));

    /// <summary>
    /// Compares what would look or play differently. A companion counts only when the new one is
    /// SSR, and the limit break only when an SSR character stands exactly at the threshold for
    /// other looks; other differences don't call for new view models.
    /// </summary>
    static bool Differs(BattleCharacter character, BattleCharacterViewModel shown) =>
        character.AttackWeaponAssetId != shown.AttackWeaponAssetId
        || character.BioWeapon is { Rarity: Rarity.SSR } companion && companion.AssetId != shown.BioWeapon?.AssetId
        || !IdsOf(character.ChainSkill).SequenceEqual(IdsOf(shown.ChainSkills))
        || !IdsOf(character.ChargeSkill).SequenceEqual(IdsOf(shown.ChargeSkills))
        || character is { Rarity: Rarity.SSR, LimitBreak: CharacterDefine.THRESHOLD_LIMIT_BREAK_LOOKS }
            && character.LimitBreak != shown.LimitBreak;

    /// <summary>
    /// Sorted and without repeats, so neither order nor number matters: A, B, A equals B, A. Empty
    /// slots and skills without an id are dropped.
    /// </summary>
    static IEnumerable<string> IdsOf(ChainSkillData[]? skills) =>
        (skills ?? []).Select(static skill => skill?.SkillData?.SkillId).OfType<string>().Distinct().Order();

    /// <summary>
    /// Repeats are kept here: A, A differs from a single A, though order still doesn't matter.
    /// </summary>
    static IEnumerable<string> IdsOf(ChargeSkillData[]? skills) =>
        (skills ?? []).Select(static skill => skill?.SkillData?.SkillId).OfType<string>().Order();

    // ---- panels and buttons

    public virtual void SetupPlayerStatusVM()
    {
        // Without the player's own view model his two panels are skipped, but those of the others
        // are still bound below.
        if (MyBattleUserVM is { } me)
        {
            // When the panel is missing, nothing is assigned; SetupUserStatusVM has logged it
            // already.
            SetupUserStatusVM(MY_USER_STATUS_ID, me)?.AutoVM = AutoVM;
            SetupUserStatusVM(MY_FIELD_STATUS_ID, me)?.BattleChat = ChatVM;
        }
        SetupOtherPlayerStatusVM();
        SyncBattleUserVM();
    }

    /// <summary>
    /// Finds a panel and points it at the user, replacing whoever it showed before. Null means that
    /// no panel has this id.
    /// </summary>
    public BattleUserStatusViewModel? SetupUserStatusVM(string id, BattleUserViewModel userVM)
    {
        if (Named<BattleUserStatusViewModel>(id) is not { } panel)
        {
            Log.Error(LogUtils.BattleMain("Not Found VM : ID = " + id));
            return null;
        }
        panel.BattleUser = userVM;
        return panel;
    }

    public void SetupOtherPlayerStatusVM()
    {
        // Panels are numbered without a gap for the player. If he sits at 1, the users at 0, 2 and
        // 3 get the panels 0, 1 and 2.
        foreach (var userVM in OtherPlayerBattleUserVM)
            SetupOtherPlayerStatusVM(userVM, PanelNumberOf(userVM));
    }

    /// <summary>The others count on without the player's own seat.</summary>
    protected int PanelNumberOf(BattleUserViewModel userVM) => MyBattleUser.PartyIndex < userVM.Index ? userVM.Index - 1 : userVM.Index;

    /// <summary>
    /// Chooses the overview panels and leaves the rest to the overload below, so an override can
    /// pass another overview id.
    /// </summary>
    public virtual void SetupOtherPlayerStatusVM(BattleUserViewModel userVM, int index) =>
        SetupOtherPlayerStatusVM(userVM, index, OVERVIEW_STATUS_ID);

    protected void SetupOtherPlayerStatusVM(BattleUserViewModel userVM, int index, string overviewId)
    {
        // One player appears beside every enemy. For panel number 1 the ids end in 0P1, 1P1, 2P1
        // and 3P1, followed by his field panel and his overview panel.
        for (var enemy = 0; enemy < SIDE_ENEMY_COUNT; enemy++)
            SetupUserStatusVM($"{SIDE_ENEMY_STATUS_ID}{enemy}P{index}", userVM);
        SetupUserStatusVM(FIELD_PLAYER_STATUS_ID + index, userVM);
        SetupUserStatusVM(overviewId + index, userVM)?.BattleChat = ChatVM;
    }

    public virtual void SetupEnemyStatusVM()
    {
        // Panels go by the place in the list, not by the Index of the user as with players.
        foreach (var (place, userVM) in EnemyPartyVM.BattleUsers.Index())
        {
            if (SetupUserStatusVM(SIDE_ENEMY_STATUS_ID + place, userVM) is { } side)
            {
                // Add gives false for a panel met in an earlier wave, which then keeps its one
                // subscription.
                if (_heardEnemyPanels.Add(side))
                    side.ChangeTargeting.Subscribe(tap => Controller.OnMyChangeTarget(tap.Argument)).EndWith(this);
                side.AutoVM = AutoVM;
            }
            SetupUserStatusVM(FIELD_ENEMY_STATUS_ID + place, userVM);
            // The active character may be missing, hence the comparison with true. There is a
            // single boss panel, so with two bosses in front the later one has it.
            if (userVM.ActiveBattleChara?.IsEnemyBoss() == true)
                SetupUserStatusVM(BOSS_STATUS_ID, userVM);
        }
    }

    /// <summary>
    /// Null is passed on and leaves the buttons without a user.
    /// </summary>
    public virtual void SetupChainSkillVM(BattleUserViewModel? myBattleUserVM) => ChainSkillVM.MyBattleUser = myBattleUserVM;

    public virtual void SetupChargeSkillVM(BattleUserViewModel? myBattleUserVM)
    {
        // The set gets its user first, then each slot its number and the way back to the set,
        // through which it can reach that user. Repeating the call only writes the same values
        // again.
        ChargeSkillSetVM.MyBattleUser = myBattleUserVM;
        foreach (var (index, slot) in ChargeSkillSetVM.ChargeSkills.Index())
        {
            slot.Index = index;
            slot.BattleChargeSkillSet = ChargeSkillSetVM;
        }
    }

    /// <summary>No lesson needs anything set up so far.</summary>
    [Spare]
    public void SetupTutorialVM() { }
}
