using static Velto.GachaDefine;

namespace Velto;

/// <summary>Which light stands around a thing of each rarity.</summary>
public class GachaRewardModel
{
    readonly Dictionary<Rarity, string> _haloEffectDic = new()
    {
        [Rarity.NONE] = REWARD_HALO_EFFECT_NONE_TO_R,
        [Rarity.N] = REWARD_HALO_EFFECT_NONE_TO_R,
        [Rarity.R] = REWARD_HALO_EFFECT_NONE_TO_R,
        [Rarity.SR] = REWARD_HALO_EFFECT_NONE_TO_SR,
        [Rarity.SSR] = REWARD_HALO_EFFECT_NONE_TO_SSR,
    };

    public IReadOnlyDictionary<Rarity, string> HaloEffectDic => _haloEffectDic;
}
