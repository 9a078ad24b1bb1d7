namespace Velto;

/// <summary>Darkens the battle that stands still behind its menu.</summary>
public class InGameLabyrinthPopupBG : Component
{
    [Scene]
    SceneObject _rootObject;

    SceneObject _rootCanvasGroup => _rootObject;

    public void OnChangeIsActive(bool isActive)
    {
        if (isActive)
            Show();
        else
            Hide();
    }

    public void Show()
    {
        Tween.Finish(this);
        _rootObject.Active = true;
        _rootCanvasGroup.FadeTo(1, 0.3f, Ease.OutSine).Tag(this);
    }

    public void Hide()
    {
        Tween.Finish(this);
        _rootCanvasGroup.FadeTo(0, 0.1f, Ease.InSine).Tag(this).OnDone(() => _rootObject.Active = false);
    }
}
