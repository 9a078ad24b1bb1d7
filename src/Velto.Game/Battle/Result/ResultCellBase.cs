namespace Velto;

/// <summary>A part of a result page that slides in from the right, once, and out to the left.</summary>
public class ResultCellBase : Component
{
    [Scene]
    protected SceneObject _rootRectTransform;
    bool _isRunningShowTween;

    public bool IsShow { get; protected set; }

    public void InitPosition() => _rootRectTransform.Offset = new(Screen.Size.X, 0);

    public virtual async Routine ShowRoutine()
    {
        if (_isRunningShowTween)
            return;
        _isRunningShowTween = true;
        await _rootRectTransform.MoveTo(Vector2.Zero, 0.6f, Ease.OutQuart);
    }

    public async Routine HideRoutine() => await _rootRectTransform.MoveTo(new Vector2(-Screen.Size.X, 0), 0.5f, Ease.InQuart);

    public virtual void SkipShowEffect()
    {
        Run(ShowRoutine());
        Tween.Finish(_rootRectTransform);
    }
}
