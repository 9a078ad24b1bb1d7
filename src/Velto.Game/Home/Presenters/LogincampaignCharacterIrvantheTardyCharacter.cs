namespace Velto;

/// <summary>The way of a guide who is late: from far away, in a widening zigzag, and down.</summary>
public sealed class LogincampaignCharacterIrvantheTardyCharacter(Presenter character)
{
    const float _startScale = 80,
        _beforeFallDownScale = 320,
        _afterFallDownScale = 400,
        RunSeconds = 1.75f,
        Swings = 9,
        SwingWidth = 40,
        JumpPower = 40;
    static readonly Vector2 _startPosition = new(250, -200),
        _endPosition = new(200, -300),
        RoomToFall = new(120, 60);
    const float _startAngle = 0,
        _beforeFallDownAngle = -180,
        _afterFallDownAngle = -168;

    readonly SceneObject _anchor = character.Object;

    /// <summary>Both positions are seen from here.</summary>
    readonly Vector2 _origin = character.Object.Offset + RoomToFall - _endPosition;

    // The place carries the size of a guide who is near.
    static Vector3 Size(float scale) => new(scale / _afterFallDownScale);

    public void Appear()
    {
        character.Show();
        character.Act(CommonAnimType.IDLE2_LOOP, CharacterDefine.Face.SHY);
        character.Speed = 1;
        character.Angle = _startAngle;
        _anchor.Scale = Size(_startScale);
        _anchor.Offset = _origin + _startPosition;
    }

    public void Jump(Action end) =>
        _anchor
            .MoveYTo(_anchor.Offset.Y + JumpPower, 0.075f)
            .Repeat(2, back: true)
            .OnDone(() =>
            {
                character.Angle = _beforeFallDownAngle;
                end();
            });

    public void Run(Action? falldown, Action end)
    {
        character.Act(CommonAnimType.RUN_LOOP, CharacterDefine.Face.SHY);
        character.Speed = 2.5f;
        _anchor
            .ScaleTo(Size(_beforeFallDownScale), RunSeconds, Ease.InQuad)
            .OnDone(() =>
            {
                falldown?.Invoke();
                FallDown(0.75f);
            });
        Tween.Property(_anchor, static _ => 0f, (_, way) => Place(way), 1f, RunSeconds, Ease.Linear, float.Lerp).OnDone(end);
    }

    void Place(float way) =>
        _anchor.Offset =
            _origin
            + new Vector2(
                float.Lerp(_startPosition.X, _endPosition.X, way) + way * MathF.Sin(MathF.Tau * Swings * way) * SwingWidth,
                float.Lerp(_startPosition.Y, _endPosition.Y, way * way)
            );

    public void RunSkip()
    {
        Tween.Stop(_anchor);
        _anchor.Offset = _origin + _endPosition;
        _anchor.Scale = Size(_beforeFallDownScale);
        FallDown(0.25f);
    }

    void FallDown(float seconds)
    {
        character.Speed = 20;
        character.Angle = _afterFallDownAngle;
        character.Act(CommonAnimType.FALLDOWN_READY, CharacterDefine.Face.CLOSE_EYES);
        _anchor.ScaleTo(Size(_afterFallDownScale), seconds).OnDone(() => character.Speed = 1);
    }
}
