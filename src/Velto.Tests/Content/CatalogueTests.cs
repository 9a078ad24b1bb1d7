using Velto.Content;

namespace Velto.Tests;

public class CatalogueTests : EngineTest
{
    [Theory]
    [InlineData("chara/chara_human_001_L00_M00", 8500, 12500)]
    [InlineData("chara/chara_enem001_001_M01", 3000, 13000)]
    [InlineData("sword/prop_sword_301_sr_li", 200, 4500)]
    public void ModelsReadBackWithinTheirBudget(string path, int least, int most)
    {
        var bytes = Catalogue.All[path].Make();
        Assert.Equal(bytes, Catalogue.All[path].Make());
        var made = Bundle.Read(bytes, path).Get<Template>()!.Create();
        Assert.InRange(made.AllBelow<Model>().Sum(static model => model.Mesh!.Triangles), least, most);
    }

    [Fact]
    public void EveryMotionOfASetHasItsMarks()
    {
        var set = Bundle.Read(Catalogue.All["mot_human_sword_clips"].Make(), "set");
        foreach (var name in (string[])["attack1", "attack2", "attack3", "skill"])
            Assert.Equal(["hit", "done"], set.Get<Motion>($"mot_human_sword_{name}")!.Marks.Select(static mark => mark.Text));
    }
}
