using Velto.Content;

namespace Velto.Tests;

public class CatalogueTests : EngineTest
{
    [Theory]
    [InlineData("chara/chara_human_001_L00_M00", 8500, 12500)]
    [InlineData("chara/chara_boss003_002_M06", 3000, 13000)]
    [InlineData("sword/prop_sword_001_r_wa", 200, 4500)]
    [InlineData("CharacterShadow", 2, 2)]
    public void ModelsReadBackWithinTheirBudget(string path, int least, int most)
    {
        var bytes = Catalogue.Find(path)!.Make();
        var made = Bundle.Read(bytes, path).Get<Template>()!.Create();
        Assert.InRange(made.AllBelow<Model>().Sum(static model => model.Mesh!.Triangles), least, most);
    }

    [Theory]
    [MemberData(nameof(Stages))]
    public void StagesStayWithinTheirBudget(string id) => Assert.InRange(Places.Make(id).Triangles, 5000, 45000);

    public static TheoryData<string> Stages => [.. Places.Visited];

    [Theory]
    [InlineData("stage_battle_001_M00", "Stages/Garden", "Stages/Scenery", "Stages/Temple")]
    [InlineData("chara/chara_npc_005_L00_M00", "People/Cast/Aria", "People/Hair", "People/Cast/Rolf")]
    [InlineData("bgm_title", "Music/bgm_title.score", "Music/Band", "Music/bgm_battle_002.score")]
    public void AnEntryDependsOnItsMakersAndNotOnItsNeighbours(string path, string own, string shared, string neighbours)
    {
        var sources = Stamp.SourcesOf(Catalogue.Get(path)).ToArray();
        Assert.Equal((true, true, false), (sources.Contains(own), sources.Contains(shared), sources.Contains(neighbours)));
    }

    [Fact]
    public void TheSameIsMadeEveryTime() =>
        Assert.Equal(Catalogue.Find("chara/chara_enem001_001_M02")!.Make(), Catalogue.Find("chara/chara_enem001_001_M02")!.Make());

    /// <summary>The game adds an ending to a name of its data; the maker must find the way back.</summary>
    [Theory]
    [InlineData("chara/chara_human_001_L01_M00_thumb_bust")]
    [InlineData("wand/prop_wand_002_sr_da_detail")]
    [InlineData("rope/item_rope_03_thumb")]
    [InlineData("event_violet_top_title")]
    [InlineData("map_lysse_open")]
    [InlineData("gacha_gacha-set-tide")]
    public void PicturesAreFoundByTheNameOfTheirOwner(string path) => Assert.True(Catalogue.Find(path)!.IsPicture);

    [Fact]
    public void WhatNobodyMakesIsNotFound() => Assert.Null(Catalogue.Find("chara/chara_human_001_L00_M00_hat"));

    [Fact]
    public void EveryMotionOfASetHasItsMarks()
    {
        var set = Bundle.Read(Catalogue.All["mot_human_sword_clips"].Make(), "set");
        foreach (var name in (string[])["attack1", "attack2", "attack3", "skill"])
            Assert.Equal(["hit", "done"], set.Get<Motion>($"mot_human_sword_{name}")!.Marks.Select(static mark => mark.Text));
    }

    [Theory]
    [InlineData("se_cmn_tap_00_embed", 0.05f, 0.6f)]
    [InlineData("voice_boy_72", 0.5f, 1)]
    [InlineData("me_common_002", 3, 8)]
    public void SoundsCanBePlayed(string path, float shortest, float longest) =>
        Assert.InRange(Bundle.Read(Catalogue.Find(path)!.Make(), path).Get<Sound>()!.Length, shortest, longest);
}
