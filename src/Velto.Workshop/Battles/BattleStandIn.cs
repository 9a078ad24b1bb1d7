using R3;
using Velto.Generated;
using static Velto.BattleViewModelHelper;

namespace Velto.Workshop;

/// <summary>Stands for all views of a battle that nobody watches: it makes their view models and gives their answers, after the pauses that they usually take.</summary>
sealed class BattleStandIn : Component
{
    // In seconds.
    const float Chain = 0.9f;
    const float Charge = 1.6f;
    const float Special = 4;
    const float Rising = 1.5f;
    const float Thinking = 1;
    const float Departure = 5;
    const float Deed = 0.8f;
    const int ChargeSlots = 4;
    const int CharactersInParty = 4;

    static readonly InGameAnimationTempoInfo Tempo = new();
    readonly List<ViewModel> _made = [];
    BattleCharaOperationViewModel _operation = null!;
    BattleWaveViewModel _wave = null!;
    Routine? _answering;

    static Kernel Kernel => Engine.Current.Kernel;

    // A battle made by hand has no controller.
    bool IsHunt => Object.Get<BaseBattleController>()?.BattleWork is BattleHuntWork;
    bool IsLabyrinth => Object.Get<BaseBattleController>()?.BattleWork is BattleLabyrinthWork;
    IBattleWork Work => Object.Get<BaseBattleController>()!.BattleWork;

    /// <summary>How many times the usual pauses it takes; at 0 it answers within the call.</summary>
    public float Pauses { get; set; } = 1;

    /// <summary>How often the player pays for going on.</summary>
    public int Continues { get; set; }

    /// <summary>How often he has been asked to.</summary>
    public int Questions { get; private set; }

    /// <summary>The messages that he has been shown, and has agreed to.</summary>
    public List<string> Notices { get; } = [];

    /// <summary>What the result pages were given; none before they come.</summary>
    public BattleResultViewModel? Result { get; private set; }

    /// <summary>The way out has begun.</summary>
    public bool IsOver { get; private set; }

    /// <summary>Once for each game.</summary>
    public static void LoadFamilies() =>
        Kernel.Load([
            new PopupSystemLoader(),
            new BattleSystemLoader(),
            new BattlePopupSystemLoader(),
            new BattleCharacterSystemLoader(),
            new TutorialSystemLoader(),
        ]);

    protected override void OnWake()
    {
        MakeField();
        MakeSkills();
        MakeHud();
        MakeEnd();
        Hear(Kernel.Events.OnEvent<RequestPopupEvent>(), request => Answer(request.Popup!));
        Hear(Kernel.Events.OnEvent<ClosePopupEvent>(), _ => _answering?.Stop());
        Hear(Kernel.Events.OnEvent<AlertEvent>(), alert => Agree(alert.Popup));
        Hear(Kernel.Events.OnEvent<LoadingEvent>(), loading => IsOver |= loading.actionType == LoadingActionType.START);
    }

    protected override void OnDestroyed() => _made.ForEach(static viewModel => viewModel.Dispose());

    // ---- the field

    void MakeField()
    {
        var stage = Make<BattleStageViewModel>();
        Hear(stage.AssetIdProperty, _ => stage.IsCreated = true);
        _wave = Make<BattleWaveViewModel>();
        Hear(_wave.BattleStateProperty, state => After(LengthOf(state), _wave.ExecuteWaveComplete));
        foreach (var id in (string[])[PLAYER_PARTY_VM_ID, ENEMY_PARTY_VM_ID])
            Hear(Make<BattlePartyViewModel>(id).BattleUsers.Added, Place);
    }

    float LengthOf(BattleState state) =>
        state switch
        {
            BattleState.WAVE_START when _wave.EnemyGrade is EnemyGrade.BOSS or EnemyGrade.EXBOSS => Tempo.bossWaveBlackCoverStayTime
                + Tempo.bossWaveClearBlackCoverDuration
                + Tempo.bossWaveDuration,
            BattleState.WAVE_START => InGameDefine.NORMAL_WAVE_START_DURATION,
            BattleState.WAVE_RESULT => InGameDefine.WAVE_RESULT_DURATION,
            _ => 0,
        };

    void Place(BattleUserViewModel user)
    {
        _made.Add(user);
        WhenSet(user.IsContinueProperty, () => After(Rising, user.ExecuteContinueComplete));
        Hear(
            user.BattleCharacters.Added,
            character =>
            {
                _made.Add(character);
                character.IsCreated = true;
                WhenSet(character.IsDeadProperty, () => After(Tempo.enemyFinalDeadInfo.deadDuration, () => Fall(character)));
            }
        );
    }

    void Fall(BattleCharacterViewModel character)
    {
        // Its player may have come anew meanwhile.
        if (Work.GetBattleCharacter(character.Id) is null)
            return;
        // He looks at the next one by himself. In the labyrinth each character has an opponent of his own.
        if (character.IsEnemy && (IsLabyrinth || Work.MyBattleUser.TargettingBattleUser is not { IsAlive: true }))
            _operation.ExecuteAutoTargetingChange(character.Id);
        character.ExecuteDeadComplete(character.Id);
    }

    void MakeSkills()
    {
        var skills = IsLabyrinth ? MakeConnects() : Make<BattleSkillResultViewModel>();
        Play(skills.ChainSkillInfos, Chain, skills.ExecuteChainSkillHit, skills.ExecuteChainSkillComplete);
        Play(skills.ChargeSkillInfos, Charge, skills.ExecuteChargeSkillHit, skills.ExecuteChargeSkillComplete);
        Play(skills.SpecialSkillInfos, Special, skills.ExecuteSpecialSkillHit, skills.ExecuteSpecialSkillComplete);
        Hear(skills.LastAttackSkillInfos.Added, skills.ExecuteLastAttackComplete);
        var defense = Make<BattleDefenseViewModel>();
        Hear(defense.DefenseInfos.Added, defense.ExecuteDefenseComplete);
    }

    BattleLabyrinthSkillResultViewModel MakeConnects()
    {
        var skills = Make<BattleLabyrinthSkillResultViewModel>();
        Play(skills.ChargeConnectInfos, Charge, skills.ExecuteChargeConnectHit, skills.ExecuteChargeConnectComplete);
        return skills;
    }

    void Play<T>(ObservableList<T> skills, float seconds, Action<T> hit, Action<T> complete) =>
        Hear(
            skills.Added,
            skill =>
            {
                After(seconds / 2, () => hit(skill));
                After(seconds, () => complete(skill));
            }
        );

    // ---- what lies over it

    void MakeHud()
    {
        _operation = Make<BattleCharaOperationViewModel>();
        _operation.IsEnableMainButton = true;
        Make<BattleChainSkillViewModel>();
        Make<BattleCrossSpecialSkillViewModel>();
        Make<BattleAutoViewModel>();
        Make<BattleOptionViewModel>();
        Make<BattleComboViewModel>();
        Make<BattleRewardViewModel>();
        Make<BattleWaveTimeViewModel>();
        var chat = Make<BattleChatViewModel>();
        Hear(chat.BattleStamps.Added, _ => chat.ExecuteBattleStampLoaded());
        if (IsHunt)
            MakeRace();
        if (IsLabyrinth)
            MakeLabyrinthHud();
        else
            MakeCharges<BattleChargeSkillSetViewModel, BattleChargeSkillViewModel>();
        foreach (var id in PanelIds())
            Make<BattleUserStatusViewModel>(id);
        var log = Make<BattleLogViewModel>();
        Hear(log.BattleLogList.Added, log.ExecuteBattleLogDataAdded);
        Hear(log.BattleLogList.Removed, log.ExecuteBattleLogDataRemoved);
    }

    void MakeRace()
    {
        var lobby = Make<BattleHuntLoadingViewModel>();
        Hear(lobby.IsActiveProperty.Where(static isOpen => !isOpen), _ => After(Departure, lobby.ExecuteHuntLoadingComplete));
        var score = Make<BattleHuntMyScoreViewModel>();
        Hear(score.HuntDiffScoreProperty, _ => After(Deed, score.ExecuteNextHuntDiffScore));
    }

    void MakeCharges<TSet, TSkill>(string? identifier = null)
        where TSet : BattleChargeSkillSetViewModel
        where TSkill : BattleChargeSkillViewModel
    {
        var charges = Make<TSet>(identifier);
        for (var slot = 0; slot < ChargeSlots; slot++)
            charges.ChargeSkills.Add(Make<TSkill>());
    }

    void MakeLabyrinthHud()
    {
        for (var character = 0; character < CharactersInParty; character++)
        {
            MakeCharges<BattleLabyrinthChargeSkillSetViewModel, BattleLabyrinthChargeSkillViewModel>(character.ToString());
            Make<BattleLabyrinthSpSkillOperationViewModel>(character.ToString());
        }
        Make<BattleStrategyViewModel>();
        Make<BattleLabyrinthChargeConnectViewModel>();
        Make<BattleLabyrinthPopupBGViewModel>();
    }

    static IEnumerable<string> PanelIds()
    {
        var others = Enumerable.Range(0, VeltoConfig.INGAME_USER_COUNT - 1);
        var enemies = Enumerable.Range(0, SIDE_ENEMY_COUNT);
        return
        [
            MY_USER_STATUS_ID,
            MY_FIELD_STATUS_ID,
            BOSS_STATUS_ID,
            .. others.SelectMany(static other =>
                (string[])
                    [FIELD_PLAYER_STATUS_ID + other, OVERVIEW_STATUS_ID + other, BattleHuntViewModelHelper.HUNT_OVERVIEW_STATUS_ID + other]
            ),
            .. enemies.SelectMany(static enemy => (string[])[FIELD_ENEMY_STATUS_ID + enemy, SIDE_ENEMY_STATUS_ID + enemy]),
            .. enemies.SelectMany(enemy => others.Select(other => $"{SIDE_ENEMY_STATUS_ID}{enemy}P{other}")),
        ];
    }

    // ---- the end, and the popups

    void MakeEnd()
    {
        var gameOver = Make<BattleGameOverViewModel>();
        WhenSet(gameOver.IsGameOverProperty, gameOver.ExecuteCompleteGameOver);
        var result = Make<BattleResultViewModel>();
        WhenSet(result.IsBattleResultProperty, () => Run(Read(result)));
    }

    async Routine Read(BattleResultViewModel result)
    {
        Result = result;
        // Until he has chosen between an old idea and a new one, he can begin no other battle. He keeps the old one.
        if (result.BattleResultData is { IsOverwriteSkillFlash: true, SkillFlashWeapon: { } weapon, FlashSkill: { } skill })
            await Velto.Answer.Of<bool>(done => Work.OverwriteSkillFlash(weapon.UserWeaponId, skill.SkillId, false, done));
        result.ExecuteBattleResultComplete();
    }

    void Answer(PopupViewModel popup)
    {
        _made.Add(popup);
        if (popup is SimpleWebViewPopupViewModel page)
            After(Thinking, page.ExecuteClosePopup);
        if (popup is BattleContinuePopupViewModel question)
            _answering = Run(
                Pause(Thinking * Pauses, ++Questions <= Continues ? question.ExecuteFireContinueRequest : question.ExecuteCancelContinue)
            );
    }

    void Agree(PopupViewModel alert)
    {
        _made.Add(alert);
        Notices.Add((alert.PopupData as SimplePopupData)?.BodyText ?? "");
        alert.IsCanceled = false;
        After(Thinking, alert.ExecuteClosePopup);
    }

    // ----

    T Make<T>(string? identifier = null)
        where T : ViewModel
    {
        var made = Kernel.Create<T>(identifier)!;
        _made.Add(made);
        return made;
    }

    void Hear<T>(Observable<T> source, Action<T> heard) => source.Subscribe(heard).EndWith(this);

    void WhenSet(Observable<bool> flag, Action heard) => Hear(flag.Where(static isSet => isSet), _ => heard());

    void After(float seconds, Action then) => Run(Pause(seconds * Pauses, then));

    static async Routine Pause(float seconds, Action then)
    {
        if (seconds > 0)
            await Wait.Seconds(seconds);
        then();
    }
}
