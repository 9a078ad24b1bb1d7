/*
 * Hides a character cell while its model loads and checks that one figure appears once it is shown
 * again, and that hiding it later keeps that same figure.
 */
namespace Velto.Tests;

public class Chara3dCellTests : DeliveredTest
{
    // His own model isn't there; a stand-in serves as well.
    protected override bool IsExpected(string error) => base.IsExpected(error) || error.StartsWith("【FALLBACK】");

    [Fact]
    public void WhoeverWasHiddenWhileHeLoadedComesWhenHeIsShownAgain()
    {
        // Delivers a model other than the one the cell asks for, so the figure comes from the
        // fallback whose error IsExpected lets pass.
        Deliver("CharacterShadow", "Character/Property/human_property", "chara/chara_human_999_L99_M99", "mot_human_sword_clips");
        var cell = Engine.Root.AddChild<Chara3dCell>();
        cell.Init(
            new UserCharacterData
            {
                AssetId = "chara_human_777_L00_M00",
                SkeletonType = CharacterDefine.SKELETON_HUMAN,
                Rarity = Rarity.R,
                AttackSpecialtyWeapon = WeaponCategory.SWORD,
            }
        );
        cell.Object.Active = false; // behind another popup
        Delivery.WaitForLoads();
        cell.Object.Active = true;
        Until(() => cell.Object.AllBelow<OutGameCharaController>().Any());
        Engine.Turn(2);
        var figure = Assert.Single(cell.Object.AllBelow<OutGameCharaController>());
        // M22 is the vertical scale in the world matrix, so the figure must be drawn large and not
        // at its bare model size.
        Assert.True(figure.Object.World.M22 > 100);

        cell.Object.Active = false;
        cell.Object.Active = true;
        Engine.Turn(2);
        Assert.Same(figure, Assert.Single(cell.Object.AllBelow<OutGameCharaController>()));
        // Showing the cell again must also leave the animator with something to play.
        Assert.NotEmpty(figure.CharaAnim.GetAnimator().Line);
    }
}
