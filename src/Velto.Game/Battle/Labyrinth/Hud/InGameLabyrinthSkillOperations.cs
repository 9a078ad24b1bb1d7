namespace Velto;

/// <summary>What the player can do with one character of the labyrinth's party: its special skill at the outer edge, its charge skills beside it.</summary>
public class InGameLabyrinthSkillOperations : InGameViewModuleBase
{
    const float SHOW_DURATION = 0.3f,
        HIDE_DURATION = 0.2f;

    [Scene]
    InGameLabyrinthSpSkillOperation _spSkillOperation;

    [Scene]
    InGameLabyrinthChargeSkillSet _chargeSkillSet;

    [Scene]
    SceneObject _skillUIRoot;

    float _hidePosX = -500;

    /// <summary>Mirrored, to slide in from the right.</summary>
    public bool IsRight { get; set; }
    public int CharaIndex => _spSkillOperation.CharaIndex;
    public string? CharaId => _spSkillOperation.CharaId;
    public InGameLabyrinthChargeSkillSet ChargeSkillSet => _chargeSkillSet;
    public LabyrinthMyCharaSpGauge SpGauge => _spSkillOperation.SpGauge;

    /// <summary>The views are found by the character's number.</summary>
    public void Identify(int index)
    {
        var name = index.ToString();
        _spSkillOperation.Object.GetOrAdd<BattleLabyrinthSpSkillOperationView>().Identifier = name;
        _chargeSkillSet.Object.Get<BattleLabyrinthChargeSkillSetView>()!.Identifier = name;
        SpGauge.SetSkillSet(_chargeSkillSet);
        _chargeSkillSet.IsRight = IsRight;
        if (!IsRight)
            return;
        _hidePosX = -_hidePosX;
        _spSkillOperation.Object.Offset *= new Vector2(-1, 1);
    }

    public void OnActionQueueClear()
    {
        _chargeSkillSet.OnActionQueueClear();
        SpGauge.CancelReserve();
    }

    public void Init()
    {
        _chargeSkillSet.Init();
        _skillUIRoot.Offset = new(_hidePosX, 0);
    }

    public void Show()
    {
        Slide(0, SHOW_DURATION, Ease.OutBack, 0);
        _spSkillOperation.Show();
        _chargeSkillSet.Show();
    }

    public void Hide(float moveDelay)
    {
        Slide(_hidePosX, HIDE_DURATION, Ease.InSine, moveDelay);
        _spSkillOperation.Hide();
        _chargeSkillSet.Hide();
    }

    void Slide(float x, float seconds, Ease ease, float delay)
    {
        Tween.Stop(_skillUIRoot);
        _skillUIRoot.MoveXTo(x, seconds, ease).Delay(delay).OnStep(_chargeSkillSet.SetChargeSkillButtonPartsPosition);
    }
}
