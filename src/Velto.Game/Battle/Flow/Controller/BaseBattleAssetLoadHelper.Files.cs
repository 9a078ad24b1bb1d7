/*
 * Works out the names of the files that a battle needs, without fetching them. FilesOf gives the
 * whole download: models, motions, voices, music, sounds and effects. ModelFilesOf gives the part
 * for the stage and the fighters, which the loading side also uses by itself to read those files
 * ahead. Lookups may yield null for something unknown; both lists drop such entries and repeated
 * names at their end. The player party must be in BattleWork before either is called.
 */
using static Velto.ABInfoResolver;

namespace Velto;

public partial class BaseBattleAssetLoadHelper
{
    /// <summary>
    /// Players and ordinary enemies are filtered by this test, so a new boss voice must be added
    /// here or it will be listed for them too.
    /// </summary>
    protected static bool IsBossVoice(BattleVoice voice) =>
        voice is BattleVoice.BOSS_POWER_UP1 or BattleVoice.BOSS_POWER_UP2 or BattleVoice.BOSS_APPEAR;

    /// <summary>
    /// The player's own characters get all voices except those of bosses, other people's only the
    /// ones in OTHER_PLAYER_VOICE_LIST. A voice outside that list isn't fetched ahead for them.
    /// </summary>
    public virtual List<string> GetPredownloadPlayerVoiceAssets(BattleCharacter[] playerCharacters) =>
        [
            .. playerCharacters.SelectMany(static character =>
                VoiceFiles(
                    character,
                    character.BattleUser.IsMyUser
                        ? Enum.GetValues<BattleVoice>().Where(static voice => !IsBossVoice(voice))
                        : InGameVoiceManager.OTHER_PLAYER_VOICE_LIST
                )
            ),
        ];

    public virtual List<string> GetPreDownloadHumanoidBossVoiceAssets(BattleCharacter[] enemyHumanoidCharas) =>
        EnemyVoiceFiles(enemyHumanoidCharas, withBossVoices: true);

    /// <summary>
    /// Enemies without a voice id are skipped, as no file name can be made for them. Ordinary
    /// voices in the list pass for the rest; a boss voice needs both withBossVoices and an enemy
    /// that is a boss, so a common enemy doesn't get BOSS_APPEAR even when the flag is set.
    /// </summary>
    protected static List<string> EnemyVoiceFiles(BattleCharacter[] enemies, bool withBossVoices) =>
        [
            .. enemies
                .Where(static enemy => !string.IsNullOrEmpty(enemy.VoiceId))
                .SelectMany(enemy =>
                    VoiceFiles(
                        enemy,
                        InGameVoiceManager.HUMANOID_BOSS_VOICE_LIST.Where(voice =>
                            !IsBossVoice(voice) || withBossVoices && enemy.IsEnemyBoss()
                        )
                    )
                ),
        ];

    /// <summary>
    /// The voice enters the name as its number: id "v01" and value 7 give "v01_7.dat". Renumbering
    /// BattleVoice would point to other files.
    /// </summary>
    static IEnumerable<string> VoiceFiles(BattleCharacter character, IEnumerable<BattleVoice> voices) =>
        voices.Select(voice => $"{character.VoiceId}_{(int)voice}.dat");

    /// <summary>Of all waves that are still to be fought, each once.</summary>
    public List<string> FilesOf(Stage stage)
    {
        BattleCharacter[] players = [.. BattleWork.PlayerParty.GetBattleCharacters(true)];
        var enemies = EnemiesOf(stage);
        // These are ids, some of them possibly null or empty. Each usable one gives a sound file
        // below, and music gives its property file as well.
        string?[] sounds =
        [
            stage.BgmId,
            .. stage.Waves.Select(static wave => wave.BgmId),
            .. InGameDefine.DEFAULT_ME_LIST,
            .. InGameDefine.DEFAULT_SE_LIST,
        ];
        string?[] files =
        [
            .. ModelFilesOf(stage),
            .. GetPredownloadPlayerVoiceAssets(players),
            .. GetPreDownloadHumanoidBossVoiceAssets(Array.FindAll(enemies, IsHumanoid)),
            .. sounds.Where(static id => !string.IsNullOrEmpty(id)).Select(static id => id + ".dat"),
            .. sounds.OfType<string>().Where(VeltoAudioManager.IsMusic).Select(PropertyFile),
            .. InGameDefine.INIT_EFFECT_LIST.Concat(InGameDefine.REQUIRED_EFFECT_LIST).Select(GetEffectName),
        ];
        // Waves often share enemies or music, so repeated names are removed here.
        return [.. files.OfType<string>().Distinct()];
    }

    /// <summary>The stage and the fighters with their motions, in the order in which they are built.</summary>
    IEnumerable<string> ModelFilesOf(Stage stage)
    {
        string?[] files =
        [
            GetStageInfo(stage.FieldId)?.assetBundleName,
            PropertyFile(stage.FieldId),
            .. EnemiesOf(stage).SelectMany(EnemyFiles),
            .. BattleWork.PlayerParty.GetBattleCharacters(true).SelectMany(PlayerFiles),
        ];
        // A name stays where it first turns up, which keeps the order of building.
        return files.OfType<string>().Distinct();
    }

    /// <summary>
    /// The dead are left out, which matters when a battle is taken up again: with three beaten
    /// enemies in wave one and two living in wave two, files are listed for two.
    /// </summary>
    static BattleCharacter[] EnemiesOf(Stage stage) =>
        [.. stage.Waves.SelectMany(static wave => wave.EnemyParty.GetBattleCharacters(true)).Where(static enemy => enemy.IsAlive())];

    static bool IsHumanoid(BattleCharacter character) => CharacterDefine.IsHumanoidSkeleton(character.SkeletonType);

    static IEnumerable<string?> PlayerFiles(BattleCharacter player)
    {
        yield return GetCharaModelName(player.AssetId, player.Rarity, player.LimitBreak);
        yield return GetCharaHalfIllustInfo(player.AssetId, player.LimitBreak)?.assetBundleName;
        if (player.AttackWeapon is { } weapon)
            yield return GetPropModelName(weapon.AssetId);
        // Only an SSR character with a special attack has a motion file for it.
        if (player is { Rarity: Rarity.SSR, SpecialAttack: { } special })
            yield return SpecialMotionFile(special);
        // Without a weapon the player moves as if with gloves, so there is still a set of clips to
        // fetch.
        foreach (var file in HumanoidFiles(player, player.AttackWeapon?.Category ?? WeaponCategory.GLOVE))
            yield return file;
        // Ends here for a missing companion weapon as well as for one below SSR; past this point
        // its asset id is known.
        if (player.BioWeapon is not { Rarity: Rarity.SSR, AssetId: var companion })
            yield break;
        yield return GetPropModelName(companion);
        // The second and third parts of the id name the motion: "a_dog_012" gives
        // "motion/mot_dog_012_idle.dat" and the property id "dog_012". With fewer than three parts
        // only the model is listed, and the error is logged.
        if (companion.Split('_') is [_, var kind, var number, ..])
        {
            yield return $"motion/mot_{kind}_{number}_idle.dat";
            yield return PropertyFile($"{kind}_{number}");
        }
        else
            Log.Error("SkeletonType is Invalid : BioWeapon AssetID = " + companion);
    }

    static IEnumerable<string?> EnemyFiles(BattleCharacter enemy)
    {
        yield return GetCharaModelName(enemy.AssetId, enemy.Rarity, 0);
        // Only a boss with a special skill needs the half illustration. The skill sets may have
        // empty places, hence the null check.
        if (enemy.IsEnemyBoss() && Array.Exists(enemy.EnemySkillSets, static skill => skill?.SkillType == SkillType.SPECIAL))
            yield return GetCharaHalfIllustInfo(enemy.AssetId, enemy.LimitBreak)?.assetBundleName;
        // Other skeletons have one clip file and one property file each. They stop here, because
        // what follows depends on humanoid motions and weapons.
        if (!IsHumanoid(enemy))
        {
            yield return PropertyFile(enemy.SkeletonType);
            yield return $"mot_{enemy.SkeletonType}_clips.dat";
            yield break;
        }
        // The length test also fails for null, so a special without a motion id adds no file.
        if (enemy.IsEnemyBoss() && enemy.SpecialAttack is { MotionAssetId.Length: > 0 } special)
            yield return SpecialMotionFile(special);
        foreach (var file in HumanoidFiles(enemy, CategoryOf(enemy.AttackWeaponAssetId)))
            yield return file;
    }

    static IEnumerable<string?> HumanoidFiles(BattleCharacter character, WeaponCategory weapon)
    {
        if (!string.IsNullOrEmpty(character.EffectWeaponAssetId))
            yield return GetPropModelName(character.EffectWeaponAssetId);
        // Each common motion is a file of its own.
        foreach (var clip in CharacterAssetUtility.ResolveCommonClipNameList(InGameDefine.LOAD_COMMON_ANIM_LIST, character.SkeletonType))
            yield return clip + ".dat";
        // Skeleton and weapon type together choose the clips, so two characters alike in both
        // share this file.
        yield return GetAnimationClipsName($"mot_{character.SkeletonType}_{CharacterDefine.ResolveWeaponType(weapon)}");
    }

    /// <summary>
    /// Gives null if nothing is known of the id; the callers' lists drop it.
    /// </summary>
    static string? PropertyFile(string? id) => GetPropertyABInfo(id)?.assetBundleName;

    static string SpecialMotionFile(ISkillData skill) =>
        CharacterAssetUtility.GetSSRAnimationClipName(skill.SkillId, skill.MotionAssetId) + ".dat";

    /// <summary>
    /// Reads the second part of the asset id, ignoring case: "x_glove_1" gives GLOVE. No id at all
    /// means NONE, while GLOVE is the fallback for an id whose second part can't be read as a
    /// category.
    /// </summary>
    static WeaponCategory CategoryOf(string? weaponAssetId) =>
        string.IsNullOrEmpty(weaponAssetId)
            ? WeaponCategory.NONE
            : EnumUtils.Parse(weaponAssetId.Split('_').GetSafeValue(1), ignoreCase: true, WeaponCategory.GLOVE);
}
