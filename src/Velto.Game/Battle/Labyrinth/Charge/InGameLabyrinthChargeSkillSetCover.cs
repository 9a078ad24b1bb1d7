namespace Velto;

/// <summary>Lies over the skills of one who has fallen, and over a place that nobody has taken.</summary>
public class InGameLabyrinthChargeSkillSetCover : Component
{
    [Scene]
    Image _coverImage,
        _emptyImage,
        _deadImage;

    ChargeSkillSetCoverState? _currentState;

    // Nobody tells a free place that it is one.
    protected override void OnWake() => ChangeState(ChargeSkillSetCoverState.EMPTY);

    /// <summary>The marks stand in the middle of the skills, not of the whole panel.</summary>
    public void MoveMarks(float x)
    {
        _emptyImage.Object.Offset = new(x, 0);
        _deadImage.Object.Offset = new(x, 0);
    }

    public void ChangeState(ChargeSkillSetCoverState state)
    {
        if (state == _currentState)
            return;
        _currentState = state;
        _coverImage.Enabled = state != ChargeSkillSetCoverState.NONE;
        _coverImage.Color = state == ChargeSkillSetCoverState.DEAD ? Color.Bytes(0, 0, 0, 170) : Color.White;
        _emptyImage.Enabled = state == ChargeSkillSetCoverState.EMPTY;
        _deadImage.Enabled = state == ChargeSkillSetCoverState.DEAD;
    }
}
