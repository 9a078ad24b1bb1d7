namespace Velto;

/// <summary>What a hunter says, over his character's head.</summary>
public class InGameHuntLoadingChatMessage : Component
{
    const int LINE_WIDTH = 16,
        STEP = 26;
    const float WIDEST = 270,
        LOW = 62,
        HIGH = 100;
    const float FADE_DURATION = 0.2f,
        STAY_DURATION = 1.5f,
        RISE = 20;
    static readonly Dictionary<string, float> SKELETONTYPE_HEIGHT = new()
    {
        ["irvanthe"] = 320,
        ["human"] = 450,
        ["zoo"] = 580,
        ["giant"] = 610,
    };

    [Scene]
    SceneObject _bubble;

    [Scene]
    Label _message;
    Tween? _seq;

    /// <param name="pos">Where the character stands; the bubble is centred on its stand anyway.</param>
    public void Show(string phrase, Vector3 pos, string skeletonType)
    {
        _seq?.Finish();
        SetText(phrase);
        Object.Offset = new(0, SKELETONTYPE_HEIGHT.GetValueOrDefault(skeletonType, SKELETONTYPE_HEIGHT["human"]));
        HudSounds.Play(SEAudioDefine.INGAME_STAMP);
        _seq = new Sequence()
            .For(Object)
            .At(0, Object.FadeTo(1, FADE_DURATION, Ease.InQuad))
            .At(0, Object.MoveYTo(Object.Offset.Y + RISE, FADE_DURATION, Ease.InQuad))
            .At(STAY_DURATION, Object.FadeTo(0, FADE_DURATION));
    }

    /// <summary>A short phrase gets a narrow bubble, a long one several lines.</summary>
    public void SetText(string text)
    {
        var lines = StringUtils.SplitAtBlanks(text, LINE_WIDTH / 2);
        var isShort = lines.Length <= 1;
        var margin = isShort ? Math.Max(0, (LINE_WIDTH - StringUtils.ASCIICount(text)) / 2 / 2 * STEP) + 2 : 1;
        _bubble.Size = new(WIDEST - 2 * margin, isShort ? LOW : HIGH);
        _message.Text = string.Join('\n', lines);
    }
}
