/*
 * Turns a camera shake state into a flash on an image. The lookup picks one of three preset looks,
 * and the sequence builder puts its sprite on the image at once and queues the rest as steps. A
 * state without a look gives null and leaves the image untouched.
 */
namespace Velto;

/// <summary>The flashes at the screen's edge that tell the player how he was hit.</summary>
public class DisplayEffectInfo
{
    readonly DisplayEffectContentInfo _defenceInfo = Fading(Color.Parse("#5FE6FFB0"), 0.3f);
    readonly DisplayEffectContentInfo _enemyNormalAttack = Fading(Color.Parse("#FF2A2AA0"), 0.35f);
    readonly DisplayEffectContentInfo _enemyCritical = new()
    {
        color = Color.Parse("#FF1414E0"),
        sprite = Edge,
        blinkList = [0.08f, 0.05f, 0.14f],
    };

    static Sprite Edge => Sprite.Named("hurt_edge");

    static DisplayEffectContentInfo Fading(Color color, float seconds) =>
        new()
        {
            color = color,
            sprite = Edge,
            isBlink = false,
            duration = seconds,
            ease = Ease.OutQuad,
            delay = 0.06f,
        };

    public DisplayEffectContentInfo? GetDamagedDisplayEffectInfo(CameraShakeState state) =>
        state switch
        {
            CameraShakeState.DEFENSE => _defenceInfo,
            CameraShakeState.ENEMY_CRITICAL => _enemyCritical,
            CameraShakeState.MY_USER_DAMAGED => _enemyNormalAttack,
            _ => null,
        };

    /// <returns>None for a state without a flash.</returns>
    public Sequence? ResolveDamagedEffectSequence(CameraShakeState state, Image image)
    {
        if (GetDamagedDisplayEffectInfo(state) is not { } info)
            return null;
        image.Sprite = info.sprite;
        var flash = new Sequence().For(image);
        flash.OnDone(() => image.Enabled = false);
        // Brings back the full alpha, which an earlier fade on the same image has run down to 0.
        flash.Then(() => image.Color = info.color);
        if (!info.isBlink)
            return flash.Then(() => image.Enabled = true).Then(image.FadeTo(0, info.duration, info.ease).Delay(info.delay));
        // Even entries are lit and odd ones dark: 0.08, 0.05, 0.14 shows the image, hides it,
        // shows it again, and OnDone then switches it off.
        foreach (var (i, seconds) in (info.blinkList ?? []).Index())
            flash.Then(() => image.Enabled = i % 2 == 0).Pause(seconds);
        return flash;
    }
}
