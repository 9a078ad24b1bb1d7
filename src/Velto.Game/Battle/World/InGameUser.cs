namespace Velto;

/// <summary>One user in the battle's world, player or enemy: his characters, and which of them is on the field.</summary>
/// <remarks>His part in the phases is in InGameUser.Phases.cs, his target in InGameUser.Targeting.cs.</remarks>
public partial class InGameUser : InGameViewModuleBase
{
    const int POLLING_FRAMES = 5,
        NO_RANK = -1;
    const float LATE_RUN_DELAY = 0.1f;
    static readonly Vector3 OffField = new(0, 0, -33);

    protected static InGameWorldFacade World => InGameView.World;
    static BattleState State => InGameView.Data.BattleState;

    protected readonly List<InGameCharacter> _characters = [];
    protected CharaCreateHelper _helper = null!;
    protected bool _isShowableChara;
    protected string? _activeCharaId;
    readonly UserPlaceInfo _userPlaceInfo = BattleFormation.Places();
    protected CreateUserInfo _userInfo = new();
    InGameMamp? _mamp;
    bool _isOnChangeChara;
    int _huntRank = NO_RANK;

    public string Id => _userInfo.id;
    public bool IsMyUser => _userInfo.isMyUser;
    public bool IsPlayerUser => !_userInfo.isEnemyUser;
    public int Index => _userInfo.index;
    public int FieldPotionIndex => _userInfo.fieldPositionIndex;
    public string UserName => _userInfo.userName;
    public SceneObject CachedTransform => Object;
    public Vector3 Position => Object.Position;
    public Vector3 GlobalPosition => Object.WorldPosition;
    public InGameCharacter? ActiveCharacter => GetCharacter(_activeCharaId);
    public bool IsAllCharacterDead { get; set; }
    public bool IsAutoMode { get; set; }

    protected override void OnWake()
    {
        _helper = Object.Get<CharaCreateHelper>() ?? Object.Add<CharaCreateHelper>();
        _mamp = Object.AddChild<InGameMamp>();
        // Not in the first frame: who joins a running battle has his place by then.
        Object.Position = OffField;
    }

    public virtual void Setup(CreateUserInfo userInfo)
    {
        _userInfo = userInfo;
        if (!IsPlayerUser)
            return;
        Object.Layer = string.Format(EffectDefine.CHARACTER_LAYER_NAME, Index);
        Run(PollingCharaVisible());
    }

    /// <summary>Nobody is left waiting for a user who is gone.</summary>
    public void OnRemove()
    {
        foreach (var character in _characters)
            character.OnRemove();
        EndContinue();
    }

    // ---- characters

    public void BattleCharactersAdded(InGameCharacter character) => _characters.Add(character);

    public void BattleCharactersRemoved(InGameCharacter? character) => _characters.Remove(character!);

    public InGameCharacter? GetCharacter(string? battleCharaId)
    {
        if (battleCharaId is null)
            return null;
        foreach (var character in _characters)
            if (character.BattleCharaId == battleCharaId)
                return character;
        return null;
    }

    public InGameCharacter? GetCharacter(Predicate<InGameCharacter> predicate) => _characters.Find(predicate);

    public InGameCharacter? GetCharacter(int index) => _characters.GetSafeValue(index);

    public List<InGameCharacter> GetCharacters() => _characters;

    public IEnumerable<InGameCharacter> GetAliveCharacters() => _characters.Where(static character => !character.IsDead);

    public int GetCharacterCount() => _characters.Count;

    public void ShowPreload() => _helper.ShowPreload();

    public void HidePreload() => _helper.HidePreload();

    public void UpdateModel() => _characters.ForEach(static character => character.UpdateModel());

    public void ResetModelBright() => _characters.ForEach(static character => character.ResetModelBright());

    /// <param name="next">Nobody waits for the characters of other players: for them it comes at once.</param>
    public virtual async Routine CreateChara(
        InGameCharaCreateInfo createInfo,
        InGameCharacter ingameChara,
        Action? next,
        Action? onCompleteCreateChara
    )
    {
        ingameChara.Setup(createInfo, this);
        var creation = _helper.Create(
            createInfo,
            ingameChara,
            IsMyUser,
            () => OnCharaLoaded(createInfo, ingameChara, onCompleteCreateChara)
        );
        if (IsMyUser || createInfo.IsEnemy)
            await creation;
        else
            Run(creation);
        next?.Invoke();
    }

    void OnCharaLoaded(InGameCharaCreateInfo createInfo, InGameCharacter ingameChara, Action? onCompleteCreateChara)
    {
        if (_isShowableChara && _activeCharaId == createInfo.BattleCharaId)
        {
            ingameChara.Show();
            DelayedCall.Execute(LATE_RUN_DELAY, RunWithTheOthers, this);
        }
        else
            ingameChara.Hide();
        onCompleteCreateChara?.Invoke();

        void RunWithTheOthers()
        {
            if (State == BattleState.WAVE_START)
                ingameChara.PlayAnimation(CommonAnimType.RUN_LOOP, 0);
        }
    }

    /// <param name="fireCommand">Sends the change to the others, when the new character comes in.</param>
    public virtual void SetActiveCharacter(string? battleCharaId, Action? fireCommand = null)
    {
        if (ActiveCharacter is not { } leaving || State != BattleState.WAVE_BATTLE)
        {
            ActiveCharacter?.Hide();
            _activeCharaId = battleCharaId;
            ActiveCharacter?.Show();
            ActiveCharacter?.OnCompleteCharaChange(isShow: true);
            return;
        }
        if (battleCharaId == _activeCharaId)
            return;
        var isImmediate = fireCommand is not null;
        _isOnChangeChara = true;
        if (!leaving.RegisterCharaChangeAction(isShow: false, isImmediate, null, BringIn))
            _isOnChangeChara = false;

        void BringIn()
        {
            if (!isImmediate && State != BattleState.WAVE_BATTLE)
            {
                _isOnChangeChara = false;
                SetActiveCharacter(battleCharaId);
                return;
            }
            _activeCharaId = battleCharaId;
            // He may be striking already, while the fallen one still lay there. The rest of that blow must not come from nobody.
            if (!isImmediate && ActiveCharacter is { IsAtRest: false } striking)
                striking.Show();
            if (ActiveCharacter?.RegisterCharaChangeAction(isShow: true, isImmediate, fireCommand, () => _isOnChangeChara = false) == true)
                return;
            _isOnChangeChara = false;
            // No command was sent, so for everybody else the old one is still on the field.
            if (isImmediate)
                _activeCharaId = leaving.BattleCharaId;
        }
    }

    /// <summary>Sees to it that a player has just one character on the field while a wave is fought.</summary>
    protected virtual async Routine PollingCharaVisible()
    {
        while (true)
        {
            await Wait.Until(static () => State == BattleState.WAVE_BATTLE);
            await TimerUtils.WaitForFrameCount(POLLING_FRAMES);
            await Wait.Until(() => _activeCharaId is not null && !_isOnChangeChara && CountVisible() != 1);
            if (CountVisible() > 0)
                _characters.FindAll(character => character.BattleCharaId != _activeCharaId).ForEach(static character => character.Hide());
            else if (ActiveCharacter is { IsCharacterInit: true } active)
                active.Show();
        }
    }

    int CountVisible()
    {
        var visible = 0;
        foreach (var character in _characters)
            visible += character.IsVisible() ? 1 : 0;
        return visible;
    }

    // ---- what he shows and says

    public void SetIsAutoMode(bool isAuto) => IsAutoMode = isAuto;

    public virtual void OnEmotion(Emotion e, float duration)
    {
        if (IsPlayerUser)
            _mamp?.ShowEmotion(e, this, duration);
    }

    /// <summary>Only over those who fight the same enemy as the own player.</summary>
    public void ShowStamp(ImageLoaderInfo info, float duration)
    {
        if (TargetUserId != World.GetMyUser()?.TargetUserId || ActiveCharacter is not { } character)
            return;
        var stamp = InGamePoolObjectManager.Instance.GetPoolObject<InGameStamp>(Object);
        stamp.ShowStamp(info, character.Height, IsMyUser, duration, character.CreateInfo.skeletonType);
    }

    /// <param name="rank">The smaller the better.</param>
    public void OnChangeHuntRank(int rank)
    {
        if (_huntRank != NO_RANK)
        {
            if (!IsMyUser || ActiveCharacter is not { } character)
                return;
            if (rank < _huntRank)
                character.PlayHuntRankupVoice(rank);
            else if (rank > _huntRank)
                character.PlayHuntRankdownVoice(rank);
        }
        _huntRank = rank;
    }
}
