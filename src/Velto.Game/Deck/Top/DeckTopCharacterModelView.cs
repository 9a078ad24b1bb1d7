/*
 * Moves one character of the deck top between the middle of its place and a point outside the
 * view, and shows or hides the plate under it. RunInto and RunOut both end in RunTo, which starts
 * the run, calls onArrived at the goal, turns the character to the viewer and then calls
 * onComplete. IsRunning covers the run and the turn. A new run stops the one before it and starts
 * from where the character stands.
 */
namespace Velto;

/// <summary>One chair of the deck top: a number, a plate that lights up, and whoever runs onto it.</summary>
public class DeckTopCharacterModelView : CharacterModelView
{
    const float DISPLAY_SIZE_X = 1080,
        ADJUST_X = 200,
        RUN_ANGLE = 90,
        TURN_SECONDS = 0.2f;

    [Scene]
    Image _slotNumberImage,
        _baseImage;

    [Scene]
    VeltoButtonBase _button;

    [Scene]
    VeltoFlick _flick;

    Tween? _currentAnimation,
        _baseSpriteAnimation;

    /// <summary>The character is on its way in or out.</summary>
    public new bool IsRunning { get; private set; }
    public bool Selected { get; set; }

    public override void Setup(CharacterModelCache? cache)
    {
        base.Setup(cache);
        _baseImage.Object.Scale = Vector3.Zero;
        SetEmpty(false, animation: false);
    }

    public void SetSlotNumberSprite(Sprite? sprite)
    {
        _slotNumberImage.Sprite = sprite;
        _slotNumberImage.UseNativeSize();
    }

    public void SetBaseSpriteColor(Color color) => _baseImage.Color = color;

    public void SetOnClickHandler(Action? onClick) => _button.OnClickHandler = onClick;

    /// <summary>
    /// Adds to the handlers, while SetOnClickHandler replaces; call it once for a view.
    /// </summary>
    public void SetOnFlickHandler(Action<VeltoFlick.FlickDirection> action) => _flick.onFlick += action;

    public void ShowBaseSprite() => ScaleBase(1, 0.3f, Ease.OutExpo);

    public void HideBaseSprite() => ScaleBase(0, 0.2f, Ease.InExpo);

    void ScaleBase(float scale, float seconds, Ease ease)
    {
        _baseSpriteAnimation.SafeKill();
        _baseSpriteAnimation = _baseImage.Object.ScaleTo(scale, seconds, ease);
    }

    // ---- running

    /// <summary>The canvas keeps its shape in every window.</summary>
    public float GetDisplayWidth() => DISPLAY_SIZE_X;

    public float GetAdjustDisplayWidth() => GetDisplayWidth() + ADJUST_X;

    /// <summary>
    /// 1080 + 200 = 1280 to either side of the middle.
    /// </summary>
    float OutSide(bool isLeftSide) => isLeftSide ? -GetAdjustDisplayWidth() : GetAdjustDisplayWidth();

    public void SetOutSide(bool isLeftSide) => CharaController?.Object.SetAnchoredPosX(OutSide(isLeftSide));

    public void StopAnimation(bool complete) => _currentAnimation.SafeKill(complete);

    public void RunInto(float speed, Action? onArrived, Action? onComplete) => RunTo(0, speed, ShowBaseSprite + onArrived, onComplete);

    public void RunOut(bool isLeftSide, float speed, Action? onArrived, Action? onComplete)
    {
        HideBaseSprite();
        RunTo(OutSide(isLeftSide), speed, onArrived, onComplete);
    }

    /// <param name="speed">In ways from the middle to outside in a second.</param>
    public void RunTo(float pos, float speed, Action? onArrived, Action? onComplete)
    {
        StopAnimation(complete: false);
        // An empty chair has nobody to wait for: onComplete comes at once, and onArrived isn't
        // called.
        if (CharaController is not { } character)
        {
            End();
            return;
        }
        IsRunning = true;
        var way = pos - character.Object.Offset.X;
        if (way == 0)
        {
            Arrive();
            End();
            return;
        }
        var angle = way > 0 ? RUN_ANGLE : -RUN_ANGLE;
        SetCharacterDirection(angle);
        character.PlayCharaAnimation(CommonAnimType.RUN_LOOP, 0);
        // From outside at speed 2.75 the run takes 1280 / 1280 / 2.75, about 0.36 seconds, and the
        // turn from 90 to 180 takes 0.2 more. Speed must be above 0.
        _currentAnimation = new Sequence()
            .Then(character.Object.MoveXTo(pos, MathF.Abs(way) / GetAdjustDisplayWidth() / speed, Ease.Linear))
            .Then(Arrive)
            .Then(Tween.Value(angle, 2 * angle, TURN_SECONDS, SetCharacterDirection))
            .For(this)
            .OnDone(End);

        void Arrive()
        {
            // The resting animation comes first, so that onArrived can replace it, as it does for
            // the chosen character.
            character.PlayCharaAnimation(_defaultAnimType, 0);
            onArrived?.Invoke();
        }

        void End()
        {
            SetCharacterDirection(FACING_VIEWER);
            onComplete?.Invoke();
            // Cleared last, so onComplete still sees IsRunning as true after a run.
            IsRunning = false;
        }
    }
}
