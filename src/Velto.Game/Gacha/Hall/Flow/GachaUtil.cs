using static Velto.GachaDefine;

namespace Velto;

/// <summary>Names of the hall's states, and the order of rarities.</summary>
public static class GachaUtil
{
    /// <summary>"GachaIntroMulti" for GACHA_INTRO_MULTI, whatever language the player's machine speaks.</summary>
    public static string GetGachaAnimationStateString(GachaAnimationState state) =>
        string.Concat(state.ToString().Split('_').Select(static word => word[..1] + word[1..].ToLowerInvariant()));

    public static Rarity GetNextRarity(Rarity currentRarity) => currentRarity == Rarity.SSR ? Rarity.SSR : currentRarity + 1;
}
