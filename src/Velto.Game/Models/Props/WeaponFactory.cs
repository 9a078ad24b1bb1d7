namespace Velto;

/// <summary>Builds a weapon to look at: its model where it has one, else its picture, which always faces the player.</summary>
public class WeaponFactory : Singleton<WeaponFactory>
{
    // As large as the models beside it.
    const float PictureUnitsPerPixel = 0.0055f;

    public static WeaponLayoutAdjusterBase DefaultAdjuster { get; } = new WeaponLayoutAdjuster();

    /// <param name="invoker">Destroying it cancels the load.</param>
    /// <param name="onComplete">Gets what may be moved and turned without disturbing the layout; null when the model is missing.</param>
    public async Routine Create(
        IWeaponData weapon,
        SceneObject? parent,
        SceneObject invoker,
        Action<SceneObject?>? onComplete,
        WeaponLayoutAdjusterBase? adjuster = null
    )
    {
        var made = WeaponUtil.Is2DProp(weapon)
            ? await Picture(weapon, parent ?? invoker)
            : await Modelled(weapon, parent ?? invoker, invoker, adjuster ?? DefaultAdjuster);
        onComplete?.Invoke(made);
    }

    /// <summary>All at once, each below the parent of the same number; they come back in that order too.</summary>
    public async Routine Create(
        IWeaponData[] weapons,
        SceneObject?[] parents,
        SceneObject invoker,
        Action<SceneObject?[]>? onComplete,
        WeaponLayoutAdjusterBase? adjuster = null
    )
    {
        var made = new SceneObject?[Math.Min(weapons.Length, parents.Length)];
        foreach (
            var running in Enumerable
                .Range(0, made.Length)
                .Select(i => Run(Create(weapons[i], parents[i], invoker, one => made[i] = one, adjuster)))
                .ToArray()
        )
            await running;
        onComplete?.Invoke(made);
    }

    static async Routine<SceneObject?> Picture(IWeaponData weapon, SceneObject parent)
    {
        var board = parent.AddChild<VeltoBillBoard>(weapon.AssetId);
        var isDone = false;
        board.Scale = new(PictureUnitsPerPixel);
        board.UpdateWeaponDetailImage(weapon.AssetId, (_, _) => isDone = true);
        await Wait.Until(() => isDone || board == null);
        return board.Object.Live;
    }

    static async Routine<SceneObject?> Modelled(
        IWeaponData weapon,
        SceneObject parent,
        SceneObject invoker,
        WeaponLayoutAdjusterBase adjuster
    )
    {
        SceneObject? model = null;
        await _Load(weapon.AssetId, invoker, loaded => model = loaded);
        if (model == null)
            return null;
        var container = new SceneObject(model.Name, parent);
        var transformer = model.Parent = new(model.Name, container);
        adjuster.ApplyTransform(weapon, transformer);
        return container.Live;
    }

    public static Routine _Load(string assetName, SceneObject invoker, Action<SceneObject?> onComplete) =>
        IsSSRBiometrics(assetName) ? PropFactory.Instance.CreateBioSSR(assetName, invoker, (bio, _) => onComplete(bio))
        : IsBio(assetName) ? PropFactory.Instance.CreateDisplayBio(assetName, invoker, onComplete)
        : PropFactory.Instance.CreateDisplayWeapon(assetName, invoker, onComplete);

    static bool IsBio(string assetName) => assetName.Contains("bio_", StringComparison.Ordinal);

    public static bool IsSSRBiometrics(string assetName) => IsBio(assetName) && assetName.Contains("ssr", StringComparison.Ordinal);
}
