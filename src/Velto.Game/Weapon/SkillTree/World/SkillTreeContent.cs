namespace Velto;

/// <summary>What surrounds the nodes: the painted tree, crystals that turn slowly about it, and a sky that breathes.</summary>
public class SkillTreeContent : Component
{
    /// <summary>The side of the square in which the tree is painted.</summary>
    public const float PICTURE_SIDE = 1.4f;

    const string PICTURE = "_MainTex",
        TINT = "_Color",
        LIGHT = "_VCValue",
        SHADER = "Velto/Common/TransparentCullOffPlain";
    const float DIM = 1,
        BRIGHT = 4,
        FLASH = 8,
        CRYSTAL_LIGHT = 2.4f;

    [Scene]
    Model _mahojin,
        _bg,
        _crystal;

    [Scene]
    SceneObject _crystalAnchor;

    protected override void OnWake()
    {
        Dress(_bg, SkillTreeScenery.Sky(), 3000);
        Dress(_crystal, SkillTreeScenery.Crystals(), 3001);
        Dress(_mahojin, SkillTreeScenery.Plane(), 3002);
        _crystal.Set(LIGHT, CRYSTAL_LIGHT);
    }

    // Unseen until it has its picture.
    static void Dress(Model model, Mesh mesh, int queue)
    {
        model.Mesh = mesh;
        model.Materials = [new Material { Shader = SHADER, Queue = queue }];
        model.Visible = false;
    }

    protected override void OnFirstFrame()
    {
        RotateCrystal();
        BlinkBg();
    }

    protected override void OnDestroyed()
    {
        Tween.Stop(_bg);
        foreach (var model in (ReadOnlySpan<Model>)[_mahojin, _bg, _crystal])
        {
            model.Mesh?.Destroy();
            foreach (var material in model.Materials)
                material.Destroy();
        }
    }

    // ---- pictures

    /// <summary>Painted in its own colours, whatever the weapon's attribute.</summary>
    public void SetMahojinTexture(Texture? tex, Attribute attr) => Show(_mahojin, tex, Color.White);

    public void SetBgTexture(Texture? tex, Attribute attr) => Show(_bg, tex, SkillTreeNodeUtils.GetCrystalColor(attr));

    public void SetCrystalTexture(Texture? tex, Attribute attr) => Show(_crystal, tex, SkillTreeNodeUtils.GetCrystalColor(attr));

    static void Show(Model model, Texture? picture, Color tint)
    {
        foreach (var material in model.Materials)
        {
            material.Set(PICTURE, picture);
            material.Set(TINT, tint);
        }
        model.Visible = picture is not null;
    }

    // ---- motion

    /// <summary>One degree a second, for ever.</summary>
    public void RotateCrystal() => _crystalAnchor.TurnTo(360, 360, Ease.Linear).Repeat();

    public void BlinkBg()
    {
        Tween.Stop(_bg);
        _bg.Set(LIGHT, DIM);
        Light(BRIGHT, 4, Ease.InSine).Repeat(back: true);
    }

    /// <summary>The sky holds its breath while light gathers, and then blazes until the next <see cref="BlinkBg"/>.</summary>
    public void CompleteAnimation()
    {
        Tween.Stop(_bg);
        _bg.Set(LIGHT, DIM);
        new Sequence().At(0, Light(0, 0.2f, Ease.InSine)).At(1.1f, Light(FLASH, 0.5f, Ease.OutExpo));
    }

    Tween Light(float to, float seconds, Ease ease) =>
        Tween.Property(
            _bg,
            static bg => bg.Materials[0].Get(LIGHT).X,
            static (bg, value) => bg.Set(LIGHT, value),
            to,
            seconds,
            ease,
            float.Lerp
        );
}
