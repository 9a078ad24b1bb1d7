namespace Velto;

/// <summary>Draws and puts away a story character's weapon: at once, or growing and shrinking in a glow.</summary>
public class ADV3dWeaponController : Component
{
    const float SHOW_DURATION = 0.4f,
        JOIN_DEALY = 0.05f,
        BACK_DURATION = 0.15f,
        HIDE_DURATION = 0.12f;
    const float OUTLINE_THICKNESS = 0.012f;
    const string COLOR_PROPERTY_NAME = "_Color",
        OUTLINE_COLOR_PROPERTY_NAME = "_OutlineColor",
        OUTLINE_PROPERTY_NAME = "_Outline";
    const string SHADER_NAME = Material.GLOWING;
    const float GrowSeconds = 0.25f,
        ShineSeconds = 0.1f,
        ShineEnd = -0.3f;
    static readonly Color GLOW_COLOR = new(0.6f, 0.9f, 0.5f),
        GLOW_OUTLINE_COLOR = new(0.95f, 1, 0.65f);
    static readonly Vector3 Tiny = new(0.001f);

    readonly Dictionary<SceneObject, EffectData> _effectDataDic = [];
    CharacterWeaponData? _weaponData;
    Material? _materialRight,
        _materialLeft;
    string _attachedShader = "";
    Vector3 _defaultScale;

    public Material? MaterialRight =>
        _materialRight = _materialRight.Live ?? GetMaterial(_weaponData?.WeaponRight, _weaponData?.IsGlove ?? false);
    public Material? MaterialLeft =>
        _materialLeft = _materialLeft.Live ?? GetMaterial(_weaponData?.WeaponLeft, _weaponData?.IsGlove ?? false);

    public void Setup(CharacterWeaponData weaponData)
    {
        _weaponData = weaponData;
        _defaultScale = weaponData.WeaponRight.Scale;
    }

    /// <summary>A pair of gloves is one model in each hand, of which that hand's part is switched on.</summary>
    public Material? GetMaterial(SceneObject? weapon, bool isGlove)
    {
        foreach (var model in weapon?.AllBelow<Model>(inactive: true) ?? [])
            if (!isGlove || model.Object.Active)
                return model.Materials.FirstOrDefault();
            else if (!weapon!.Name.Contains("prop_glove_"))
                Log.Error($"{weapon.Name}は、正しい状態ではありません。");
        return null;
    }

    public bool HasProperty(Material? material) =>
        material != null
        && material.Knows(COLOR_PROPERTY_NAME)
        && material.Knows(OUTLINE_COLOR_PROPERTY_NAME)
        && material.Knows(OUTLINE_PROPERTY_NAME);

    public bool SetupEffectWeapon()
    {
        if (MaterialRight.Live is not { } right)
        {
            Log.Error("MaterialRightが見つからない");
            return false;
        }
        _attachedShader = right.Shader;
        var materials = Hands().Select(static hand => hand.Material).ToList();
        materials.ForEach(static material => material.Shader = SHADER_NAME);
        if (materials.TrueForAll(HasProperty))
        {
            materials.ForEach(Rest);
            return true;
        }
        materials.ForEach(material => material.Shader = _attachedShader);
        Log.Error($"Shader : {SHADER_NAME}の指定プロパティが見つからない");
        return false;
    }

    IEnumerable<(SceneObject Weapon, Material Material)> Hands()
    {
        if (_weaponData is { IsGlove: true, WeaponLeft: { } left } && MaterialLeft.Live is { } material)
            yield return (left, material);
        yield return (_weaponData!.WeaponRight, MaterialRight!);
    }

    /// <summary>One sequence for each hand; null when it is shown at once.</summary>
    public List<Sequence>? ShowWeapon(bool enabledEffect, bool isPlaySE)
    {
        if (Loaded() is not { } weapon)
            return null;
        weapon.SetActive(true);
        if (!CanGlow(enabledEffect))
        {
            weapon.Reset();
            return null;
        }
        if (isPlaySE)
            ADV3dAudioManager.Instance.PlaySE(ADV3dDefine.SE_SHOW_WEAPON, false);
        return [.. Hands().Select(hand => ShowSequence(hand.Weapon, _defaultScale, hand.Material, isPlaySE))];
    }

    /// <inheritdoc cref="ShowWeapon"/>
    public List<Sequence>? HideWeapon(bool enabledEffect, bool isPlaySE)
    {
        if (Loaded() is not { } weapon)
            return null;
        if (!weapon.WeaponRight.ActiveInTree)
        {
            Log.Error($"武器が表示されていません。ShowWeapon後にHideWeaponを実行してください。{Object.Name}");
            return null;
        }
        if (!CanGlow(enabledEffect))
        {
            weapon.SetActive(false);
            return null;
        }
        if (isPlaySE)
            ADV3dAudioManager.Instance.PlaySE(ADV3dDefine.SE_HIDE_WEAPON, false);
        return [.. Hands().Select(hand => HideSequence(hand.Weapon, hand.Material, () => Restore(hand.Weapon, hand.Material)))];
    }

    CharacterWeaponData? Loaded()
    {
        if (_weaponData is null)
            Log.Error($"武器がロードされ、アタッチされていません。{Object.Name}");
        return _weaponData;
    }

    bool CanGlow(bool isWanted)
    {
        if (!isWanted || SetupEffectWeapon())
            return isWanted;
        Log.Error(LogUtils.ADV("武器演出の準備に失敗しました"));
        return false;
    }

    public Sequence ShowSequence(SceneObject weaponTF, Vector3 defaultScale, Material material, bool isPlaySE)
    {
        Rest(material);
        weaponTF.Scale = Tiny;
        var sequence = new Sequence().For(this).Then(weaponTF.ScaleTo(defaultScale, GrowSeconds, Ease.OutExpo));
        if (Shine(weaponTF) is { } shine)
            sequence.At(JOIN_DEALY, Pass(shine));
        return sequence
            .At(JOIN_DEALY, Glow(material, 0, 1, SHOW_DURATION, Ease.OutQuad))
            .Then(Glow(material, 1, 0, BACK_DURATION, Ease.InQuad));
    }

    public Sequence HideSequence(SceneObject weaponTF, Material material, Action onComplete)
    {
        var sequence = new Sequence().For(this).Then(Glow(material, 0, 1, HIDE_DURATION, Ease.OutQuad));
        sequence.Then(weaponTF.ScaleTo(Tiny, HIDE_DURATION, Ease.InExpo));
        if (Shine(weaponTF) is { } shine)
        {
            shine.complete = onComplete;
            sequence.With(Pass(shine));
        }
        else
            sequence.OnDone(onComplete);
        return sequence;
    }

    // The values of the glow at rest would paint the weapon black under its own shader.
    void Restore(SceneObject weapon, Material material)
    {
        Rest(material);
        material.Shader = _attachedShader;
        if (_attachedShader != SHADER_NAME)
            material.Forget(COLOR_PROPERTY_NAME, OUTLINE_PROPERTY_NAME);
        _weaponData!.SetActive(false);
        weapon.Scale = _defaultScale;
    }

    public EffectData GetEffectData(SceneObject weaponTF)
    {
        if (!_effectDataDic.TryGetValue(weaponTF, out var data))
            _effectDataDic[weaponTF] = data = new(weaponTF)
            {
                id = ADV3dDefine.EF_WEAPON_SHINING,
                isMute = true,
                duration = SHOW_DURATION,
            };
        return data;
    }

    EffectBase? Shine(SceneObject weapon) => ADV3dEffectManager.Instance.PlayEffect(GetEffectData(weapon));

    static Tween Pass(EffectBase shine) => shine.Object.MoveTo(new Vector3(0, 0, ShineEnd), ShineSeconds);

    static Tween Glow(Material material, float from, float to, float seconds, Ease ease) =>
        Tween.Value(from, to, seconds, share => Light(material, share), ease);

    static void Rest(Material material) => Light(material, 0);

    static void Light(Material material, float share)
    {
        material.Set(COLOR_PROPERTY_NAME, Color.Mix(Color.Black, GLOW_COLOR, share));
        material.Set(OUTLINE_COLOR_PROPERTY_NAME, Color.Mix(Color.White, GLOW_OUTLINE_COLOR, share));
        material.Set(OUTLINE_PROPERTY_NAME, OUTLINE_THICKNESS * share);
    }
}
