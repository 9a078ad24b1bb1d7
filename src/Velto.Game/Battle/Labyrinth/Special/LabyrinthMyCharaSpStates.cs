namespace Velto;

/// <summary>The words under a character's picture: a percentage, "wait" or "OK".</summary>
public class LabyrinthMyCharaSpStates : Component
{
    [Scene]
    Image _spStateImage;

    [Scene]
    Label _spRateText;

    [Scene]
    Sprite _waitSprite,
        _okSprite;

    readonly Vector2 _okSpriteSizeDelta = new(122, 64),
        _waitSpriteSizeDelta = new(122, 50);

    public LabyrinthMyCharaSpStatesTweenInfo spStateTweenInfo = new();

    public void OnChangeState(LabyrinthPercentageType type, float ratio)
    {
        _spRateText.Enabled = type == LabyrinthPercentageType.PERCENTAGE;
        _spStateImage.Enabled = type is LabyrinthPercentageType.WAIT or LabyrinthPercentageType.EXECUTABLE;
        if (type == LabyrinthPercentageType.PERCENTAGE)
            _spRateText.WritePercentage(ratio);
        else if (_spStateImage.Enabled)
        {
            var isReady = type == LabyrinthPercentageType.EXECUTABLE;
            _spStateImage.Sprite = isReady ? _okSprite : _waitSprite;
            _spStateImage.Object.Size = isReady ? _okSpriteSizeDelta : _waitSpriteSizeDelta;
        }
    }
}
