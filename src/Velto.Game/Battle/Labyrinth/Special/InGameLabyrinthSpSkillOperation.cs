namespace Velto;

/// <summary>One character's special skill: an upward flick over its picture begins a wait for the others, or joins it.</summary>
public class InGameLabyrinthSpSkillOperation : InGameViewModuleBase
{
    [Scene]
    UIFlickDetector _flickDetector;

    [Scene]
    LabyrinthMyCharaThumb _myCharaThumb;

    [Scene]
    LabyrinthMyCharaSpGauge _myCharaSpGauge;

    [Scene]
    Image _frame;

    InGameLabyrinthCharacter? _chara;

    public event Action<CharacterCrossWaitInfo>? onSpSkillExecute;

    public LabyrinthMyCharaSpGauge SpGauge => _myCharaSpGauge;
    public string? CharaId => _chara.Live?.BattleCharaId;
    public int CharaIndex => _chara.Live?.Index ?? -1;

    static InGameLabyrinthCrossSpecialSkill? _crossSpecialSkill => (InGameView.UI as InGameLabyrinthUIFacade)?.CrossSpecialSkill;

    public void SetSpExecuteAction(Action<CharacterCrossWaitInfo> action) => onSpSkillExecute = action;

    public void CharaIdChanged(string charaId)
    {
        _chara = InGameView.World.GetInGameCharacter(charaId) as InGameLabyrinthCharacter;
        _flickDetector.Initialize(ShellCameras.Ensure().Content);
        _flickDetector.ResetFlickHandler(OnFlick, null);
        _myCharaThumb.SetEmpty(_chara?.CreateInfo is null);
        if (_chara?.CreateInfo is not { } info)
            return;
        // Until then the place is free.
        Object.Alpha = 1;
        _myCharaThumb.UpdateThumbnail(ABInfoResolver.GetCharaBustupThumbInfo(info.assetId, info.limitBreak));
        _frame.Color = MyCharaThumb.ResolveFrameColor(info.attribute);
    }

    public void Show()
    {
        if (_chara != null)
            _myCharaSpGauge.ChangeSpStatus();
    }

    public void Hide() => _myCharaSpGauge.ChangeSpStatus();

    public void OnChangeSp(float value) => _myCharaSpGauge.ChangeValue(value, 1);

    void OnFlick(Vector2 direction)
    {
        if (
            direction.Y <= 0
            || InGameView.Data.BattleState != BattleState.WAVE_BATTLE
            || _chara.Live is not { IsExecutableSpAttack: true, IsCrossWait: false, BelongUser.IsAutoMode: false } character
        )
            return;
        var joins = IsChild(character);
        character.RegisterMyCharaCrossWait(joins, () => Wait(character, joins));
        _myCharaSpGauge.ReserveCrossWait();
    }

    // Asked again when his turn has come: another may have begun to wait meanwhile, or those whom he was to join have given it up.
    void Wait(InGameLabyrinthCharacter character, bool joins)
    {
        var isChild = IsChild(character);
        if (joins && !isChild)
            _myCharaSpGauge.CancelReserve();
        else
            onSpSkillExecute?.Invoke(new CharacterCrossWaitInfo(character.BattleCharaId, isChild));
    }

    static bool IsChild(InGameLabyrinthCharacter character) => _crossSpecialSkill?.IsParent(character.BattleCharaId) == false;
}
