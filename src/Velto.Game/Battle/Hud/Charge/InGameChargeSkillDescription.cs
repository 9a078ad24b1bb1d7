namespace Velto;

/// <summary>A balloon that tells what a charge skill does, as large as its text and never beyond the screen.</summary>
public class InGameChargeSkillDescription : InGameViewModuleBase
{
    const float FadeTime = 0.2f,
        Widest = 450,
        EdgeGap = 10;
    static readonly Vector2 Padding = new(56, 40);

    [Scene]
    Label _description;

    [Scene]
    Image _bgImage;
    float _defaultAnchoredPosX;

    /// <summary>Which part of its width lies left of that place.</summary>
    float _pivotX = 0.5f;

    public SceneObject BGRect => _bgImage.Object;
    SceneObject _rootCanvasGroup => Object;

    public void Setup(string description)
    {
        _description.Text = description;
        _description.Object.Size = new(Widest - Padding.X, 0);
        // A pixel more, or its longest line might break anew.
        _description.Object.Size = _description.TextSize + Vector2.UnitX;
        BGRect.Size = _description.Object.Size + Padding;
        BGRect.Offset = BGRect.Offset with { X = _defaultAnchoredPosX + (0.5f - _pivotX) * BGRect.Size.X };
        KeepOnScreen();
    }

    public void Show() => FadeTo(1);

    public void Hide() => FadeTo(0);

    void FadeTo(float alpha)
    {
        Tween.Stop(_rootCanvasGroup);
        _rootCanvasGroup.FadeTo(alpha, FadeTime);
    }

    void KeepOnScreen()
    {
        var middle = BGRect.WorldPosition.X;
        var reach = (Screen.Size.X - BGRect.Size.X) / 2 - EdgeGap;
        BGRect.Offset += new Vector2(Math.Clamp(middle, -reach, reach) - middle, 0);
    }
}
