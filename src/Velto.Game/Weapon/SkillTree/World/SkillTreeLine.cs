namespace Velto;

/// <summary>The light that runs from a node's parent to the node.</summary>
public class SkillTreeLine : Component
{
    const float FADE_SECONDS = 1,
        THIN = 0.4f,
        THICK = 0.75f;

    [Scene]
    Image _inLine,
        _glowLine;

    [Scene]
    Color _inCompletableInLineColor,
        _completableInLineColor;

    Color _inLineColor;

    public Color InLineColor
    {
        get => _inLineColor;
        set => _inLine.Color = _inLineColor = value;
    }

    /// <param name="rotation">In degrees.</param>
    public void Setup(float yScale, Vector3 position, Vector3 rotation, Attribute attr)
    {
        Object.Position = position with { Y = 0 };
        Object.Scale *= new Vector3(1, yScale, 1);
        Object.Rotation = Turn.Degrees(rotation);
        InLineColor = SkillTreeNodeUtils.GetInLineColor(attr);
        _glowLine.Color = SkillTreeNodeUtils.GetGlowColor(attr);
    }

    public void SetInCompletable() => Show(THIN, _inCompletableInLineColor, 0);

    public void SetCompletable() => Show(THICK, _completableInLineColor, 0.2f);

    void Show(float width, Color color, float glow)
    {
        _inLine.Object.Scale = _inLine.Object.Scale with { X = width };
        _inLine.Color = color;
        _glowLine.Alpha = glow;
    }

    public void SetComplete(bool withAnimation)
    {
        if (withAnimation)
            SetCompleteColorWithAnimation();
        else
            SetCompleteColorWithoutAnimation();
    }

    public void SetCompleteColorWithoutAnimation()
    {
        _inLine.Color = _inLineColor;
        _glowLine.Alpha = 0.5f;
    }

    public void SetCompleteColorWithAnimation()
    {
        _inLine.ColorTo(_inLineColor, FADE_SECONDS);
        _glowLine.FadeTo(0.5f, FADE_SECONDS);
    }
}
