namespace Velto;

/// <summary>The charge skills of one character of the labyrinth's party.</summary>
public class InGameLabyrinthChargeSkillSet : InGameChargeSkillSet
{
    public const float SCALE = 0.7f;

    // Beside the character's picture, which is at the outer edge.
    static readonly Vector2[] LEFT = [new(-12, 52), new(102, 52), new(44, -52), new(158, -52)],
        RIGHT = [new(-102, 52), new(12, 52), new(-158, -52), new(-44, -52)];

    [Scene]
    InGameLabyrinthChargeSkillSetCover _cover;

    [Scene]
    LabyrinthMyCharaSkillSetCover _chargeSkillCover;

    [Scene]
    SceneObject _skillNamesAnchor,
        _chargeSkillButtonPartsParent;

    /// <summary>Seen where a skill is still missing.</summary>
    [Scene]
    SceneObject[] _places;

    string _charaId = "";
    int _charaIndex = -1;

    public bool IsRight { get; set; }
    public override Vector2[] Positions => IsRight ? RIGHT : LEFT;
    public LabyrinthMyCharaSkillSetCover ChargeSkillCover => _chargeSkillCover;
    public bool IsChargeSkillReserved => Array.Exists(_labyrinthSkills, static skill => skill.IsReserved);

    /// <summary>Lies over all buttons, so that none hides what belongs to its neighbour. So do the names.</summary>
    public SceneObject ChargeSkillButtonPartsParent => _chargeSkillButtonPartsParent;

    InGameLabyrinthChargeSkill[] _labyrinthSkills => field ??= [.. _skillButtons.OfType<InGameLabyrinthChargeSkill>()];
    static InGameLabyrinthUIFacade? _labyrinthUI => InGameView.UI as InGameLabyrinthUIFacade;
    static InGameAnimationTempoInfo Tempo => InGameView.Data.Tempo;

    public override bool IsShowDescription
    {
        get => _labyrinthUI?.IsShowChargeSkillDescription() == true;
        set => _labyrinthUI?.SetIsShowChargeSkillDescription(value);
    }

    public override void Init()
    {
        _cover.MoveMarks(Positions.Average(static place => place.X));
        foreach (var (i, skill) in _labyrinthSkills.Index())
        {
            skill.ChargeSkillSet = this;
            skill.ChargeSkillIndex = i;
            skill.Object.Offset = Positions[i];
            _places[i].Offset = Positions[i];
            skill.SetChargeSkillButtonPartsParent(_chargeSkillButtonPartsParent);
            skill.SetSkillNameParent(_skillNamesAnchor);
            skill.Object.Scale = Vector3.Zero;
        }
    }

    public override void Show()
    {
        if (_charaId.Length == 0)
            return;
        _chargeSkillButtonPartsParent.Alpha = 1;
        foreach (var (i, skill) in _labyrinthSkills.Index())
            InGameTweenUtility.LabyrinthChargeSkillButton(
                i,
                skill.Object,
                SCALE,
                Tempo.chargeSkillButtonScaleShowInfo,
                skill.ShowSkillName
            );
    }

    public void ImmediateShow()
    {
        if (_charaId.Length == 0)
            return;
        _chargeSkillButtonPartsParent.Alpha = 1;
        foreach (var skill in _labyrinthSkills)
        {
            Tween.Stop(skill.Object);
            skill.Object.Scale = new(SCALE, SCALE, 1);
            skill.ShowSkillName();
        }
    }

    public override void Hide()
    {
        _chargeSkillButtonPartsParent.Alpha = 0;
        foreach (var (i, skill) in _labyrinthSkills.Index())
        {
            skill.HideSkillName();
            InGameTweenUtility.LabyrinthChargeSkillButton(i, skill.Object, 0, Tempo.chargeSkillButtonScaleHideInfo);
        }
        IsShowDescription = false;
        HideAllDescription();
    }

    // ---- whose they are

    public void OnChangeCharacterId(string charaId)
    {
        _charaId = charaId;
        var character = charaId.Length == 0 ? null : InGameView.World.GetInGameCharacter(charaId);
        _charaIndex = character?.Index ?? -1;
        _cover.ChangeState(
            charaId.Length == 0 ? ChargeSkillSetCoverState.EMPTY
            : character is { IsDead: true } ? ChargeSkillSetCoverState.DEAD
            : ChargeSkillSetCoverState.NONE
        );
    }

    public void OnChangeCharaIsDead(bool isDead)
    {
        foreach (var skill in _labyrinthSkills)
            skill.OnCharacterIsDeadChanged(isDead);
        _cover.ChangeState(isDead ? ChargeSkillSetCoverState.DEAD : ChargeSkillSetCoverState.NONE);
    }

    public SceneObject? GetChargeSkillRectTr(int skillIndex) => _labyrinthSkills.GetSafeValue(skillIndex)?.Object;

    public void SetChargeSkillButtonPartsPosition()
    {
        foreach (var skill in _labyrinthSkills)
            skill.SetChargeSkillButtonPartsPosition();
    }

    public void OnActionQueueClear()
    {
        foreach (var skill in _labyrinthSkills)
            skill.OnActionQueueClear();
    }

    // ---- what they do: one balloon serves all sets

    public override void ShowDescription(int index) => _labyrinthUI?.ShowChargeSkillDescription(_charaIndex, index);

    public override void HideAllDescription() => _labyrinthUI?.HideChargeSkillDescription();

    public override void SetupDescription(string desc, int index) => _labyrinthUI?.SetupChargeSkillDescription(_charaIndex, index, desc);
}
