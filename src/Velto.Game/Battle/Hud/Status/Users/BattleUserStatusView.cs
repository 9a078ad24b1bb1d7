namespace Velto;

/// <summary>Tells the panel beside it all that happens to one user and his characters, and reports the taps on it.</summary>
public class BattleUserStatusView : BattleUserStatusViewBase
{
    protected readonly List<IDisposable> _bindings = [];
    readonly List<IDisposable> _chatBindings = [],
        _autoBindings = [];

    protected InGameUserStatusBase _userStatus => Object.Get<InGameUserStatusBase>()!;

    // Once for all the users that the panel will show: a tap is for the present one only.
    protected override void AfterBind() => _userStatus.onChangeTarget += () => RequestChangeTarget(_userStatus.GetUserId());

    protected override void BattleUserChanged(BattleUserViewModel? value)
    {
        if (value is null)
            return;
        End(_bindings);
        _userStatus.SetUserId(value.Id);
        _userStatus.Initialize(value.BattleCharacters.Count);
        foreach (var chara in value.BattleCharacters)
            BindBattleCharaProperty(chara);
        BindBattleUserProperty(value);
    }

    protected override void BattleChatChanged(BattleChatViewModel? value)
    {
        if (value is null)
            return;
        End(_chatBindings);
        _chatBindings.Add(value.OnPublishBattleMessageData.Added.Subscribe(OnMessage).EndWith(this));
    }

    protected override void AutoVMChanged(BattleAutoViewModel? value)
    {
        if (value is null)
            return;
        End(_autoBindings);
        _autoBindings.Add(value.IsAutoProperty.Bind(_userStatus.OnChangeIsAutoMode, onlyWhenChanged: true).EndWith(this));
    }

    protected override void IsShowTutorialKPArrowChanged(bool value) => _userStatus.IsShowTutorialKPArrowChanged(value);

    protected override void IsShowTutorialThumbArrowChanged(bool value) => _userStatus.IsShowTutorialThumbArrowChanged(value);

    protected override void IsShowTutorialSpGaugeArrowChanged(bool value) => _userStatus.IsShowTutorialSpArrowChanged(value);

    protected override void IsOnChainTutorialChanged(bool value) => _userStatus.IsOnChainTutorialChanged(value);

    public void RequestChangeCharacter(string battleCharaId) => ExecuteChangeCharacter(battleCharaId);

    public void RequestChangeTarget(string battleUserId) => ExecuteChangeTargeting(battleUserId);

    protected void BindBattleUserProperty(BattleUserViewModel? userVM)
    {
        if (userVM is null)
            return;
        var panel = _userStatus;
        panel.SetUserId(userVM.Id);
        panel.SetUserName(userVM.Name);
        panel.IsFriend = userVM.IsFriend;
        panel.IsGuildMember = userVM.IsGuildMember;
        panel.IsXBoost = userVM.IsXBoost;
        Follow(userVM.SwapCooldownParcentageProperty, panel.OnChangeSwapCooldownParcentage);
        Follow(userVM.TargetingUserIdProperty, panel.OnChangeTargetUserId);
        Follow(userVM.IndexProperty, panel.OnChangeUserIndex);
        Follow(userVM.IsNpcProperty, panel.OnChangeIsNpc);
        Follow(userVM.IsAllCharacterDeadProperty, panel.OnChangeIsAllCharacterDead);
        Follow(userVM.IsLevelSyncProperty, panel.OnChangeIsLevelSync);
        Follow(userVM.HuntScoreRankProperty, panel.OnChangeHuntScoreRank);
        Follow(userVM.IsHuntScoreRankVisibleProperty, panel.OnChangeHuntScoreRankVisible);
    }

    protected virtual void BindBattleCharaProperty(BattleCharacterViewModel? charaVM)
    {
        if (charaVM is null)
            return;
        var panel = _userStatus;
        var id = charaVM.Id;
        var assetId = string.IsNullOrEmpty(charaVM.ThumbAssetId) ? charaVM.AssetId : charaVM.ThumbAssetId;
        panel.SetupCharaStatus(charaVM.Index, id);
        panel.SetChangeCharacterAction(charaVM.Index, () => RequestChangeCharacter(id));
        panel.OnChangeThumbnail(id, assetId, charaVM.LimitBreak, charaVM.EnemyGrade);
        Follow(charaVM.HPProperty, hp => panel.OnChangeHp(id, hp, charaVM.MaxHP));
        Follow(charaVM.KPProperty, id, panel.OnChangeKp);
        Follow(charaVM.SPProperty, id, panel.OnChangeSp);
        Follow(charaVM.IsActiveCharacterProperty, id, panel.OnChangeActiveCharacter);
        Follow(charaVM.IsDeadProperty, id, panel.OnChangeIsDead);
        Follow(charaVM.AttributeProperty, id, panel.OnChangeAttribute);
        Follow(charaVM.ReserveEnemySkillProperty, id, panel.OnChangeReserveEnemySkillInfo);
        Follow(charaVM.BuffStatusArrayProperty, id, panel.OnChangeBuffStatus);
        FollowPreAction(charaVM, charaVM.IsChainPreActionProperty, BattleActionState.CHAIN_SKILL);
        FollowPreAction(charaVM, charaVM.IsChargePreActionProperty, BattleActionState.CHARGE_SKILL);
        FollowPreAction(charaVM, charaVM.IsSpPreActionProperty, BattleActionState.SPECIAL_SKILL);
        Follow(charaVM.NameProperty, id, panel.OnChangeCharacterName);
        Follow(charaVM.IsBreakProperty, id, panel.OnChangeIsBreak);
        Follow(charaVM.EnemyGradeProperty, id, panel.OnChangeEnemyGrade);
        Follow(charaVM.EnemySizeProperty, id, panel.OnChangeEnemySize);
        Follow(charaVM.IsExecutableSpAttackProperty, id, panel.OnChangeIsExecutableSpAttack);
        Follow(charaVM.IsSkillFlashedProperty, id, panel.OnChangeSkillFlashed);
        Follow(charaVM.CurrentChainSkillProperty, id, panel.OnChangeCurrentChainSkill);
        Follow(charaVM.ChainSkillGearProperty, id, panel.OnChangeCurrentChainSkillGear);
    }

    /// <summary>Until the panel is given another user.</summary>
    protected void Follow<T>(ObservableProperty<T> property, Action<T> changed) =>
        _bindings.Add(property.Bind(changed, onlyWhenChanged: true).EndWith(this));

    protected void Follow<T>(ObservableProperty<T> property, string battleCharaId, Action<string, T> changed) =>
        Follow(property, value => changed(battleCharaId, value));

    void FollowPreAction(BattleCharacterViewModel charaVM, ObservableProperty<bool> property, BattleActionState state) =>
        Follow(
            property,
            begins =>
            {
                if (begins)
                    _userStatus.OnSkillPreAction(charaVM.Id, state, charaVM.EnemyGrade);
            }
        );

    void OnMessage(ChatMessageData message)
    {
        if (!string.IsNullOrEmpty(message.Message) && message.UserId == _userStatus.GetUserId())
            _userStatus.OnChatMessage(message.Message);
    }

    static void End(List<IDisposable> bindings)
    {
        foreach (var binding in bindings)
            binding.Dispose();
        bindings.Clear();
    }
}
