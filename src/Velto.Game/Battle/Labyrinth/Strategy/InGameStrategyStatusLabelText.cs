namespace Velto;

/// <summary>One line of the strategy's status panel.</summary>
public class InGameStrategyStatusLabelText : Component
{
    [Scene]
    Label _outlineText,
        _text;

    [Scene]
    Gradient _gradient;

    public void UpdateText(string? text, Color[]? gradientArray)
    {
        Object.Active = text is [_, ..] && gradientArray is [_, ..];
        if (!Object.Active)
            return;
        _outlineText.Text = _text.Text = text!;
        _gradient.UpdateGradient(Gradient.DIRECTION.VERTICAL, gradientArray!);
    }
}
