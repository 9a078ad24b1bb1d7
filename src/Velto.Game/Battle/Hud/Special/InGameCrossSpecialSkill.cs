namespace Velto;

/// <summary>Turns a long press of the main button into a special skill, lets the player join another's, and shows who waits.</summary>
public class InGameCrossSpecialSkill : InGameViewModuleBase
{
    protected InGameCharacter? _parentBattleChara;
    InGameMainButton _mainButton = null!;

    [Scene(4)]
    protected CrossThumbnail[] _thumbs;

    [Scene]
    ZorvSign _zorvSign;
    protected bool _enableCancel;
    bool _isLongTapActionConfigured;

    public event Action? onSpecialSkillWait;
    public event Action? onSpecialSkillCancel;
    public event Action? onSpecialSkillAttack;

    /// <summary>The player's active character, if its special skill is ready.</summary>
    static InGameCharacter? ReadyCharacter =>
        InGameView.World.GetMyActiveCharacter().Live is { IsExecutableSpAttack: true } character ? character : null;

    protected override void OnWake()
    {
        _mainButton = Object.GetAbove<InGameCharaOperation>()!.MainButton;
        _mainButton.onLongTapAction += SpecialSkillAttack;
        _mainButton.onCancelLongTapAction += () =>
        {
            if (_enableCancel)
                SpecialSkillCancel();
        };
        SetSpecialSkillWaitAction(true);
        onSpecialSkillAttack += () => _enableCancel = false;
        ResetThumbs();
    }

    // ---- who waits

    public virtual void AddCrossWaitCharacters(string battleCharaId, bool isChild)
    {
        if (InGameView.World.GetInGameCharacter(battleCharaId).Live is not { } character)
            return;
        var isMine = character.BelongUser.IsMyUser;
        character.IsCrossWaitAsParent = !isChild;
        if (!isChild)
        {
            _parentBattleChara = character;
            ChangeSpeicalSkillWaitGesture(true);
            if (!isMine && ReadyCharacter is not null)
                _zorvSign.Show();
        }
        else if (isMine)
        {
            _mainButton.ZorvCross();
            _zorvSign.Hide();
        }
        character.RegisterCrossWaitAction(isChild);
        ShowThumb(battleCharaId, character);
    }

    public virtual void RemoveCrossWaitCharacters(string battleCharaId, bool isCancel, bool isChild)
    {
        HideThumb(battleCharaId);
        // Also when the parent has left the battle meanwhile.
        if (!isChild)
        {
            ChangeSpeicalSkillWaitGesture(false);
            _zorvSign.Hide();
            _parentBattleChara.Live?.IsCrossWaitAsParent = false;
            _parentBattleChara = null;
            _enableCancel = false;
        }
        if (isCancel)
            OnFailedCrossWait(battleCharaId);
    }

    /// <summary>The others go on waiting, and whoever hasn't joined them still can.</summary>
    public virtual void OnFailedCrossWait(string battleCharaId)
    {
        if (InGameView.World.GetInGameCharacter(battleCharaId).Live is not { } character)
            return;
        if (character.BelongUser.IsMyUser)
        {
            _zorvSign.Hide();
            _mainButton.ResetZorvCross();
        }
        character.RegisterCrossWaitCancelAction();
    }

    public virtual void ChangeActiveCharacter(string battleCharaId) =>
        ShowSign(_parentBattleChara != null && InGameView.World.GetInGameCharacter(battleCharaId).Live is { IsExecutableSpAttack: true });

    public virtual void OnCompleteSpecialSkill()
    {
        ResetThumbs();
        _mainButton.ResetZorvCross();
        _zorvSign.Hide();
    }

    public virtual void OnChangeSp(float sp)
    {
        if (sp == 1)
            _mainButton.OnSpMax();
    }

    public virtual void OnChangeIsExecutableSpAttack(bool isExecutableSpAttack)
    {
        if (_parentBattleChara != null)
            ShowSign(isExecutableSpAttack);
    }

    public void ResetThumbs()
    {
        foreach (var thumb in _thumbs)
            Free(thumb);
    }

    protected void ShowThumb(string battleCharaId, InGameCharacter character)
    {
        if (Array.Find(_thumbs, static thumb => !thumb.Object.Active) is not { } free)
            return;
        free.Object.Active = true;
        free.ShowThumbnail(battleCharaId, character);
    }

    protected void HideThumb(string battleCharaId)
    {
        if (Array.Find(_thumbs, thumb => thumb.CharacterId == battleCharaId) is { } shown)
            Free(shown);
    }

    static void Free(CrossThumbnail thumb)
    {
        thumb.Reset();
        thumb.Object.Active = false;
    }

    void ShowSign(bool isShown)
    {
        if (isShown)
            _zorvSign.Show();
        else
            _zorvSign.Hide();
    }

    // ---- what a long press means

    /// <param name="isGesture">Somebody waits: a long press or an upward flick joins him.</param>
    public virtual void ChangeSpeicalSkillWaitGesture(bool isGesture)
    {
        _mainButton.onLongTapStartAction -= FlickSpecialSkillWait;
        InGameGestureManager.Instance.SpecialSkillWait -= FlickSpecialSkillWait;
        SetSpecialSkillWaitAction(!isGesture);
        if (!isGesture)
            return;
        _mainButton.onLongTapStartAction += FlickSpecialSkillWait;
        InGameGestureManager.Instance.SpecialSkillWait += FlickSpecialSkillWait;
    }

    public virtual void SetSpecialSkillWaitAction(bool enabled)
    {
        if (enabled == _isLongTapActionConfigured)
            return;
        _isLongTapActionConfigured = enabled;
        if (enabled)
            _mainButton.onLongTapStartAction += LongTapSpecialSkillWait;
        else
            _mainButton.onLongTapStartAction -= LongTapSpecialSkillWait;
    }

    public virtual void OnExecutableSpSkillChanged(bool isExecutable)
    {
        _mainButton.SetSpSkillEffectEnabled(isExecutable);
        SetSpecialSkillWaitAction(isExecutable);
    }

    public void LongTapSpecialSkillWait()
    {
        _enableCancel = false;
        if (ReadyCharacter is not { } character)
            return;
        _mainButton.OnSpecialSkillWait();
        character.IsCrossWaitAsParent = _parentBattleChara == null;
        character.RegisterMyCharaCrossWait(isChild: _parentBattleChara != null, InvokeOnSpecialSkillWait);
        _enableCancel = true;
    }

    public void FlickSpecialSkillWait() => ReadyCharacter?.RegisterMyCharaCrossWait(isChild: true, InvokeOnSpecialSkillWait);

    public void SpecialSkillAttack()
    {
        // A press that gathered the last SP has begun no wait, and the battle would refuse the blow.
        if (_enableCancel || _parentBattleChara != null)
            ReadyCharacter?.RegisterMyCharaSpecialSkill(InvokeOnSpecialSkillAttack);
    }

    public void SpecialSkillCancel()
    {
        if (ReadyCharacter is not { } character)
            return;
        _enableCancel = false;
        character.RegisterMyCharaCrossWaitCancel(InvokeOnCrossWaitCancel);
    }

    public void InvokeOnSpecialSkillAttack() => onSpecialSkillAttack?.Invoke();

    public void InvokeOnCrossWaitCancel() => onSpecialSkillCancel?.Invoke();

    protected void InvokeOnSpecialSkillWait() => onSpecialSkillWait?.Invoke();
}
