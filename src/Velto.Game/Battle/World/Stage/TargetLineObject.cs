namespace Velto;

/// <summary>One line from an enemy to the player it aims at: it shoots out, follows both and fades.</summary>
public class TargetLineObject : InGamePoolableObject
{
    public const float MY_PLAYER_WIDTH = 70,
        OTHER_PLAYER_WIDTH = 40;
    const float MY_ALPHA = 0.6f,
        OTHER_ALPHA = 0.3f,
        PIXELS_PER_SECOND = 2500,
        SHORTEST_GROWTH = 0.18f,
        STAY = 1.6f,
        FADE = 0.4f;

    [Scene]
    Image _targetLineImg;

    InGameUser? _executor;
    InGameUser? _target;
    bool _isFixDistance;

    public string? TargetUserId { get; private set; }
    public string? ExecutorUserId { get; private set; }

    SceneObject Line => _targetLineImg.Object;

    protected override void OnWake() => GroundPicture.Lay(Line);

    protected override void OnFrame()
    {
        if (_executor.Live is not { ActiveCharacter.IsDead: false } executor || _target.Live is not { } target)
        {
            Free(); // no blow will come
            return;
        }
        _targetLineImg.Enabled = !InGameView.World.IsMyCharaSPAttackExecuting();
        Object.WorldPosition = executor.GlobalPosition with { Y = GroundPicture.HEIGHT };
        Object.LookAt(target.GlobalPosition with { Y = GroundPicture.HEIGHT });
        if (_isFixDistance)
            Line.Size = Line.Size with { Y = LengthBetween(executor, target) };
    }

    public override void Reset()
    {
        Tween.Stop(_targetLineImg);
        Tween.Stop(Line);
        Line.Size = Vector2.Zero;
    }

    public void Show(InGameUser executor, bool isContainSelfTargeted)
    {
        if ((isContainSelfTargeted ? InGameView.World.GetMyUser() : executor.TargetUser) is not { } target)
            return;
        _target = target;
        _executor = executor;
        TargetUserId = target.Id;
        ExecutorUserId = executor.Id;
        IsUse = Object.Active = true;
        _targetLineImg.Enabled = true;
        _targetLineImg.Color = Color.White with { A = target.IsMyUser ? MY_ALPHA : OTHER_ALPHA };
        var size = new Vector2(target.IsMyUser ? MY_PLAYER_WIDTH : OTHER_PLAYER_WIDTH, LengthBetween(_executor, _target));
        Line.SizeTo(size, MathF.Max(size.Y / PIXELS_PER_SECOND, SHORTEST_GROWTH), Ease.OutQuart).OnDone(() => _isFixDistance = true);
        _targetLineImg.FadeTo(0, FADE, Ease.OutCubic).Delay(STAY).OnDone(Free);
    }

    public void Pause() => Tween.Pause(_targetLineImg);

    public void Resume() => Tween.Pause(_targetLineImg, false);

    void Free()
    {
        Reset();
        IsUse = Object.Active = false;
        _executor = _target = null;
        _isFixDistance = false;
        _targetLineImg.Enabled = false;
    }

    static float LengthBetween(InGameUser from, InGameUser to) =>
        Vector3.Distance(from.GlobalPosition, to.GlobalPosition) * GroundPicture.PIXELS_PER_METRE;
}
