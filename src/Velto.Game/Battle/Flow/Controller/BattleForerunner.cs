using static Velto.ABInfoResolver;

namespace Velto;

/// <summary>Uses the pause before a battle's start to read what is sure to be needed: its stage, the player's own people and the common effects.</summary>
static class BattleForerunner
{
    /// <param name="scene">Holds the files for as long as it lives.</param>
    public static void Fetch(InGameSceneSettings settings, SceneRoot scene)
    {
        scene.Run(Effect.MakeReady());
        if (!Vessa.VessaManager.IsSetUp || string.IsNullOrEmpty(settings.QuestId) || settings.InGameType == InGameType.TUTORIAL)
            return;
        var files = FilesOf(settings).OfType<string>().Distinct().ToList();
        // What doesn't come now is asked for again by the start-up, which tells the player.
        VeltoAssetManager.Instance.PreDownload([.. files], _ => Hold(files, scene));
    }

    static void Hold(List<string> files, SceneRoot scene)
    {
        if (scene.IsDestroyed)
            return;
        foreach (var file in files.Where(Vessa.VessaManager.Caching.IsLatestAssetBundleCached))
            VeltoAssetManager.Instance.LoadAllAssets(file, scene.Object);
    }

    static IEnumerable<string?> FilesOf(InGameSceneSettings settings)
    {
        var works = ServiceContainer.WorkManager;
        if (works.UserQuestDataManager.GetData(settings.QuestId!) is { FieldId.Length: > 0 } quest)
            yield return GetStageInfo(quest.FieldId)?.assetBundleName;
        var party = works.UserDeckDataManager.GetData(settings.DeckId)?.CharacterList ?? [];
        foreach (var character in party.Where(static character => !string.IsNullOrEmpty(character?.AssetId)))
        {
            yield return GetCharaModelName(character.AssetId, character.Rarity, character.LimitBreak);
            foreach (
                var clip in CharacterAssetUtility.ResolveCommonClipNameList(InGameDefine.LOAD_COMMON_ANIM_LIST, character.SkeletonType)
            )
                yield return clip + ".dat";
            if (character.AttackWeapon is not { AssetId.Length: > 0 } weapon)
                continue;
            yield return GetPropModelName(weapon.AssetId);
            yield return GetAnimationClipsName($"mot_{character.SkeletonType}_{CharacterDefine.ResolveWeaponType(weapon.Category)}");
        }
        foreach (var effect in InGameDefine.REQUIRED_EFFECT_LIST)
            yield return GetEffectName(effect);
    }
}
