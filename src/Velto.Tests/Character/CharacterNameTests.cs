namespace Velto.Tests;

public class CharacterNameTests : EngineTest
{
    [Theory]
    [InlineData("mot_human_sword_idle_loop", "idle_loop")]
    [InlineData("mot_human_sword_spAttack2", "special2")]
    [InlineData("mot_enem001_attack1", "attack1")]
    [InlineData("mot_boss001_spAttack3", "special3")]
    [InlineData("mot_skill-special-1", "special1")]
    public void AClipIsPlayedUnderItsKey(string clip, string key) => Assert.Equal(key, CharacterAssetUtility.ResolveAnimKeyName(clip));

    [Fact]
    public void GiantsMoveLikeHumans()
    {
        Assert.Equal(
            ["mot_human_common_talk_ready", "mot_human_common_talk_loop", "mot_human_common_talk_end"],
            CharacterAssetUtility.ResolveCommonClipName("talk_ready", "giant")
        );
        Assert.Null(CharacterAssetUtility.ResolveCommonClipName("idle", "human"));
        Assert.Equal("mot_human_sword_clips.dat", ABInfoResolver.GetAnimationClipsName("mot_giant_sword_attack1"));
        Assert.Equal(WeaponCategory.SWORD, CharacterDefine.ResolveWeaponCategory("prop_axe_303"));
        Assert.Equal("glove", CharacterDefine.ResolveWeaponType(WeaponCategory.NONE));
    }

    [Fact]
    public void GranderLooksComeWithTheFourthLimitBreak()
    {
        const string id = "chara_human_001_L00_m01";
        Assert.Equal("chara/chara_human_001_L00_m01_body_full.dat", ABInfoResolver.GetCharaFullIllustInfo(id, 3)!.assetBundleName);
        Assert.Equal("chara_human_001_L01_m01_body_full", ABInfoResolver.GetCharaFullIllustInfo(id, 4)!.assetName);
        Assert.Equal("chara/chara_human_001_L00_m01.dat", ABInfoResolver.GetCharaModelName(id, Rarity.SR, 4));
        Assert.Equal("chara/chara_human_001_L01_m01.dat", ABInfoResolver.GetCharaModelName(id, Rarity.SSR, 4));
        Assert.Equal("sword/prop_sword_301_thumb.dat", ABInfoResolver.GetPropItemThumbInfo("prop_sword_301")!.assetBundleName);
    }

    [Fact]
    public void AWrongIdIsReportedAndLoadsNothing()
    {
        Assert.Null(ABInfoResolver.GetCharaModelName("prop_sword", Rarity.N, 0));
        Assert.Equal("invalid chara model assetId : prop_sword", TakeError());
        Assert.Null(ABInfoResolver.GetPropModelName("sword"));
        Assert.Equal("カテゴリーの文字列が空です : sword", TakeError());
        Assert.Null(ABInfoResolver.GetStageInfo(""));
        Assert.Equal("assetIdが空です", TakeError());
    }

    [Theory]
    [InlineData("FIRE_1", "ef_ad_fire_00")]
    [InlineData("LIGHT_12", "ef_ad_light_11")]
    [InlineData("RAIN", "ef_ad_rain_00")]
    [InlineData("NONE", null)]
    public void ScriptsCountEffectsFromOne(string type, string? name) => Assert.Equal(name, ABInfoResolver.GetADVCommandEffectName(type));
}
