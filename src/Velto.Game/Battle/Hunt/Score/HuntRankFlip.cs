namespace Velto;

/// <summary>A placing turns over, and its new number is on the other side.</summary>
static class HuntRankFlip
{
    const float STEP = 0.15f;

    public static Sequence Make(Image image, Sprite sprite, float smallScale, float fullScale, Action? onTurned = null)
    {
        var badge = image.Object;
        var flip = new Sequence()
            .For(image)
            .At(0, badge.TurnTo(-180, STEP, Ease.Linear))
            .At(0, image.FadeTo(0.2f, STEP))
            .At(0, badge.ScaleTo(smallScale, STEP))
            .At(STEP, Turn)
            .At(STEP, badge.TurnTo(-360, STEP, Ease.Linear))
            .At(2 * STEP, badge.ScaleTo(fullScale, STEP, Ease.InOutBack))
            .At(2 * STEP, image.FadeTo(1, STEP));
        flip.OnDone(Rest);
        return flip;

        void Turn()
        {
            image.Sprite = sprite;
            onTurned?.Invoke();
        }

        void Rest()
        {
            image.Sprite = sprite;
            image.Alpha = 1;
            badge.Angle = 0;
            badge.Scale = new(fullScale);
        }
    }
}
