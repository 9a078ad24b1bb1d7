using R3;

namespace Velto;

/// <summary>What every guide draws on, above all screens: balloons, an arrow with a hole in the dark, a cover against taps, and the opening movie.</summary>
public class TutorialView : TutorialViewBase
{
    public enum ArrowDirection
    {
        UP,
        DOWN,
    }

    const float ARROW_OFFSET = 135;

    [ThreadStatic]
    static TutorialView? _instance;

    [Scene]
    SceneObject _canvas;

    [Scene]
    Template<TutorialMessage> _messageTemplate;

    [Scene]
    TutorialArrow _arrow;

    [Scene]
    TutorialMask _mask;

    [Scene]
    HitArea _tapCover;

    [Scene]
    TutorialSuccessMessage _success;
    TutorialMessage? _message;
    VeltoFullScreenVideo? _movie;
    int _ownPlace;

    public static TutorialView? Instance => _instance.Live;

    protected override void OnWake() => _instance = this;

    protected override void Bind()
    {
        base.Bind();
        _ownPlace = Object.Index;
        // It outlives the screens, but what it shows belongs to one of them.
        Kernel
            .Events.OnEvent<SceneEvent>()
            .Where(static scene => scene.State == SceneState.Unloading)
            .Subscribe(_ => Clear())
            .EndWith(this);
    }

    // Guides point into popups, so they lie above them; but an error or a question must be answered, whatever the guide is doing.
    protected override void OnFrame()
    {
        if (!_canvas.Active)
            return;
        var place = Kernel.Container.Manager<PopupManagerViewModel>().First?.CurrentPopup is SimplePopupView or LandscapePopup
            ? 0
            : _ownPlace;
        if (Object.Index != place)
            Object.Index = place;
    }

    public bool IsForceTutorial() => Tutorial?.Progress < TutorialProgress.END;

    public bool IsTutorialShowing() => _mask.Object.Active || _arrow.Object.Active || _movie.Live is not null || _message.Live is not null;

    public bool IsFirstTime(TutorialProgress progress)
    {
        var isFirst = false;
        ExecuteIsFirstTime(new TutorialFirstTimeCheckData { progress = progress, onValidate = answer => isFirst = answer });
        return isFirst;
    }

    // ---- on and off

    protected override void EnableViewChanged(bool value)
    {
        if (value)
            EnableView();
        else
            DisableView();
    }

    public void EnableView() => _canvas.Active = true;

    public void DisableView()
    {
        _canvas.Active = false;
        _arrow.Object.Angle = 0;
    }

    public void BlockAllTap()
    {
        EnableView();
        _tapCover.Object.Active = true;
    }

    public void UnBlockAllTap() => _tapCover.Object.Active = false;

    void Clear()
    {
        _message.Live?.Dispose();
        _movie.Live?.Object.Destroy();
        UnBlockAllTap();
        HideArrow();
    }

    // ---- balloons

    public TutorialMessage? ShowMessageBalloon(string message, Action? onComplete = null, bool destroyOnComplete = true) =>
        ShowMessageBalloon([message], onComplete, destroyOnComplete);

    public TutorialMessage? ShowMessageBalloon(string[]? messages, Action? onComplete = null, bool destroyOnComplete = true)
    {
        if (messages is not { Length: > 0 })
        {
            Log.Error("Tutorial message is null or empty");
            return null;
        }
        EnableView();
        var balloon = _message = _messageTemplate.Create(_canvas);
        balloon.ShowBalloonTexts(
            () =>
            {
                if (destroyOnComplete)
                    DisableView();
                onComplete?.Invoke();
            },
            messages,
            destroyOnComplete
        );
        return balloon;
    }

    /// <summary>Tibb says these texts; it ends when the player has read them. From up there he covers neither lists nor buttons.</summary>
    public Routine Say(params string[] keys) => Say(TutorialMessage.Position.UP, keys);

    public async Routine Say(TutorialMessage.Position position, params string[] keys)
    {
        if (ShowMessageBalloon(Array.ConvertAll(keys, static key => I18nHelper.Get(key))) is { } balloon)
            await balloon.SetChara(TutorialMessage.Chara.KELMORA).SetPosition(position).WaitForClose();
    }

    // ---- arrows

    /// <param name="onClick">Runs after the button's own action, at the next tap only.</param>
    /// <param name="distance">From the target's middle to the arrow's.</param>
    public void ShowArrow(
        ArrowDirection dir,
        VeltoButtonBase? target,
        Action? onClick = null,
        SceneObject? maskTarget = null,
        float distance = ARROW_OFFSET
    )
    {
        if (target.Live is not { } button)
        {
            Log.Error("Tutorial target is null");
            return;
        }
        var own = button.OnClickHandler;
        button.OnClickHandler = () =>
        {
            button.OnClickHandler = own;
            own?.Invoke();
            onClick?.Invoke();
        };
        ShowArrow(dir, button.Object, maskTarget, distance);
    }

    public void ShowArrow(ArrowDirection dir, SceneObject target, SceneObject? maskTarget = null, float distance = ARROW_OFFSET)
    {
        EnableView();
        var isUp = dir == ArrowDirection.UP;
        _arrow.Object.WorldPosition = new(Sight.MiddleOf(target) + new Vector2(0, isUp ? -distance : distance), 0);
        _arrow.Object.Angle = isUp ? 180 : 0;
        _mask.SetSpot(maskTarget ?? target);
        _arrow.Object.Active = _mask.Object.Active = true;
    }

    public void HideArrow()
    {
        _arrow.Object.Active = _mask.Object.Active = false;
        DisableView();
    }

    public void DisableTutorialView() => HideArrow();

    /// <param name="viewPortPoint">From 0 to 1 across the screen.</param>
    public void ShowTappableRect(Vector2 viewPortPoint, Vector2 sizeDelta) =>
        OpenAt(viewPortPoint, sizeDelta, TutorialInGameDefine.DEFAULT_MASK_ALPHA, TutorialInGameDefine.DEFAULT_ARROW_POSITION_OFFSET);

    public void SetDownArrow(
        Vector2 viewPortPoint,
        Vector2 sizeDelta,
        float maskAlpha = TutorialInGameDefine.DEFAULT_MASK_ALPHA,
        float posOffset = TutorialInGameDefine.DEFAULT_ARROW_POSITION_OFFSET
    )
    {
        OpenAt(viewPortPoint, sizeDelta, maskAlpha, posOffset);
        _arrow.Object.Active = true;
    }

    void OpenAt(Vector2 viewPortPoint, Vector2 size, float maskAlpha, float arrowOffset)
    {
        EnableView();
        var at = (viewPortPoint - new Vector2(0.5f)) * _canvas.Size;
        // At the top of the screen there is only room below.
        var isUp = at.Y + arrowOffset > _canvas.Size.Y / 2;
        _arrow.Object.Offset = at + new Vector2(0, isUp ? -ARROW_OFFSET : arrowOffset);
        _arrow.Object.Angle = isUp ? 180 : 0;
        _mask.SetSpot(at, size, maskAlpha);
        _mask.Object.Active = true;
    }

    public void ShowSuccess()
    {
        EnableView();
        _success.Show(null);
    }

    // ---- the movie

    /// <param name="onEnd">Once, whether it was seen, skipped or could not be had.</param>
    public void ShowMovie(string url, Action? onEnd)
    {
        EnableView();
        var movie = _movie = _canvas.AddChild<VeltoFullScreenVideo>();
        var isAsking = false;
        ExecuteShowLoader();
        movie.OnLoadEnd = ExecuteHideLoader;
        movie.OnEnd = () =>
        {
            DisableView();
            onEnd?.Invoke();
        };
        movie.OnError = () =>
        {
            ExecuteHideLoader();
            movie.End();
        };
        movie.OnButtonClick = () =>
        {
            if (isAsking)
                return;
            isAsking = true;
            movie.Pause();
            ExecuteShowMovieSkipPopup(canceled =>
            {
                isAsking = false;
                if (canceled)
                    movie.Play();
                else
                    movie.End();
            });
        };
        movie.Play(url);
    }
}
