using R3;
using static Velto.BattleActionState;

namespace Velto;

/// <summary>Plays a fighter's steps one after the other, and decides whether a tap of the player may start one.</summary>
/// <remarks>A tap's command leaves when its step begins, so a tap that is refused here sends nothing.</remarks>
public class InGameCharaActionController : Component, ICharaAnimationReceiver
{
    readonly Queue<InGameCharaActionData> _charaActionQueue = [];
    InGameCharaActionData? _current;
    bool _isQuickable;
    IDisposable? _chainSkillExecutable;
    float _interval;
    InGameCharacter _chara = null!;
    bool _isDefenseState;
    bool _isCrossWaitState;
    bool _isSpRegeneState;
    Routine? _executeAction;

    public BattleActionState ActionState => _current?.actionState ?? IDLE;
    public bool IsQuickable => _isQuickable;
    public bool IsDefenseState => _isDefenseState;
    public bool IsCrossWaitstate => _isCrossWaitState;
    public bool IsSpRegeneState => _isSpRegeneState;

    /// <summary>It stands guard, or looks up to the others with whom it will strike.</summary>
    public bool IsHoldingPose => _isDefenseState || _isCrossWaitState;

    /// <summary>The player's own fighter has no time for what needs all of him, or is about to do something else.</summary>
    public bool IsBusy => IsMine && (ActionState != IDLE || IsOccupied || _charaActionQueue.Count > 0);

    /// <summary>Nothing is played, and nothing waits.</summary>
    public bool IsAtRest => _current is null && _charaActionQueue.Count == 0;

    /// <summary>The step that is being played, when it is a skill's.</summary>
    public InGameCharaSkillActionData? CurrentSkill => _current as InGameCharaSkillActionData;

    bool IsMine => _chara.BelongUser.IsMyUser;
    bool HasCrossWait => _isCrossWaitState || IsRegisteredAction(CROSS_WAIT_PARENT) || IsRegisteredAction(CROSS_WAIT_CHILD);

    // Holding a pose, or on the way out of one.
    bool IsOccupied =>
        _isDefenseState
        || _isCrossWaitState
        || _isSpRegeneState
        || _current is { } now && (now.isCrossWaitCancel || now.isDead || now.isDefenseCancel || now.isSpregeneEnd || now.isDefeatEnemy);

    public void Setup(InGameCharacter chara) => _chara = chara;

    public void OnCharaCreated() => _chara.Content?.CharaRoot?.Fbx.AnimationEventNotify.Receiver = this;

    // ---- questions

    public bool IsRegisteredAction(BattleActionState state)
    {
        foreach (var queued in _charaActionQueue)
            if (queued.actionState == state)
                return true;
        return ActionState == state;
    }

    /// <summary>Asking counts as a tap: hammering on the button keeps it refused.</summary>
    public bool IsExecutableChainSkill()
    {
        if (!IsMine || _chara.BelongUser.IsAutoMode)
            return true;
        var isTooSoon = ActionState == CHAIN_SKILL && _interval < InGameDefine.REPEAT_TAP_INTERVAL;
        RestartTapClock();
        if (isTooSoon || IsOccupied)
            return false;
        // On a slow machine two taps come in one frame, before the blow of the first has begun.
        return ActionState == IDLE ? !IsRegisteredAction(CHAIN_SKILL) : ActionState == CHAIN_SKILL && _isQuickable;
    }

    void RestartTapClock()
    {
        _interval = 0;
        _chainSkillExecutable?.Dispose();
        _chainSkillExecutable = Observable.EveryUpdate().Subscribe(this, static (_, queue) => queue._interval += Clock.Delta).EndWith(this);
    }

    public bool CantExecuteSpecialSkillAction() => _chara.BelongUser.IsPlayerUser && !HasCrossWait;

    public bool IsEnableDequeueAction() => _current is null && _charaActionQueue.Count > 0;

    // ---- registering

    public void EnqueueAction(InGameCharaActionData data)
    {
        _charaActionQueue.Enqueue(data);
        StartExecuteAction();
    }

    public void RegisterAction(InGameCharaActionData data) => EnqueueAction(data);

    public void RegisterSpecialSkillAction(InGameCharaActionData data) => EnqueueAction(data);

    /// <returns>False when the player's own fighter is busy; then nothing of the step runs.</returns>
    public bool RegisterImmediateAction(InGameCharaActionData data)
    {
        if (IsBusy)
            return false;
        EnqueueAction(data);
        return true;
    }

    public void RegisterChainSkillAction(InGameCharaSkillActionData skillData)
    {
        if (IsMine)
        {
            skillData.onHit += ForceQuick;
            skillData.onComplete += () => _isQuickable = false;
        }
        // Only taps are refused. A blow that auto play sent before it was switched off has been struck, and must be seen.
        if (skillData.fireCommand is not null && !IsExecutableChainSkill())
            return;
        if (!_isQuickable)
        {
            EnqueueAction(skillData);
            return;
        }
        CompleteBattleAction();
        _isQuickable = false;
        Begin(skillData);
    }

    public void RegisterCrossWaitAction(InGameCharaActionData data)
    {
        if (data.fireCommand is null || !HasCrossWait)
            EnqueueAction(data);
    }

    public void RegisterCrossWaitCancelAction(InGameCharaActionData data)
    {
        if (HasCrossWait)
            EnqueueAction(data);
    }

    public void RegisterDefenseAction(InGameCharaActionData data)
    {
        if (_charaActionQueue.FirstOrDefault(static queued => queued.isDefenseCancel) is { } cancel && AreOfOneMind(cancel, data))
            Neutralise(cancel, data);
        else
            EnqueueAction(data);
    }

    public void RegisterSpRegeneStartAction(InGameCharaActionData data)
    {
        if (_charaActionQueue.FirstOrDefault(static queued => queued.isSpregeneEnd) is { } end && AreOfOneMind(end, data))
            Neutralise(end, data);
        else
            EnqueueAction(data);
    }

    // What the rules have ended already goes on only if they say so; and what they don't know yet, only if he does.
    static bool AreOfOneMind(InGameCharaActionData end, InGameCharaActionData start) =>
        end.fireCommand is null == start.fireCommand is null;

    // A pose that is taken up again before it was left simply goes on. Whoever waits for the new start is told so.
    static void Neutralise(InGameCharaActionData end, InGameCharaActionData start)
    {
        end.isDefenseCancel = end.isSpregeneEnd = false;
        end.fireCommand = null;
        end.onAction = null;
        end.MarkAsComplete();
        start.OnComplete();
    }

    public void ForceQuick() => _isQuickable = true;

    // ---- playing

    public void StartExecuteAction()
    {
        if (_executeAction is { IsEnded: false } || !IsRunning)
            return;
        // Kept before it runs: its first step may register another action.
        _executeAction = ActionQueueObserve();
        Run(_executeAction);
    }

    public void StopExecuteAction()
    {
        var observing = _executeAction;
        _executeAction = null;
        observing?.Stop();
    }

    async Routine ActionQueueObserve()
    {
        while (true)
        {
            if (IsEnableDequeueAction())
                GoNextBattleAction();
            if (_current is { IsOnCompleteExecuted: false } current && (current.IsCompleteReserved() || current.IsTimeOut()))
            {
                PlayRest(current);
                if (_current == current)
                    CompleteBattleAction();
            }
            await Wait.Frame;
        }
    }

    void GoNextBattleAction() => Begin(_charaActionQueue.Dequeue());

    void Begin(InGameCharaActionData data)
    {
        _current = data;
        Run(data.Timer());
        switch (data)
        {
            case { actionState: DEFENSE }:
                OnDefence(data);
                break;
            case { actionState: CHAIN_SKILL }:
                OnChainSkill(data);
                break;
            case { actionState: CHARGE_SKILL }:
                OnChargeSkill(data);
                break;
            case { actionState: SPECIAL_SKILL }:
                OnSpecialSkill(data);
                break;
            case { actionState: CROSS_WAIT_PARENT or CROSS_WAIT_CHILD }:
                OnCrossWait(data);
                break;
            case { actionState: CHANGE_CHARACTER }:
                OnChangeActiveCharacter(data);
                break;
            case { actionState: CHANGE_TARGET }:
                OnChangeTarget(data);
                break;
            case { actionState: SP_REGENERATION }:
                OnSpRegeneStart(data);
                break;
            case { isDefeatEnemy: true }:
                OnDefeatEnemy(data);
                break;
            case { isDefenseCancel: true }:
                OnDefenseCancel(data);
                break;
            case { isCrossWaitCancel: true }:
                OnCrossWaitCancel(data);
                break;
            case { isSpregeneEnd: true }:
                OnSpRegeneEnd(data);
                break;
            case { isDead: true }:
                OnDead(data);
                break;
        }
    }

    static void FireAndPlay(InGameCharaActionData data)
    {
        data.FireCommand();
        data.OnAction();
    }

    static void OnChainSkill(InGameCharaActionData data) => FireAndPlay(data);

    static void OnChargeSkill(InGameCharaActionData data) => FireAndPlay(data);

    static void OnChangeActiveCharacter(InGameCharaActionData data) => FireAndPlay(data);

    static void OnChangeTarget(InGameCharaActionData data) => FireAndPlay(data);

    static void OnDead(InGameCharaActionData data) => FireAndPlay(data);

    static void OnDefeatEnemy(InGameCharaActionData data) => data.OnAction();

    void OnDefence(InGameCharaActionData data)
    {
        FireAndPlay(data);
        _isDefenseState |= data.onAction is not null;
    }

    void OnDefenseCancel(InGameCharaActionData data)
    {
        _isDefenseState = false;
        FireAndPlay(data);
    }

    void OnSpecialSkill(InGameCharaActionData data)
    {
        if (_chara.IsCrossWaitAsParent)
            data.FireCommand();
        data.OnAction();
    }

    void OnCrossWait(InGameCharaActionData data)
    {
        data.FireCommand();
        _isCrossWaitState |= data.onAction is not null;
        data.OnAction();
    }

    void OnCrossWaitCancel(InGameCharaActionData data)
    {
        if (_chara.IsCrossWaitAsParent)
            data.FireCommand();
        _isCrossWaitState &= data.onAction is null;
        data.OnAction();
    }

    void OnSpRegeneStart(InGameCharaActionData data)
    {
        FireAndPlay(data);
        _isSpRegeneState = true;
    }

    void OnSpRegeneEnd(InGameCharaActionData data)
    {
        FireAndPlay(data);
        _isSpRegeneState = false;
    }

    // ---- marks of the motion

    public void OnBeganAnimEvent() { }

    public void OnHitAnimEvent() => CurrentSkill?.OnHit();

    public void OnDoneAnimEvent()
    {
        if (CurrentSkill is not { IsStaging: false } skill)
            return;
        skill.OnDone();
        CompleteBattleAction();
    }

    public void OnEndAnimEvent() { }

    // ---- ending

    /// <summary>Runs all callbacks that have not run yet.</summary>
    public void ExecuteAction(InGameCharaActionData data)
    {
        PlayRest(data);
        data.OnComplete();
    }

    static void PlayRest(InGameCharaActionData data)
    {
        FireAndPlay(data);
        if (data is not InGameCharaSkillActionData skill)
            return;
        skill.OnHit();
        skill.OnDone();
    }

    public void CompleteBattleAction()
    {
        if (_current is not { } done)
            return;
        done.OnComplete();
        if (_current != done)
            return;
        if (done is { actionState: SPECIAL_SKILL, onAction: not null })
            _isCrossWaitState = false;
        if (done.isSpregeneEnd)
            _isSpRegeneState = false;
        _current = null;
    }

    /// <summary>Plays all that is left at once: every command is sent, and nobody waits for a motion.</summary>
    public void Clear()
    {
        StopExecuteAction();
        while (_current is not null || _charaActionQueue.TryDequeue(out _current))
        {
            var data = _current;
            ExecuteAction(data);
            if (_current == data)
                _current = null;
        }
        _isDefenseState = _isCrossWaitState = _isSpRegeneState = false;
        StartExecuteAction();
    }

    /// <summary>Drops all that is left; only those who wait for an end are told.</summary>
    public void ClearWithoutExecute()
    {
        StopExecuteAction();
        while (_current is not null || _charaActionQueue.TryDequeue(out _current))
            CompleteBattleAction();
        StartExecuteAction();
    }
}
