using static Velto.GachaDefine;

namespace Velto;

/// <summary>Which light stands around a person of each rarity.</summary>
public class GachaRewardCharacterModel
{
    readonly Dictionary<Rarity, string> _haloEffectDic = new()
    {
        [Rarity.NONE] = CHARA_REWARD_HALO_EFFECT_NONE_TO_R,
        [Rarity.N] = CHARA_REWARD_HALO_EFFECT_NONE_TO_R,
        [Rarity.R] = CHARA_REWARD_HALO_EFFECT_NONE_TO_R,
        [Rarity.SR] = CHARA_REWARD_HALO_EFFECT_SR,
        [Rarity.SSR] = CHARA_REWARD_HALO_EFFECT_SSR,
    };

    public IReadOnlyDictionary<Rarity, string> HaloEffectDic => _haloEffectDic;
}
