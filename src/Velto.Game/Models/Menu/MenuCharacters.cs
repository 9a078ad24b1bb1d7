using Vessa;

namespace Velto;

/// <summary>Builds one of the player's characters for a menu, without the weapons of any deck.</summary>
public static class MenuCharacters
{
    /// <summary>None when it can't be built. It stands below <paramref name="parent"/> in size 1.</summary>
    /// <param name="limitBreak">Decides its looks.</param>
    public static async Routine<OutGameCharaController?> Create(
        IUserCharacterData character,
        int limitBreak,
        SceneObject parent,
        WeaponCategory stance = WeaponCategory.NONE,
        string? weaponAssetId = null,
        CommonAnimType[]? animations = null
    )
    {
        if (CharacterFactory.Instance.Live is not { } factory || string.IsNullOrEmpty(character.AssetId))
            return null;
        var info = CoreCharaCreateInfo.CreateHumanoidInfo(character, limitBreak, animations, weaponAssetId, stance);
        OutGameCharaController? made = null;
        await factory.CreateHumanoidChara<OutGameCharaController>(info, parent, Take);
        return made;

        void Take(OutGameCharaController? model, LoadError? error)
        {
            if (error is null)
                made = model;
            else
                Log.Error($"homeView character load error. code: {error.Code}, message: {error.Message}");
            made?.Setup();
        }
    }
}
