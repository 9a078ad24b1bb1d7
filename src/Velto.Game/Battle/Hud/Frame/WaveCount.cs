namespace Velto;

/// <summary>Which wave of how many is being fought, and whether it is a special one.</summary>
public class WaveCount : InGameViewModuleBase
{
    const float LabelGap = 16;

    [Scene]
    Label _waveText;

    [Scene]
    Image _optionalLabelImage;

    [Scene]
    Sprite _bossLabelSprite,
        _rareLabelSprite,
        _dangerSprite;

    public void WaveCountChanged(int current, int total, EnemyGrade grade)
    {
        _waveText.Text = I18nHelper.Get("INGAME_WAVE_COUNT", current, total);
        _optionalLabelImage.Sprite = grade switch
        {
            EnemyGrade.RARE => _rareLabelSprite,
            EnemyGrade.DANGER => _dangerSprite,
            EnemyGrade.BOSS or EnemyGrade.EXBOSS => _bossLabelSprite,
            _ => null,
        };
        _optionalLabelImage.Enabled = _optionalLabelImage.Sprite != null;
        _optionalLabelImage.UseNativeSize();
        _optionalLabelImage.Object.Offset = new(_waveText.Object.Offset.X + _waveText.TextSize.X + LabelGap, 0);
    }
}
