namespace Velto;

/// <summary>The line of a blow in a labyrinth: it grows from the striker to his target, stays, and is drawn in there.</summary>
public class LabyrinthTargetLineObject : InGamePoolableObject
{
    public const float ENEMY_LINE_SPEED = 1700,
        PLAYER_LINE_SPEED = 2400,
        ENEMY_DISSAPEAR_INTERVAL = 0.5f,
        PLAYER_DISSAPEAR_INTERVAL = 0.35f;
    const float WIDTH = 50,
        ALPHA = 0.6f;

    [Scene]
    Sprite _enemyTargetLineSprite;

    [Scene]
    Sprite _playerTargetLineSprite;

    [Scene]
    Image _lineImage;

    Sequence? _showSequence;
    float _speed;
    float _interval;

    SceneObject _imageRectTr => _lineImage.Object;

    protected override void OnWake() => GroundPicture.Lay(_imageRectTr);

    public void ShowTargetLine(SceneObject targetTransform, SceneObject parentTransform, UserType userType)
    {
        Dress(userType);
        IsUse = Object.Active = true;
        Object.WorldPosition = parentTransform.WorldPosition with { Y = GroundPicture.HEIGHT };
        Object.LookAt(targetTransform.WorldPosition with { Y = GroundPicture.HEIGHT });
        Hold(pivotY: 0, at: 0, length: 0);
        _lineImage.Color = Color.Clear;
        _lineImage.Enabled = true;

        var length = Vector3.Distance(targetTransform.WorldPosition, parentTransform.WorldPosition) * GroundPicture.PIXELS_PER_METRE;
        var seconds = length / _speed;
        _showSequence?.Stop();
        _showSequence = new Sequence()
            .For(this)
            .Then(_lineImage.FadeTo(ALPHA, 0.3f * seconds))
            .With(_imageRectTr.SizeTo(new(WIDTH, length), seconds, Ease.InQuad))
            .Pause(_interval)
            .Then(() => Hold(pivotY: 1, at: length, length))
            .Then(_imageRectTr.SizeTo(new(WIDTH, 0), 1.2f * seconds, Ease.OutSine))
            .With(_lineImage.FadeTo(0, 0.5f * seconds).Delay(0.3f * seconds));
        _showSequence.OnDone(() => IsUse = Object.Active = _lineImage.Enabled = false);
    }

    void Dress(UserType userType)
    {
        if (userType is not (UserType.MY_PLAYER or UserType.ENEMY))
            Log.Error("[LabyrinthTargetLineObject] Invalid UserType " + userType);
        var isMine = userType == UserType.MY_PLAYER;
        _lineImage.Sprite = isMine ? _playerTargetLineSprite : _enemyTargetLineSprite;
        _speed = isMine ? PLAYER_LINE_SPEED : ENEMY_LINE_SPEED;
        _interval = isMine ? PLAYER_DISSAPEAR_INTERVAL : ENEMY_DISSAPEAR_INTERVAL;
    }

    // The end by which it is held stays where it is when the length changes.
    void Hold(float pivotY, float at, float length)
    {
        _imageRectTr.Pivot = new(0.5f, pivotY);
        _imageRectTr.Size = new(WIDTH, length);
        _imageRectTr.Position = Vector3.UnitZ * at / GroundPicture.PIXELS_PER_METRE;
    }
}
