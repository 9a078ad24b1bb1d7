using static Velto.OutGameContentsType;
using static Velto.SEAudioDefine;
using AudioTag = Velto.VeltoAudioManager.AudioTag;

namespace Velto;

/// <summary>The music and sounds of the menus: each content has its own, and goes on with the same music where it can.</summary>
public class OutGameAudioManager : Singleton<OutGameAudioManager>
{
    const float FADE = 0.5f;

    public const string OUTGAME_COMMON_BGM = "bgm_common_002";
    public const string GACHA_BGM = "bgm_common_003";
    public const string GACHA_ANIMATION_BGM_1 = "bgm_common_004";
    public const string GACHA_ANIMATION_BGM_2 = "bgm_common_005";
    public const string GACHA_ANIMATION_BGM_3 = "bgm_common_006";
    public const string WEAPON_ENHANCE_BGM = "bgm_common_007";
    public const string WEAPON_EVOLUTION_BGM = "bgm_common_009";
    public const string CHARACTER_LIMIT_BREAK = "bgm_common_008";
    public const string SKILLTREE_BGM = "bgm_common_010";
    public const string LABYRINTH_MAP_BGM = "bgm_common_012";

    public static readonly string[] CULTIVATION_SE =
    [
        ENHANCE_SUCCESS,
        ENHANCE_BIG_SUCCESS,
        GAUGE_UP,
        LEVEL_UP,
        ENHANCE_ANIMATION_SE_1,
        ENHANCE_ANIMATION_SE_2,
        ENHANCE_ANIMATION_SE_3,
        ENHANCE_ANIMATION_SE_4,
    ];
    public static readonly string[] MAP_SE = [ENHANCE_SUCCESS, MAP_CITY_OPEN, MAP_LINE];
    public static readonly string[] GACHA_SE =
    [
        GACHA_1,
        GACHA_2,
        GACHA_3,
        GACHA_4,
        GACHA_5,
        GACHA_6,
        GACHA_7,
        GACHA_8,
        GACHA_REWARD_NORMAL,
        GACHA_REWARD_RARE,
        GACHA_REWARD_CHARACTER,
    ];
    public static readonly string[] TROPHY_SE = [MISSION_RECIEVE];
    public static readonly string[] HOME_SE = [HAPPY_BOX_RECIEVE, HAPPY_BOX_STEP_INTO_00, HOME_RECIEVE_HAPPY_BOX];

    public string GetBGMID(OutGameContentsType type) =>
        type switch
        {
            GachaTop or GachaDetail or GachaResult => GACHA_BGM,
            GachaAnim => GACHA_ANIMATION_BGM_1,
            CultivationMenu
            or WeaponEnhance
            or WeaponLimitBreak
            or WeaponDissolve
            or WeaponSell
            or OutGameContentsType.SkillTree
            or WeaponLiberate => WEAPON_ENHANCE_BGM,
            CharacterLimitBreak => CHARACTER_LIMIT_BREAK,
            WeaponEvolution => WEAPON_EVOLUTION_BGM,
            LabyrinthMap => LABYRINTH_MAP_BGM,
            _ => OUTGAME_COMMON_BGM,
        };

    public string[]? GetSEList(OutGameContentsType type) =>
        type switch
        {
            GachaTop or GachaDetail or GachaAnim or GachaResult => GACHA_SE,
            CultivationMenu or WeaponEnhance or WeaponLimitBreak or WeaponEvolution or WeaponLiberate or CharacterLimitBreak =>
                CULTIVATION_SE,
            Map => MAP_SE,
            Trophy => TROPHY_SE,
            Home => HOME_SE,
            _ => null,
        };

    // Whoever waits goes on without a sound that is missing.
    public void LoadBGM(OutGameContentsType type, Action? onComplete) => LoadBGM(GetBGMID(type), onComplete);

    public void LoadBGM(string id, Action? onComplete) => VeltoAudioManager.Instance.Load(id, AudioTag.OUTGAME, _ => onComplete?.Invoke());

    public void LoadSE(OutGameContentsType type, Action? onComplete) => LoadSE(GetSEList(type), onComplete);

    public void LoadSE(string[]? ids, Action? onComplete)
    {
        if (ids is not { Length: > 0 })
        {
            onComplete?.Invoke();
            return;
        }
        var left = ids.Length;
        foreach (var id in ids)
            VeltoAudioManager.Instance.Load(
                id,
                AudioTag.OUTGAME,
                _ =>
                {
                    if (--left == 0)
                        onComplete?.Invoke();
                }
            );
    }

    public void PlayBGM(OutGameContentsType type) => PlayBGM(GetBGMID(type));

    public void PlayBGM(string id) => VeltoAudioManager.Instance.PlayBGM(id, true, FADE, FADE);

    public bool IsBGMPlaying(string id) => VeltoAudioManager.Instance.IsPlayingBGM(id);

    public void StopBGM(Action? onComplete) => VeltoAudioManager.Instance.StopBGM(FADE, onComplete);

    protected override void AfterDestroy()
    {
        if (VeltoAudioManager.Instance.Live is not { } audio || VeltoSceneManager.IsOnTheWayTo(VeltoSceneManager.OUTGAME_SCENE_NAME))
            return; // the first day builds the menus anew for each step, and their music goes on
        // The menus may be back before the music has faded, and then need their sounds.
        audio.StopBGM(
            FADE,
            () =>
            {
                if (Instance == null)
                    audio.Unload(AudioTag.OUTGAME);
            }
        );
    }
}
