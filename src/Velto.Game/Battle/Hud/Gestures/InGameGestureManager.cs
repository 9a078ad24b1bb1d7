namespace Velto;

/// <summary>Tells what a flick over the battle means, and switches all gestures of the HUD on and off.</summary>
public class InGameGestureManager : Singleton<InGameGestureManager>
{
    [Scene(Optional = true)]
    FullScreenFlickDetector? _flickDetector;
    bool _isFlicked;
    bool _isGestureEnable;

    public event Action? TargetingLeft;
    public event Action? TargetingRight;
    public event Action? SpecialSkillWait;

    /// <summary>Outside a battle one is made that sees no flicks.</summary>
    public static new InGameGestureManager Instance =>
        Singleton<InGameGestureManager>.Instance.Live
        ?? new SceneObject($"_Singleton {typeof(InGameGestureManager).FullName}").Add<InGameGestureManager>();

    public bool IsGestureEnabled => _isGestureEnable;

    /// <summary>The release that the buttons hear of now ended a flick.</summary>
    public bool IsFlicked => _isFlicked;

    public static bool HasInstance() => Singleton<InGameGestureManager>.Instance != null;

    protected override void OnEnabled() => SetActiveGesture(true);

    protected override void OnDisabled() => SetActiveGesture(false);

    public void SetActiveGesture(bool flg)
    {
        if (flg == _isGestureEnable)
            return;
        _isGestureEnable = flg;
        _isFlicked = false;
        if (_flickDetector.Live is not { } detector)
            return;
        if (flg)
        {
            detector.OnFlicked += OnFlicked;
            detector.OnFlickEnd += OnFlickEnd;
        }
        else
        {
            detector.OnFlicked -= OnFlicked;
            detector.OnFlickEnd -= OnFlickEnd;
        }
    }

    public GestureType GetFlickDirection(Vector2 direction)
    {
        if (Math.Abs(direction.Y) > Math.Abs(direction.X))
            return direction.Y < 0 ? GestureType.SWIPE_DOWN : GestureType.SWIPE_UP;
        return direction.X switch
        {
            > 0 => GestureType.SWIPE_RIGHT,
            < 0 => GestureType.SWIPE_LEFT,
            _ => GestureType.NONE,
        };
    }

    // The field is pulled along: a flick to the right brings in the enemy on the left.
    void OnFlicked(Vector2 direction)
    {
        _isFlicked = true;
        var listeners = GetFlickDirection(direction) switch
        {
            GestureType.SWIPE_UP => SpecialSkillWait,
            GestureType.SWIPE_RIGHT => TargetingLeft,
            GestureType.SWIPE_LEFT => TargetingRight,
            _ => null,
        };
        listeners?.Invoke();
    }

    void OnFlickEnd() => _isFlicked = false;
}
