namespace Velto;

/// <summary>Shows the next chain skill on the main button, and has the character use it at a tap.</summary>
public class InGameChainSkill : InGameViewModuleBase
{
    InGameMainButton _mainButton = null!;
    int _kp;
    ISkillData? _currentChainSkill;
    int _currentGear;
    bool _isMainButtonInitialized;
    bool _isFaint;

    /// <summary>Tells whether it was a quick one.</summary>
    public event Action<bool>? OnExecuteFireChainSkill;

    public Attribute CharaAttr { get; set; }

    protected override void OnWake()
    {
        if (Object.GetAbove<InGameCharaOperation>() is not { } operation)
        {
            Log.Error("MainButtonの参照をヒエラルキーで設定してください");
            return;
        }
        _mainButton = operation.MainButton;
        SetMainButtonOperation();
    }

    public void SetMainButtonOperation()
    {
        if (_isMainButtonInitialized)
            return;
        _mainButton.onClickAction += ExecuteMyCharaChainSkill;
        _isMainButtonInitialized = true;
    }

    public void RemoveMainButtonOperation()
    {
        if (!_isMainButtonInitialized)
            return;
        _mainButton.onClickAction -= ExecuteMyCharaChainSkill;
        _isMainButtonInitialized = false;
    }

    public void ExecuteMyCharaChainSkill()
    {
        if (_currentChainSkill is null)
            Log.Error("実行しようとしているSkillDataがnullです");
        else if (_kp < _currentChainSkill.Kp)
            InGameView.UI.ChainOnKpShortage();
        else if (InGameView.World.GetMyActiveCharacter().Live is { } character)
        {
            var isQuick = character.IsQuickable;
            character.RegisterChainSkillAction(
                _currentChainSkill,
                GetCurrentChainSkillDependence(),
                _currentGear,
                isQuick,
                () => Fire(isQuick)
            );
        }
    }

    public SkillDependence GetCurrentChainSkillDependence()
    {
        if (_currentChainSkill?.SkillEffects is not [_, ..] effects)
        {
            Log.Error("_currentChainskill or _currentChainSkill.SkillEffects is null or empty");
            return SkillDependence.PHYSICAL_ATTACK;
        }
        return Array.Find(effects, IsDamage)?.Dependence ?? SkillDependence.PHYSICAL_ATTACK;

        static bool IsDamage(ISkillEffectData? effect) =>
            effect is not null && BattleUtility.GetSkillEffectCategory(effect.Effect) == SkillEffectCategory.DAMAGE;
    }

    public void EnableChainSkill() => _mainButton.SetEnable(true);

    public void DisableChainSkill() => _mainButton.SetEnable(false);

    public void OnChangeKp(int kp)
    {
        _kp = kp;
        if (_currentChainSkill is null)
            return;
        if (kp < _currentChainSkill.Kp)
            DisableChainSkill();
        else
            EnableChainSkill();
    }

    public void OnChangeCurrentChainSkill(ISkillData? currentChainSkill)
    {
        _currentChainSkill = currentChainSkill;
        if (currentChainSkill is null)
            return;
        _mainButton.ChangeSkillDependence(GetCurrentChainSkillDependence());
        if (!_isFaint)
            ShowAttribute(currentChainSkill);
        OnChangeKp(_kp);
    }

    public void OnChangeChainSkillGear(int gear) => _currentGear = gear;

    /// <summary>Only the current one is shown.</summary>
    [Spare]
    public void OnChangeChainSkills(ChainSkillData[]? chainSkills) { }

    public void OnChangeIsParalysis(bool isParalysis)
    {
        if (_isMainButtonInitialized)
            _mainButton.OnChangeIsParalysis(isParalysis);
    }

    public void OnChangeIsFaint(bool isFaint)
    {
        if (!_isMainButtonInitialized)
            return;
        _isFaint = isFaint;
        if (isFaint)
            _mainButton.OnChangeIsFaint(true);
        else if (_currentChainSkill is not null)
            ShowAttribute(_currentChainSkill);
    }

    public void OnChangeIsShowTutorialArrow() => _mainButton.OnChangeIsShowTutorialArrow();

    public void OnChangeIsShowCrossTutorialRect() => _mainButton.OnChangeIsShowCrossTutorialRect();

    public void OnChangeIsOnSpSkillTutorial(bool isOnTutorial)
    {
        if (isOnTutorial)
            RemoveMainButtonOperation();
        else
            SetMainButtonOperation();
    }

    void Fire(bool isQuick)
    {
        OnExecuteFireChainSkill?.Invoke(isQuick);
        _mainButton.OnExecuteChainSkill(_currentGear);
    }

    void ShowAttribute(ISkillData skill) => _mainButton.ChangeAttribute(skill.Attribute == Attribute.SELF ? CharaAttr : skill.Attribute);
}
