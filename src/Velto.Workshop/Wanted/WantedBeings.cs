using Velto.Server;
using static Velto.ABInfoResolver;
using static Velto.CharacterDefine;

namespace Velto.Workshop;

/// <summary>People and beasts: models, portraits, motions and voices.</summary>
sealed class WantedBeings : IWants
{
    const int FIRST_OF_BATTLE = 46,
        OF_ENEMIES = 16;
    public static readonly string[] Skeletons = [SKELETON_HUMAN, SKELETON_IRVANTHE, SKELETON_ZOO, SKELETON_GIANT],
        Weapons = ["sword", "axe", "lance", "bow", "sling", "wand", "glove"];

    public IEnumerable<Want> Of(GameData data) =>
        [
            .. Want.ByRows<CharacterMasterResponseData>(
                data,
                static row =>
                    [
                        .. Looks(row.asset_id, 0),
                        GetCharaQuestThumbInfo(row.asset_id),
                        .. Voices(row.voice_id, 1, Tools.VoiceNameList.Count),
                        .. Looks(row.asset_id, THRESHOLD_LIMIT_BREAK_LOOKS, Enum.Parse<Rarity>(row.rarity, ignoreCase: true)),
                        row.rarity == nameof(Rarity.SSR)
                            ? CharacterAssetUtility.GetSSRAnimationClipName(row.special_attack[0].skill_id, null)
                            : null,
                    ]
            ),
            .. Want.ByRows<EnemyMasterResponseData>(
                data,
                static row =>
                    [
                        .. Body(row.asset_id, row.skeleton_type),
                        GetCharaBustupThumbInfo(row.asset_id, 0),
                        row.skeleton_type.Contains(CHARA_BOSS) ? GetCharaHalfIllustInfo(row.asset_id, 0) : null,
                        .. Voices(row.voice_id, FIRST_OF_BATTLE, OF_ENEMIES),
                    ]
            ),
            .. Want.ByRows<NpcMasterResponseData>(
                data,
                static row => [.. Body(row.asset_id, row.skeleton_type), GetCharaFaceupThumbInfo(row.asset_id, 0)]
            ),
            .. Want.Always(
                Skeletons
                    .Concat(["enem001", "boss001"])
                    .SelectMany(static skeleton =>
                        (object?[])
                            [
                                // The delivery knows no capitals, the makers do.
                                GetFallbackCharaModelName(
                                    CharacterAssetUtility.GetFallbackCharaAssetId(skeleton).Replace("_l99", "_L99").Replace("_m99", "_M99")
                                ),
                                GetPropertyABInfo(skeleton),
                                $"Character/Property/{skeleton}_property",
                            ]
                    )
            ),
            .. Want.Always(
                Skeletons.SelectMany(static skeleton =>
                    Weapons.Select(weapon => GetAnimationClipsName($"mot_{skeleton}_{ResolveWeaponName(weapon)}"))
                )
            ),
            .. Want.Always(
                Skeletons.SelectMany(static skeleton =>
                    CharacterAssetUtility.ResolveCommonClipNameList(Enum.GetValues<CommonAnimType>(), skeleton)
                )
            ),
            .. Want.Always([nameof(CharacterShadow), nameof(RewardBox)]),
        ];

    public static object?[] Looks(string id, int limitBreak, Rarity rarity = Rarity.NONE) =>
        [
            GetCharaModelName(id, rarity, limitBreak),
            GetCharaFullIllustInfo(id, limitBreak),
            GetCharaHalfIllustInfo(id, limitBreak),
            GetCharaBustupThumbInfo(id, limitBreak),
            GetCharaFaceupThumbInfo(id, limitBreak),
        ];

    static object?[] Body(string id, string skeleton) =>
        [
            GetCharaModelName(id, Rarity.NONE, 0),
            GetPropertyABInfo(skeleton),
            IsBeastSkeleton(skeleton) ? GetAnimationClipsName($"mot_{skeleton}") : null,
        ];

    // Beasts have none.
    static IEnumerable<string> Voices(string? id, int first, int count) =>
        string.IsNullOrEmpty(id) ? [] : Enumerable.Range(first, count).Select(line => VoiceManager.ResolveAudioClipName(id, line));
}
