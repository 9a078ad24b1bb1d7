namespace Velto;

/// <summary>A value that counts to its new number, with the gain or loss beside it.</summary>
public class ParameterText : Component
{
    public enum TextViewType
    {
        Blink,
        FadeOut,
    }

    const float CountTime = 0.15f;

    [Scene]
    Label _paramText;

    [Scene(Optional = true)]
    Label? _addParamText;

    [Scene(Optional = true)]
    BlinkAttention? _addParamBlink;
    int _number;

    public NumberEffect ParameTextEffect => _paramText.Object.GetOrAdd<NumberEffect>();
    public NumberEffect? AddParamTextEffect => _addParamText.Live?.Object.GetOrAdd<NumberEffect>();

    protected override void OnWake() => _addParamBlink.Live?.Stop();

    /// <summary>Something that is no number; the next number counts up from 0.</summary>
    public string Text
    {
        get => _paramText.Text;
        set
        {
            ParameTextEffect.UpdateNumber(0, CountTime);
            ParameTextEffect.Stop();
            SetText(value);
        }
    }

    public int Number
    {
        get => _number;
        set
        {
            _number = value;
            SetText($"{value}");
            ParameTextEffect.UpdateNumber(value, CountTime);
        }
    }

    public void SetText(string str)
    {
        _paramText.Color = Color.White;
        _paramText.Text = str;
        if (_addParamText.Live is { } add)
        {
            AddParamTextEffect?.Stop();
            Tween.Stop(add);
            add.Text = "";
        }
        _addParamBlink.Live?.Stop();
    }

    public void SetAddParamString(int newValue, int baseValue) => DoAddParamString(newValue, baseValue, TextViewType.Blink);

    public void SetAddParamStringFadeOut(int newValue, int baseValue) => DoAddParamString(newValue, baseValue, TextViewType.FadeOut);

    public void SetAddParamString(double newValue, double baseValue) => DoAddParamString(newValue, baseValue, TextViewType.Blink);

    public void SetAddParamStringFadeOut(double newValue, double baseValue) => DoAddParamString(newValue, baseValue, TextViewType.FadeOut);

    // Rates are told in hundredths.
    public void DoAddParamString(double newValue, double baseValue, TextViewType showType) =>
        DoAddParamString((int)MathF.Round((float)(newValue * 100)), (int)MathF.Round((float)(baseValue * 100)), showType);

    public void DoAddParamString(int newValue, int baseValue, TextViewType showType)
    {
        AddParamTextEffect?.Stop();
        if (_addParamText.Live is not { } text || AddParamTextEffect is not { } effect)
            return;
        var blink = _addParamBlink.Live;
        if (showType == TextViewType.Blink && blink is null)
            return;
        // Blinking and fading both write the alpha, so the last one ends first.
        Tween.Stop(text);
        blink?.Stop();
        if (newValue == baseValue)
        {
            text.Text = "";
            if (showType == TextViewType.FadeOut)
                text.Alpha = 0;
            return;
        }
        text.Color = newValue > baseValue ? VeltoConfig.ATTENTION_ORANGE_TEXT_COLOR : VeltoConfig.MINUS_BLUE_TEXT_COLOR;
        effect.format = newValue > baseValue ? "+{0:N0}" : "{0:N0}";
        effect.UpdateNumber(newValue - baseValue, CountTime);
        if (showType == TextViewType.Blink)
            blink?.Play();
        else
            text.FadeTo(0, 1).Delay(1);
    }
}
