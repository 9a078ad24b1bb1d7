using static Velto.GachaDefine;

namespace Velto.Workshop;

/// <summary>The film of a made-up draw, with a player who taps when he has seen enough.</summary>
public sealed class GachaHall : ServedPage
{
    const float LOOK = 0.9f,
        PAUSE = 0.7f;

    /// <summary>Something of everything.</summary>
    public static readonly (string What, string? Character)[] Ten =
    [
        ("weapon-sword-harbour-issue", null),
        ("weapon-shield-tea-tray", null),
        ("weapon-bow-overheard", "character-fenn"),
        ("weapon-axe-second-best-axe", null),
        ("weapon-lance-boathook-long", null),
        ("weapon-wand-ninth-hour-staff", "character-vela"),
        ("weapon-bio-retired-post-pigeon", null),
        ("weapon-wand-night-light", null),
        ("weapon-glove-missing-pair", null),
        ("weapon-sword-weathervane", null),
    ];

    /// <summary>Weapons and items by their ids, or kinds of points; a weapon with who comes with it.</summary>
    public (string What, string? Character)[] Drawn { get; set; } = [];
    public GachaLabelType Label { get; set; }

    /// <summary>Begins with this state, as if everything before it had been skipped.</summary>
    public GachaAnimationState From { get; set; }
    public bool IsOver { get; private set; }

    GachaAnimationController _clock = null!;
    GachaFacilityController _facility = null!;

    protected override IEnumerable<string?> Needs() =>
        [
            "stage_gacha",
            "stage_gacha_tablets",
            "ef/ef_ga_",
            "ef/ef_cm_sunlight_00",
            "motion/",
            "Character",
            "se_",
            .. Prizes(Drawn).SelectMany(FilesOf),
        ];

    static IEnumerable<string?> FilesOf(IGachaRewardData prize)
    {
        if (prize.CharacterReward is { } who)
        {
            yield return ABInfoResolver.GetCharaModelName(who.AssetId, who.Rarity, 0);
            yield return ABInfoResolver.GetCharaFullIllustInfo(who.AssetId, 0)?.assetBundleName;
            yield return ABInfoResolver.GetAnimationClipsName(
                $"mot_{who.SkeletonType}_{CharacterDefine.ResolveWeaponType(who.AttackSpecialtyWeapon)}"
            );
        }
        if (prize.WeaponReward is { } weapon)
            yield return WeaponUtil.Is2DProp(weapon)
                ? ABInfoResolver.GetPropDetailInfo(weapon.AssetId)?.assetBundleName
                : ABInfoResolver.GetPropModelName(weapon.AssetId);
        if (prize.ItemReward is { } item)
            yield return ABInfoResolver.GetPropItemThumbInfo(item.AssetId)?.assetBundleName;
    }

    protected override async Routine Load()
    {
        var hall = GachaAnimationManager.Instance;
        hall.InstantiateAndSetupGachaFacility(null);
        hall.SetResultPageDelegate(() => IsOver = true);
        await hall.DataLoadAndPlayAnimation(Prizes(Drawn), Label, () => IsOver = true);
        _clock = Engine.Current.Root.AllBelow<GachaAnimationController>().First();
        _facility = Engine.Current.Root.AllBelow<GachaFacilityController>().First();
        if (From != GachaAnimationState.NONE)
            _clock.ChangeClip(From, 0);
        Run(Watch());
    }

    /// <summary>As a draw would have brought them to the player who is logged in.</summary>
    public static IGachaRewardData[] Prizes((string, string?)[] drawn) => [.. drawn.Select(Prize)];

    static IGachaRewardData Prize((string What, string? Character) one, int number)
    {
        var isWeapon = one.What.StartsWith("weapon-", StringComparison.Ordinal);
        var isItem = one.What.StartsWith("item-", StringComparison.Ordinal);
        return new GachaDtoConverter().ConvertGachaDrawRewardsResponse(
            new()
            {
                weapon_id = isWeapon ? one.What : "",
                item_id = isItem ? one.What : "",
                type = isWeapon || isItem ? "" : one.What,
                character_id = one.Character ?? "",
                is_new = number % 3 == 0,
                quantity = 1 + number * 10,
            }
        );
    }

    async Routine Watch()
    {
        while (!IsOver)
        {
            await Wait.Until(() => IsOver || IsWaiting);
            await Wait.Seconds(_clock.GetNormalizeTime() >= 1 ? LOOK : PAUSE);
            if (!IsOver && IsWaiting)
                _facility.OnScreenTappedDelegate();
            await Wait.Seconds(PAUSE);
        }
    }

    bool IsWaiting =>
        _clock.GetCurrentGachaAnimationState() switch
        {
            GachaAnimationState.GACHA_STANDBY or GachaAnimationState.GACHA_STANDBY_MULTI => true,
            GachaAnimationState.GACHA_REWARD_SHORT or GachaAnimationState.GACHA_CHARA_RESULT => _clock.GetNormalizeTime() >= 1,
            _ => false,
        };
}

static class GachaHallSamples
{
    [Sample]
    static void Ten(GachaHall page, string[] words) => Begin(page, words, GachaHall.Ten);

    [Sample]
    static void Plain(GachaHall page, string[] words) => Begin(page, words, ("weapon-sword-letter-opener", null));

    [Sample]
    static void Character(GachaHall page, string[] words) => Begin(page, words, ("weapon-sword-high-water-mark", "character-aria"));

    [Sample]
    static void Things(GachaHall page, string[] words) =>
        Begin(
            page,
            words,
            ("weapon-lance-washing-line-prop", null),
            ("weapon-bow-cloudline", null),
            ("weapon-mant-wardens-half-cape", null),
            ("weapon-bio-gull-of-good-intent", null)
        );

    [Sample]
    static void Points(GachaHall page, string[] words) =>
        Begin(page, words, ("gold", null), ("gacha_ticket", null), ("stone", null), ("item-tin-of-elbow-grease", null));

    /// <param name="words">The state to begin with.</param>
    static void Begin(GachaHall page, string[] words, params (string, string?)[] drawn)
    {
        page.Drawn = drawn;
        if (words is [var state, ..])
            page.From = Enum.Parse<GachaAnimationState>(state);
    }
}
