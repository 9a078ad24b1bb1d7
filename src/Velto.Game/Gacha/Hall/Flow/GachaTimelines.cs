using static Velto.GachaDefine;
using static Velto.GachaDefine.CallCommandFromAnimationClipType;
using static Velto.GachaDefine.GACHA_SOUNDS;
using static Velto.GachaDefine.GachaAnimationState;

namespace Velto;

/// <summary>The film of a draw, one timeline for each state: where the camera flies, how the ring turns, and when something happens.</summary>
/// <remarks>Each begins with a cut to its own first picture, so that it also stands alone when the player has skipped the one before.</remarks>
public class GachaTimelines : Component
{
    const float APART = 1.98f,
        PORTRAIT = -640;

    static readonly Vector3 ThingPlace = new(0, 2.75f, -2.6f),
        PersonPlace = new(0, 0, -2.6f),
        InTheSky = new(0, 13, -13);

    /// <summary>White light in which things appear.</summary>
    [Scene]
    Image _glare;

    /// <summary>Announces somebody with his picture.</summary>
    [Scene]
    SceneObject _announcement,
        _sweep,
        _entrance;

    [Scene]
    VeltoRawImage _portrait;

    GachaAnimationController _clock = null!;
    GachaCamera _camera = null!;
    GachaCameraController _shaker = null!;
    GachaSekibanController _tablets = null!;
    SceneObject _thing = null!;

    public VeltoRawImage Portrait => _portrait;

    /// <summary>Neighbours stand equally far apart, however many gather.</summary>
    float Ring => APART / 2 / MathF.Sin(MathF.PI / Math.Max(2, _tablets.Count));

    /// <summary>Where the tablets vanish.</summary>
    public static Vector3 Sky => InTheSky + new Vector3(0, 1.66f, 0);

    public void Setup(
        GachaAnimationController clock,
        GachaCamera camera,
        GachaCameraController shaker,
        GachaSekibanController tablets,
        SceneObject thing,
        SceneObject person
    )
    {
        _clock = clock;
        _camera = camera;
        _shaker = shaker;
        _tablets = tablets;
        _thing = thing;
        thing.Position = ThingPlace;
        person.Position = PersonPlace;
        clock.Name(GACHA_BACKGROUND, Background);
        clock.Name(GACHA_INTRO, Intro, GACHA_STANDBY);
        clock.Name(GACHA_INTRO_MULTI, IntroMulti, GACHA_STANDBY_MULTI);
        clock.Name(GACHA_STANDBY, () => Standby(new(0, 1.9f, 1.6f), new(0, 1.5f, -3.6f)));
        clock.Name(GACHA_STANDBY_MULTI, () => Standby(new(0, 8, 10.3f), new(0, 0.9f, -5.2f)));
        clock.Name(GACHA_START, Start, GACHA_SKY);
        clock.Name(GACHA_START_MULTI, StartMulti, GACHA_SKY_MULTI);
        clock.Name(GACHA_SKY, () => Ascend(0), GACHA_REWARD_SHORT);
        clock.Name(GACHA_SKY_MULTI, () => Ascend(Ring), GACHA_REWARD_SHORT);
        clock.Name(GACHA_REWARD_SHORT, Thing);
        clock.Name(GACHA_CHARA_RESULT, Person);
    }

    // ---- the hall at rest

    Tween Background()
    {
        Clear(glare: 0, withTablets: false);
        _thing.Active = false;
        return Tween
            .Value(
                -1,
                1,
                12,
                side =>
                {
                    _camera.Rail.Position = new(side * 1.4f, 2.6f, 5.5f);
                    _camera.Aim.Position = new(0, 5.4f, -13);
                },
                Ease.InOutSine
            )
            .Repeat(back: true);
    }

    // ---- the tablets wait

    Tween Intro()
    {
        Clear(glare: 1, withTablets: true);
        Cut(new(-3.4f, 0.7f, 5.5f), new(0, 4.5f, -13));
        return new Sequence()
            .At(0, _glare.FadeTo(0, 0.7f))
            .At(0, () => _clock.PlaySE(GACHA_1))
            .At(0, Fly(new(0, 1.9f, 1.6f), 2.4f, Ease.InOutCubic))
            .At(0, Look(new(0, 1.5f, -3.6f), 2.4f, Ease.InOutCubic))
            .For(this);
    }

    Tween IntroMulti()
    {
        Clear(glare: 1, withTablets: true);
        Cut(new(1.5f, 0.9f, -0.9f), new(-0.2f, 1.1f, -4.6f));
        return new Sequence()
            .At(0, _glare.FadeTo(0, 0.7f))
            .At(0, () => _clock.PlaySE(GACHA_1))
            .At(0, Fly(new(-0.9f, 1.3f, 0.4f), 1.1f, Ease.InOutSine))
            .At(1.1f, Fly(new(0, 8, 10.3f), 1.6f, Ease.InOutCubic))
            .At(1.1f, Look(new(0, 0.9f, -5.2f), 1.6f, Ease.InOutCubic))
            .For(this);
    }

    Tween Standby(Vector3 eye, Vector3 aim)
    {
        Clear(glare: 0, withTablets: true);
        Cut(eye, aim);
        _tablets.SekibanRadius = Ring;
        return Tween
            .Value(0, 1, 3.5f, near => _camera.Rail.Position = eye + (aim - eye) * (0.05f * near), Ease.InOutSine)
            .Repeat(back: true);
    }

    // ---- they gather, and show what they are

    Tween Start()
    {
        Clear(glare: 0, withTablets: true);
        return new Sequence()
            .At(0, () => PlayBGM(OutGameAudioManager.GACHA_ANIMATION_BGM_2))
            .At(0, () => _clock.PlaySE(GACHA_2))
            .At(0, Fly(new(0, 1.5f, 6.4f), 0.7f, Ease.OutCubic))
            .At(0, Look(new(0, 1.5f, 0), 0.7f, Ease.OutCubic))
            .At(0.35f, () => Call(SHOW_SEKIBAN_MOVE_EFFECT))
            .At(0.4f, Rise(0.45f, 0.8f, Ease.OutBack))
            .At(0.9f, () => Unveil(GACHA_4))
            .At(0.9f, Fly(new(1.5f, 0.9f, 4.6f), 1, Ease.InOutSine))
            .At(1.9f, () => Unveil(GACHA_5))
            .At(1.9f, Fly(new(-1.3f, 2.1f, 3.9f), 1.2f, Ease.InOutSine))
            .At(3.3f, () => Unveil(GACHA_6))
            .At(3.2f, Fly(new(0, 1.3f, 3.1f), 1.3f, Ease.InOutSine))
            .At(4.9f, Impact)
            .At(5.25f, Rise(24, 0.7f, Ease.InCubic))
            .With(Look(new(0, 24, -3), 0.7f, Ease.InCubic))
            .For(this);
    }

    Tween StartMulti()
    {
        Clear(glare: 0, withTablets: true);
        return new Sequence()
            .At(0, () => PlayBGM(OutGameAudioManager.GACHA_ANIMATION_BGM_2))
            .At(0, () => _clock.PlaySE(GACHA_2))
            .At(0, Fly(new(0, 2.2f, 10), 0.8f, Ease.OutCubic))
            .At(0, Look(new(0, 1.3f, 0), 0.8f, Ease.OutCubic))
            .At(0.35f, () => Call(SHOW_SEKIBAN_MOVE_EFFECT))
            .At(0.4f, Rise(0.5f, 0.8f, Ease.OutBack))
            .At(0.4f, Spin(55, 0.8f))
            .At(1, () => Unveil(GACHA_4))
            .At(1, Fly(new(2.4f, 0.9f, 6.8f), 1.2f, Ease.InOutSine))
            .At(2.1f, Spin(110, 0.5f))
            .At(2.2f, () => Unveil(GACHA_5))
            .At(2.2f, Fly(new(-2.6f, 1.6f, 6.4f), 1.3f, Ease.InOutSine))
            .At(3.5f, Spin(24, 0.5f))
            .At(3.5f, Gather(Ring * 0.78f, 0.6f))
            .At(3.5f, Fly(new(0, 7.2f, 8.2f), 0.9f, Ease.InOutCubic))
            .At(3.5f, Look(new(0, 0.9f, 0), 0.9f, Ease.InOutCubic))
            .At(4.1f, () => Unveil(GACHA_6))
            .At(5.9f, Impact)
            .At(5.9f, Spin(420, 0.5f))
            .At(6.3f, Rise(24, 0.7f, Ease.InCubic))
            .With(Look(new(0, 24, -3), 0.7f, Ease.InCubic))
            .For(this);
    }

    void Unveil(GACHA_SOUNDS sound)
    {
        _clock.PlaySE(sound);
        Call(SEKIBAN_LIGHT_UP);
        Call(SEKIBAN_RARITY_CHANGE);
    }

    void Impact()
    {
        _clock.PlaySE(GACHA_7);
        Call(SHOW_SEKIBAN_CIRCLE_IMPACT);
        _shaker.ExcuteCameraShake(0.5f);
    }

    // ---- up between sun and moon

    Tween Ascend(float radius)
    {
        Clear(glare: 0, withTablets: true);
        Cut(new(0, 10.4f, 6.5f), InTheSky + new Vector3(0, 5, 0));
        _tablets.SekibanRadius = radius;
        _tablets.RotateSpeed = 420;
        _tablets.Ring.Position = InTheSky with { Y = 7.5f };
        return new Sequence()
            .At(0, () => _clock.PlaySE(GACHA_8))
            .At(0, _tablets.Ring.MoveTo(InTheSky, 0.9f, Ease.OutCubic))
            .At(0, Spin(150, 0.9f))
            .At(0, Look(InTheSky + new Vector3(0, 1, 0), 0.9f, Ease.OutCubic))
            .At(0, Fly(new(0, 11.6f, 2), 1.1f, Ease.OutSine))
            .At(0.35f, () => Call(SHOW_GACHA_SKY_KIRA_EFFECT))
            .At(0.7f, () => Call(SHOW_GACHA_SKY_GOD_RAY))
            .At(1.1f, Gather(radius * 0.12f, 0.8f))
            .With(Spin(900, 0.8f))
            .With(Fly(new(0, 13, -6), 1.1f, Ease.InCubic))
            .At(1.6f, _glare.FadeTo(1, 0.6f, Ease.InQuad))
            .Then(() => Call(HIDE_GACHA_SKY_GOD_RAY))
            .For(this);
    }

    // ---- what it was

    Tween Thing()
    {
        Clear(glare: 1, withTablets: false);
        _thing.Active = true;
        _thing.Position = ThingPlace + new Vector3(0, 1.1f, 0);
        _thing.Scale = new(0.25f);
        Cut(new(0.7f, 1.9f, 1.5f), ThingPlace - new Vector3(0, 0.2f, 0));
        return new Sequence()
            .At(0, () => PlayBGM(OutGameAudioManager.GACHA_ANIMATION_BGM_3))
            .At(0, _glare.FadeTo(0, 0.5f, Ease.OutSine))
            .At(0, Fly(new(0, 2.3f, 1.25f), 1.3f, Ease.OutCubic))
            .At(0, Look(ThingPlace - new Vector3(0, 0.55f, 0), 1.3f, Ease.OutCubic))
            .At(0.05f, () => Call(PLAY_REWARD_SE))
            .At(0.05f, _thing.ScaleTo(1, 0.55f, Ease.OutBack))
            .At(0.05f, _thing.MoveTo(ThingPlace, 0.55f, Ease.OutCubic))
            .At(0.3f, () => Call(SHOW_REWARD_ITEM_EFFECT))
            .At(0.5f, () => Call(SHOW_RARITY_UI))
            .Pause(1.5f)
            .For(this);
    }

    // ---- and who comes with it

    Tween Person()
    {
        const float ENTRANCE = 1.25f;
        Clear(glare: 1, withTablets: false);
        _thing.Active = false;
        _announcement.Alpha = 1;
        _portrait.SetActive(true);
        _entrance.Offset = new(900, PORTRAIT);
        _sweep.Offset = new(-1700, 0);
        Cut(PersonPlace + new Vector3(1.1f, 0.35f, 1.7f), PersonPlace + new Vector3(0, 0.9f, 0));
        return new Sequence()
            .At(0, () => _clock.PlaySE(GACHA_CHARA))
            .At(0, _glare.FadeTo(0, 0.3f))
            .At(0, _entrance.MoveTo(new Vector2(60, PORTRAIT), 0.35f, Ease.OutCubic))
            .At(0, _sweep.MoveTo(Vector2.Zero, 0.3f, Ease.OutCubic))
            .At(0.35f, _entrance.MoveTo(new Vector2(-40, PORTRAIT + 30), 0.9f, Ease.Linear))
            .At(1, _glare.FadeTo(1, 0.22f, Ease.InQuad))
            .At(1, () => Call(WHITE_OUT_END))
            .At(ENTRANCE, _announcement.FadeTo(0, 0))
            .At(ENTRANCE, () => Call(SET_CHARACTER_TEXT))
            .At(ENTRANCE, () => Call(SHOW_CHARA_EFFECT_IMAPCT))
            .At(ENTRANCE, () => Call(SHOW_CHARA))
            .At(ENTRANCE, _glare.FadeTo(0, 0.5f, Ease.OutSine))
            .At(ENTRANCE, Fly(PersonPlace + new Vector3(0, 1.1f, 3.4f), 1.5f, Ease.OutCubic))
            .At(ENTRANCE, Look(PersonPlace + new Vector3(0, 0.38f, 0), 1.5f, Ease.OutCubic))
            .At(ENTRANCE + 0.1f, () => Call(SHOW_CHARA_EFFECT_AURA))
            .At(ENTRANCE + 1.1f, () => Call(SHOW_RARITY_UI))
            .Pause(1.5f)
            .For(this);
    }

    /// <summary>Covers the moment in which the last prize is taken away.</summary>
    public void Flash()
    {
        _glare.Color = _glare.Color with { A = 0.9f };
        _glare.FadeTo(0, 0.6f);
    }

    // ---- the tools

    void Clear(float glare, bool withTablets)
    {
        _tablets.Object.Active = withTablets;
        _glare.Color = _glare.Color with { A = glare };
        _announcement.Alpha = 0;
    }

    void Call(CallCommandFromAnimationClipType command) => _clock.CallCommandFromAnimationClip(command);

    static void PlayBGM(string id) => OutGameAudioManager.Instance.Live?.PlayBGM(id);

    void Cut(Vector3 eye, Vector3 aim)
    {
        _camera.Rail.Position = eye;
        _camera.Aim.Position = aim;
    }

    Tween Fly(Vector3 eye, float seconds, Ease ease) => _camera.Rail.MoveTo(eye, seconds, ease);

    Tween Look(Vector3 aim, float seconds, Ease ease) => _camera.Aim.MoveTo(aim, seconds, ease);

    Tween Rise(float height, float seconds, Ease ease) => _tablets.Ring.MoveTo(new Vector3(0, height, 0), seconds, ease);

    Tween Spin(float speed, float seconds) =>
        Tween.Property(_tablets, static t => t.RotateSpeed, static (t, v) => t.RotateSpeed = v, speed, seconds, Ease.InOutSine, float.Lerp);

    Tween Gather(float radius, float seconds) =>
        Tween.Property(
            _tablets,
            static t => t.SekibanRadius,
            static (t, v) => t.SekibanRadius = v,
            radius,
            seconds,
            Ease.InOutCubic,
            float.Lerp
        );
}
