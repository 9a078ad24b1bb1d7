using static Velto.EnhanceAnimationDefine;

namespace Velto;

/// <summary>Loads the stage, the models, the sounds and the effects of the show.</summary>
public class EnhanceAssets : Component
{
    public const string STAGE_ASSETID = "stagecultivation.dat";

    public SceneObject stage = null!,
        baseWeapon = null!;
    public readonly List<SceneObject> materialWeaponList = [],
        materialItemList = [];

    int _loaded,
        _total;
    bool _loadError;

    /// <param name="callback">Gets false as soon as a model is missing; a sound or an effect may be.</param>
    public void Load(CultivationAnimationData data, Action<bool>? callback) => Run(LoadAll(data, callback));

    async Routine LoadAll(CultivationAnimationData data, Action<bool>? callback)
    {
        LoadStage();
        LoadWeapon(data.baseWeapon, null, null, made => baseWeapon = made);
        foreach (var weapon in data.materialWeapons ?? [])
            LoadWeapon(weapon, Object, new WeaponLayoutAdjusterEnhance(), materialWeaponList.Add);
        foreach (var item in data.materialItems ?? [])
        {
            _total++;
            ItemFactory.Instance.Create(item, Object, made => Take(made, materialItemList.Add));
        }
        foreach (var sound in ENHANCE_SOUNDS_SOURCE.Values)
        {
            _total++;
            VeltoAudioManager.Instance.Load(sound, VeltoAudioManager.AudioTag.OUTGAME, _ => _loaded++);
        }
        _total++;
        Run(LoadEffects());
        await Wait.Until(() => _loaded >= _total || _loadError);
        callback?.Invoke(!_loadError);
    }

    void LoadStage()
    {
        _total++;
        Run(Fetch());

        async Routine Fetch()
        {
            var request = VeltoAssetManager.Instance.LoadAsset(STAGE_ASSETID, null, Object);
            await Wait.Until(() => request.IsDone);
            Take(
                this.InstantiateAsset(request.GetAsset<Template>()),
                made =>
                {
                    stage = made;
                    stage.Parent = Object; // goes with the show, also when something else is missing
                    stage.SetLayer(Object.Layer);
                }
            );
        }
    }

    void LoadWeapon(IWeaponData weapon, SceneObject? parent, WeaponLayoutAdjusterBase? adjuster, Action<SceneObject> keep)
    {
        _total++;
        Run(WeaponFactory.Instance.Create(weapon, parent, Object, made => Take(made, keep), adjuster));
    }

    async Routine LoadEffects()
    {
        await EffectLoader.TryLoad([.. ENHANCE_ANIMATION_EFFECTS_SOURCE.Values]);
        _loaded++;
    }

    void Take(SceneObject? made, Action<SceneObject> keep)
    {
        if (made.Live is not { } loaded)
        {
            _loadError = true;
            return;
        }
        keep(loaded);
        _loaded++;
    }
}
