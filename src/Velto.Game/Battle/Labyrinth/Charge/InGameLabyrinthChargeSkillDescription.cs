namespace Velto;

/// <summary>A balloon above one charge skill, wholly on the screen.</summary>
public class InGameLabyrinthChargeSkillDescription : Component
{
    const float FADE_DURATION = 0.1f,
        WIDEST = 620,
        EDGE_GAP = 20;
    static readonly Vector2 PADDING = new(56, 40);

    [Scene]
    SceneObject _rootCanvasGroup;

    [Scene]
    Label _description;

    [Scene]
    Image _bgImage;

    SceneObject _bgRect => _bgImage.Object;

    public void Show(string text, Vector3 localPos)
    {
        Tween.Stop(_rootCanvasGroup);
        _rootCanvasGroup.Alpha = 0;
        _description.Text = text;
        _description.Object.Size = new(WIDEST - PADDING.X, 0);
        // A pixel more, or its longest line might break anew.
        _description.Object.Size = _description.TextSize + Vector2.UnitX;
        _bgRect.Size = _description.Object.Size + PADDING;
        Object.Position = localPos;
        _bgRect.Offset = _bgRect.Offset with { X = 0 };
        KeepOnScreen();
        _rootCanvasGroup.FadeTo(1, FADE_DURATION);
    }

    public void Hide()
    {
        Tween.Stop(_rootCanvasGroup);
        _rootCanvasGroup.FadeTo(0, FADE_DURATION);
    }

    void KeepOnScreen()
    {
        var middle = _bgRect.WorldPosition.X;
        var reach = Math.Max(0, (Screen.Size.X - _bgRect.Size.X) / 2 - EDGE_GAP);
        _bgRect.Offset += new Vector2(Math.Clamp(middle, -reach, reach) - middle, 0);
    }
}
