namespace Velto;

/// <summary>A user of a labyrinth battle. He has no place of his own: each of his characters has one.</summary>
public class InGameLabyrinthUser : InGameUser
{
    const float LATE_RUN_DELAY = 0.1f;

    static BattleState State => InGameView.Data.BattleState;

    List<InGameLabyrinthCharacter> _labyrinthCharas => field ??= [];

    protected override void OnWake() => _helper = Object.GetOrAdd<LabyrinthCharaCreateHelper>();

    // ---- characters

    public override async Routine CreateChara(
        InGameCharaCreateInfo createInfo,
        InGameCharacter ingameChara,
        Action? next,
        Action? onCompleteCreateChara
    )
    {
        if (ingameChara is InGameLabyrinthCharacter character)
            _labyrinthCharas.Add(character);
        ingameChara.Setup(createInfo, this);
        await _helper.Create(
            createInfo,
            ingameChara,
            IsMyUser,
            () => OnLabyrinthCharaLoaded(createInfo, ingameChara, onCompleteCreateChara)
        );
        next?.Invoke();
    }

    public void OnLabyrinthCharaLoaded(InGameCharaCreateInfo createInfo, InGameCharacter ingameChara, Action? onComplete)
    {
        if (_isShowableChara)
        {
            ingameChara.Show();
            DelayedCall.Execute(LATE_RUN_DELAY, RunWithTheOthers, this);
        }
        else
            ingameChara.Hide();
        onComplete?.Invoke();

        void RunWithTheOthers()
        {
            if (State == BattleState.WAVE_START)
                ingameChara.PlayAnimation(CommonAnimType.RUN_LOOP, 0);
        }
    }

    /// <summary>Nobody leaves the field for him.</summary>
    public override void SetActiveCharacter(string? battleCharaId, Action? fireCommand = null)
    {
        if (ActiveCharacter is null || State != BattleState.WAVE_BATTLE)
        {
            _activeCharaId = battleCharaId;
            return;
        }
        (GetCharacter(battleCharaId) as InGameLabyrinthCharacter)?.OnSetAsActiveCharacter();
        if (_activeCharaId == battleCharaId)
            return;
        _activeCharaId = battleCharaId;
        fireCommand?.Invoke();
    }

    protected override Routine PollingCharaVisible() => Routine.Done;

    public void OnChangeAiType(BattleAiType aiType)
    {
        if (!IsMyUser)
            return;
        foreach (var character in _labyrinthCharas)
            if (!character.IsDead)
                character.OnChangeAiType(aiType);
    }

    // ---- the rules

    protected override bool IsInStep(BattleUserViewModel rules)
    {
        foreach (var character in _labyrinthCharas)
            if (IsStray(character))
                return false;
        return true;
    }

    protected override void FallIntoStep(BattleUserViewModel rules)
    {
        foreach (var character in _labyrinthCharas)
            if (IsStray(character))
                character.FallIntoStep();
    }

    static bool IsStray(InGameLabyrinthCharacter character) => character is { IsDead: false, IsAtRest: true, IsInStep: false };

    // ---- phases

    public override void WaveReady()
    {
        Object.Position = Vector3.Zero;
        // There is only one whom the enemies can fight.
        if (!IsPlayerUser)
            TargetUserId = World.GetMyUser()?.Id;
        _labyrinthCharas.ForEach(static character => character.WaveReady());
    }

    // Nobody waits for a target: each character turns to his own when he has one.
    protected override async Routine _WaveStart(bool isPlayVoice, Action<bool>? onPlayVoice, Action? onComplete)
    {
        _isShowableChara = true;
        var speaker = ChooseSpeaker();
        foreach (var character in _labyrinthCharas)
        {
            character.Show();
            if (IsPlayerUser)
                character.WaveStart(character.Index == speaker, null);
        }
        onComplete?.Invoke();
    }

    int ChooseSpeaker()
    {
        var living = _labyrinthCharas.FindAll(static character => !character.IsDead);
        return living.Count == 0 ? 0 : living[GameRandom.Range(0, living.Count)].Index;
    }

    public override void BattleStart()
    {
        _isShowableChara = true;
        if (IsMyUser)
            World.UpdateEnemyPositionType(Position);
        _labyrinthCharas.ForEach(static character => character.ExecuteBattleStart());
    }

    public override void Join()
    {
        Object.Position = Vector3.Zero;
        _isShowableChara = true;
        if (_labyrinthCharas.Count == 0)
            return;
        _labyrinthCharas.ForEach(static character => character.Show());
        _labyrinthCharas[GameRandom.Range(0, _labyrinthCharas.Count)].ExecuteJoin();
    }

    public override void WaveResult(WaveResultPattern pattern, bool isPlayVoice, Action<bool>? onPlayVoice) =>
        _characters.ForEach(character => character.ExecuteWaveResult(pattern, isPlayVoice: false, null));

    public override void ExecuteQuestResult(int resultIndex, bool isMvp) =>
        _characters.ForEach(static character => character.ExecuteQuestResult(false));

    public override void ExecuteContinue(Action? onComplete) => Run(RiseTogether(onComplete));

    async Routine RiseTogether(Action? onComplete)
    {
        var lying = _characters.Count;
        foreach (var character in _characters)
            Run(Rise(character));
        await Wait.Until(() => lying == 0);
        onComplete?.Invoke();

        async Routine Rise(InGameCharacter character)
        {
            await character.ExecuteContinue();
            character.ExecuteBattleStart();
            lying--;
        }
    }

    public override void LookAtTargetUser() { }

    public override void OnEmotion(Emotion e, float duration) { }
}
