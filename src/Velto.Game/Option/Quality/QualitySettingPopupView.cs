namespace Velto;

/// <summary>Trades the look of the game for speed, one thing at a time.</summary>
public class QualitySettingPopupView : QualitySettingPopupViewBase
{
    [Scene]
    QualitySettingPopupContent _popupContent;

    protected override Routine OnLoadPopup(GenericPopupData data)
    {
        _popupContent.Setup(
            ExecuteResolutionChange,
            ExecuteFramerateChange,
            ExecuteBattleBGMChange,
            ExecuteBattleVoiceChange,
            ExecuteBattleEffectChange
        );
        return base.OnLoadPopup(data);
    }
}
