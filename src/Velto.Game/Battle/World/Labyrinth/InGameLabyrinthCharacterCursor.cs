namespace Velto;

/// <summary>The spinning ring on the ground under the enemy that the player aims at.</summary>
public class InGameLabyrinthCharacterCursor : Component
{
    const float SHOW_SECONDS = 0.5f,
        HIDE_SECONDS = 0.3f;
    static readonly Vector3 FirstSpin = new(0, 0, 10),
        RestingSpin = new(0, 0, 1),
        LeavingSpin = new(0, 0, 2);

    [Scene]
    SpriteRotation _rotate;

    [Scene]
    Image _cursorImage;

    Sequence? _showOrHideSequence;

    /// <summary>In metres.</summary>
    Vector2 _size;
    bool _isEnabled;
    bool _isInActive;

    SceneObject _cachedTr => _cursorImage.Object;

    protected override void OnWake()
    {
        GroundPicture.Lay(_cachedTr);
        _cachedTr.Position = Vector3.UnitY * GroundPicture.HEIGHT;
    }

    public void Initialize(InGameCharaCreateInfo charaInfo, Color color)
    {
        _size = new(
            charaInfo.enemySize switch
            {
                EnemySize.MIDDLE => 2.5f,
                EnemySize.LARGE => 3.5f,
                _ => 1.5f,
            }
        );
        _cursorImage.Color = color;
    }

    /// <summary>For good.</summary>
    public void Disable()
    {
        _isInActive = true;
        _rotate.Enabled = false;
        _cursorImage.Enabled = false;
    }

    public void Show()
    {
        if (_isEnabled || _isInActive)
            return;
        _isEnabled = true;
        _rotate.RotationSpeed = FirstSpin;
        Change(RestingSpin, Ease.InQuart, _size, SHOW_SECONDS);
    }

    public void Hide()
    {
        if (!_isEnabled || _isInActive)
            return;
        _isEnabled = false;
        Change(LeavingSpin, Ease.OutQuad, Vector2.Zero, HIDE_SECONDS);
    }

    void Change(Vector3 spin, Ease spinEase, Vector2 size, float seconds)
    {
        _showOrHideSequence?.Stop();
        _showOrHideSequence = new Sequence()
            .Then(
                Tween.Property(
                    _rotate,
                    static r => r.RotationSpeed,
                    static (r, v) => r.RotationSpeed = v,
                    spin,
                    seconds,
                    spinEase,
                    Vector3.Lerp
                )
            )
            .With(_cachedTr.SizeTo(size * GroundPicture.PIXELS_PER_METRE, seconds));
    }
}
