using static Velto.ENHANCE_ANIMATION_SOUNDS;

namespace Velto;

/// <summary>The show itself: what was used up flies into the weapon, and after a flash it stands there in a new light.</summary>
/// <remarks>
/// A tap leaves the rest of a part out with all its calls, so each part begins by putting everything where it must be.
/// Copies of the weapon strike it one by one; items melt into it between the lenses; a weapon that is set free bursts its crystals.
/// </remarks>
public partial class EnhanceAnimationController
{
    /// <summary>Where the eye stands around the stone, and how high it looks.</summary>
    readonly record struct View(float Degrees, float Height, float Distance, float Aim)
    {
        public static View Mix(View a, View b, float t) =>
            new(
                float.Lerp(a.Degrees, b.Degrees, t),
                float.Lerp(a.Height, b.Height, t),
                float.Lerp(a.Distance, b.Distance, t),
                float.Lerp(a.Aim, b.Aim, t)
            );
    }

    enum Growth
    {
        Evolution,
        LimitBreak,
        Liberation,
    }

    const string START = "Start",
        GATHERING = "Gathering",
        BIRTH = "Birth",
        REST = "Rest";

    const float DARTS_BEGIN = 1.7f,
        DART = 0.32f,
        BLOW_GAP = 0.5f,
        MELT_GAP = 0.16f,
        SWELLING = 0.7f,
        HALO = 0.01f,
        WHITE = 5,
        STONE_HEIGHT = 0.98f,
        WEAPON_HEIGHT = 2.15f,
        RING_RADIUS = 1.9f,
        RING_SCALE = 0.52f,
        CRYSTAL_RADIUS = 1.45f,
        CAGE_RADIUS = 0.62f;

    static readonly View Afar = new(-38, 0.7f, 8.4f, 2.5f),
        Arrived = new(-10, 2.5f, 5.4f, WEAPON_HEIGHT),
        Gathered = new(24, 2.9f, 4.7f, WEAPON_HEIGHT),
        Struck = new(4, 1.9f, 2.9f, WEAPON_HEIGHT),
        Resting = new(-9, 1.55f, 4.9f, WEAPON_HEIGHT + 0.05f);

    static readonly Vector3 CrystalsAtRest = new(0, 0.8f, 0),
        BehindTheStage = new(0, 0, -100000);
    static readonly Color Dusk = new(0.42f, 0.45f, 0.58f),
        Evening = new(0.62f, 0.62f, 0.74f);

    [Scene]
    SceneObject _world,
        _rail,
        _eye,
        _weaponTurn,
        _aureole,
        _glory,
        _stoneTop;

    [Scene]
    Image _halo,
        _flash,
        _veil;

    [Scene]
    EnhanceRotation _crystals;

    [Scene]
    FunnelsWeaponController _lenses;

    [Scene]
    EnhanceAnimationEffect _magicRing,
        _flames,
        _petals,
        _pillar,
        _lanterns;

    ADV3dEncountBlur _streaks = null!;
    Model[] _weapon = [],
        _stage = [];
    View _view;
    Growth _growth;
    int _darts;

    void PrepareScene()
    {
        _animator.Name(START, Opening, GATHERING);
        _animator.Name(GATHERING, Gathering, BIRTH);
        _animator.Name(BIRTH, Birth, REST);
        _animator.Name(REST, () => new Sequence().At(0, OnComplete).For(this));
        ShellCameras.Film(_world, _eye, FIELD_OF_VIEW);
        _eye.Active = false; // the screen is still there
        _streaks = _eye.Add<ADV3dEncountBlur>();
        _streaks.Enabled = false;
        foreach (var part in (SceneObject[])[_weaponTurn, _aureole, _materialWeaponController.Object, _lenses.Object])
            part.Position = new(0, WEAPON_HEIGHT, 0);
        _lenses._scale = 0.01f;
        _lenses._raddius = 3;
        _crystals._raddius = CRYSTAL_RADIUS;
        _glory.Position = new(0, 0, -1.2f);
        _magicRing.Object.Position = new(0, 0, -0.5f);
        _stoneTop.Position = new(0, STONE_HEIGHT, 0);
        _crystals.Object.Position = CrystalsAtRest;
    }

    void SetScene(EnhanceContext context)
    {
        var data = context.data;
        _growth =
            data.materialWeapons is { Count: > 0 } ? Growth.LimitBreak
            : data.afterWeaponData?.Liberation > data.beforeWeaponData.Liberation ? Growth.Liberation
            : Growth.Evolution;
        _darts = context.assets.materialWeaponList.Count + context.assets.materialItemList.Count;
        _weapon = [.. context.assets.baseWeapon.AllBelow<Model>()];
        _crystals.Take(context.assets.stage, "crystal");
        _lenses.Take(context.assets.stage, "lens");
        _lenses.TakeBeams(context.assets.stage, "beam");
        _stage = [.. context.assets.stage.AllBelow<Model>()]; // without those
        foreach (var picture in _world.AllBelow<VeltoBillBoard>())
            picture.SetFrontPos(BehindTheStage);
    }

    // ---- the parts

    Tween Opening()
    {
        _eye.Active = true;
        Look(Afar);
        _veil.Color = Color.Black;
        _crystals.Spin(360, 26).Repeat();
        return new Sequence().Pause(1).For(this);
    }

    Tween Gathering()
    {
        OnActivateSkipButton();
        _magicRing.SetActive(true);
        _materialWeaponController._scale = 0.01f;
        _materialWeaponController._raddius = RING_RADIUS * 1.8f;
        var gap = _growth == Growth.LimitBreak ? BLOW_GAP : MELT_GAP;
        var full = DARTS_BEGIN + Math.Max(0, _darts - 1) * gap + DART;
        var line = new Sequence()
            .At(0, () => OnPlaySE((int)ENHANCE_ANIMATION_1))
            .With(_veil.FadeTo(0, 0.6f))
            .With(ViewTo(Arrived, 1.7f, Ease.OutCubic))
            .At(0.3f, _materialWeaponController.GrowTo(RING_SCALE, 0.9f, Ease.OutBack))
            .With(_materialWeaponController.WidenTo(RING_RADIUS, 0.9f, Ease.OutCubic))
            .At(0.3f, _materialWeaponController.Spin(90 + 60 * full, full, Ease.InOutSine))
            .At(0.9f, Shade(Color.White, Dusk, 0.8f))
            .At(DARTS_BEGIN, ViewTo(Gathered, full + SWELLING - DARTS_BEGIN, Ease.InOutSine));
        AddOwn(line);
        for (var i = 0; i < _darts; i++)
            AddDart(line, i, DARTS_BEGIN + i * gap);
        return line.At(full, () => OnPlaySE((int)ENHANCE_ANIMATION_3))
            .With(Brighten(0.3f, WHITE, SWELLING, Ease.InQuad))
            .With(_weaponTurn.ScaleTo(1.12f, SWELLING, Ease.InOutSine))
            .With(Whirl(0, 500, SWELLING, Ease.InQuad))
            .With(_halo.Object.ScaleTo(HALO * 1.5f, SWELLING, Ease.InQuad))
            .With(_halo.FadeTo(1, SWELLING))
            .At(full + SWELLING - 0.16f, _flash.FadeTo(1, 0.16f, Ease.InQuad))
            .For(this);
    }

    // The lenses of an evolution, the crystals that bind a weapon until it is set free.
    void AddOwn(Sequence line)
    {
        if (_growth == Growth.Evolution)
            line.At(0.7f, _lenses.GrowTo(1, 0.7f, Ease.OutBack))
                .With(_lenses.WidenTo(1.15f, 0.9f, Ease.OutCubic))
                .With(_lenses.Spin(200, 2.6f, Ease.InOutSine))
                .At(DARTS_BEGIN - 0.1f, () => _lenses.Shoot(_weaponTurn));
        if (_growth == Growth.Liberation)
            line.At(0.5f, _crystals.Object.MoveTo(new Vector3(0, WEAPON_HEIGHT - 0.1f, 0), 1, Ease.InOutCubic))
                .With(_crystals.WidenTo(CAGE_RADIUS, 1, Ease.InOutCubic));
    }

    // Into the middle of the weapon, which starts at the blow.
    void AddDart(Sequence line, int index, float time)
    {
        var model = _materialWeaponController.Held(index);
        var hit = time + DART;
        var isBlow = _growth == Growth.LimitBreak;
        line.At(time, model.MoveTo(_materialWeaponController.WayToMiddle(index, RING_RADIUS), DART, Ease.InCubic))
            .With(model.ScaleTo(isBlow ? 0.7f : 0.25f, DART, Ease.InQuad))
            .At(hit, () => Strike(model, isBlow))
            .With(Brighten(isBlow ? 3 : 1.4f, 0.3f, 0.3f, Ease.OutQuad))
            .With(Tween.Value(0.9f, 0.35f, 0.3f, alpha => _halo.Color = _halo.Color with { A = alpha }));
    }

    void Strike(SceneObject model, bool isBlow)
    {
        model.Active = false;
        if (!isBlow)
            return;
        OnPlaySE((int)ENHANCE_ANIMATION_2);
        _eye.Shake(0.28f, new(0.07f, 0.07f, 0), perSecond: 30);
        _weaponTurn.PunchScale(new(0.14f), 0.3f);
    }

    Tween Birth()
    {
        OnDeactivateSkipButton();
        Tween.Stop(_eye);
        Tween.Stop(_weaponTurn);
        _eye.Position = default;
        _flash.Color = Color.White;
        _veil.Color = default;
        _materialWeaponController.SetActive(false);
        _lenses.SetActive(false);
        SetShade(Color.White);
        _crystals.Object.Position = CrystalsAtRest;
        _magicRing.SetActive(false);
        _pillar.SetActive(true);
        _glory.Active = true;
        _glory.Scale = new(0.001f);
        _streaks.Enabled = true;
        OnPlaySE((int)ENHANCE_ANIMATION_4);
        Look(Struck);
        return new Sequence()
            .At(0.03f, () => _lanterns.SetActive(true)) // one after the other: each is built in this moment
            .At(0.06f, () => _flames.SetActive(_growth == Growth.LimitBreak))
            .At(0.06f, () => _petals.SetActive(_growth == Growth.Liberation))
            .At(0.05f, _flash.FadeTo(0, 0.55f))
            .With(ViewTo(Resting, 2.3f, Ease.OutCubic))
            .With(Streak(0.6f))
            .With(Brighten(WHITE, 0, 1, Ease.OutQuad))
            .With(Whirl(-540, 0, 1.9f, Ease.OutCubic))
            .With(_weaponTurn.ScaleTo(1.35f, 0.6f, Ease.OutBack))
            .With(Shade(Color.White, Evening, 1.2f))
            .With(_glory.ScaleTo(1, 0.7f, Ease.OutCubic))
            .With(_halo.Object.ScaleTo(HALO * 1.25f, 0.6f))
            .With(_halo.FadeTo(0.55f, 0.9f))
            .With(_crystals.WidenTo(CRYSTAL_RADIUS, 0.7f, Ease.OutBack))
            .At(0.7f, OnActivateSkipButton)
            .Pause(2.3f)
            .For(this);
    }

    // ---- what they are made of

    void Look(View view)
    {
        _view = view;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(view.Degrees));
        _rail.Position = new(sin * view.Distance, view.Height, cos * view.Distance);
        _aureole.Rotation = Turn.Degrees(0, view.Degrees, 0);
        _rail.LookAt(_world.ToWorld(new(0, view.Aim, 0)));
    }

    Tween ViewTo(View view, float seconds, Ease ease) =>
        Tween.Property(this, static show => show._view, static (show, now) => show.Look(now), view, seconds, ease, View.Mix);

    Tween Whirl(float from, float to, float seconds, Ease ease) =>
        Tween.Value(from, to, seconds, degrees => _weaponTurn.Rotation = Turn.Degrees(0, degrees, 0), ease);

    Tween Brighten(float from, float to, float seconds, Ease ease) => Tween.Value(from, to, seconds, SetBrightness, ease);

    void SetBrightness(float value)
    {
        foreach (var model in _weapon)
            model.Set("_VCValue", value);
    }

    Tween Shade(Color from, Color to, float seconds) =>
        Tween.Value(0, 1, seconds, done => SetShade(Color.Mix(from, to, done)), Ease.InOutSine);

    void SetShade(Color color)
    {
        foreach (var model in _stage)
            model.Set("_Color", color);
    }

    Tween Streak(float seconds) =>
        Tween
            .Value(
                1,
                0,
                seconds,
                left =>
                {
                    _streaks.SetWidth(left * 0.35f);
                    _streaks.SetStrength(left);
                }
            )
            .OnDone(() => _streaks.Enabled = false);
}
