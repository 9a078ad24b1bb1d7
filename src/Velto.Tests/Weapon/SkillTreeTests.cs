/*
 * Opens the skill tree as a player would and drives it by wheel, drag and tap, then compares the
 * scenery, the client's weapon data and the server's player. OpenTree brings up the tree of the
 * weapon that Seasoned finds, and Choose taps a node and waits for its question. Seasoned looks
 * its weapon up anew at each use and needs exactly one with learnt nodes, so it can be used only
 * until the reset has emptied that weapon's tree.
 */
namespace Velto.Tests;

/// <summary>A tree that is explored and learnt by the screens, against the real services.</summary>
public class SkillTreeTests() : VeteranTest("2027-03-10")
{
    static WorkManager Works => ServiceContainer.WorkManager;

    static SkillTreeCameraController Camera => Engine.Current.Root.AllBelow<SkillTreeCameraController>().Single();

    /// <summary>The one that has learnt something: a shield that knows the four nodes of its trunk.</summary>
    static UserWeaponData Seasoned => Works.UserWeaponDataManager.GetAllDataList().Single(static weapon => weapon.SkillTreeIds is [_, ..]);

    /// <summary>
    /// Widens what the base class lets pass by errors about textures that do not load, so they do
    /// not fail these tests.
    /// </summary>
    protected override bool IsExpected(string error) => base.IsExpected(error) || error.EndsWith("TextureLoad Error");

    [Fact]
    public void TheCameraStaysOverTheTreeAndTellsWhenItIsNear()
    {
        OpenTree();
        var scenery = SkillTreeViewManager.Instance;
        Assert.Equal(0.4f, Camera.Object.Position.Y, 0.001f);
        Assert.Equal(SkillTreeDefine.CameraMode.NEAR, scenery.CameraMode);

        // One notch back is not yet far. The nine that follow bring the camera to its height of
        // 1.15, where the mode changes.
        Player.TurnWheel(default, -1);
        Player.Wait(0.5f);
        Assert.Equal(SkillTreeDefine.CameraMode.NEAR, scenery.CameraMode);
        Player.TurnWheel(default, -9);
        Player.Wait(0.5f);
        Assert.Equal(1.15f, Camera.Object.Position.Y, 0.001f);
        Assert.Equal(SkillTreeDefine.CameraMode.FAR, scenery.CameraMode);

        // Four long drags along each axis push the camera to the edge of its range. The distance
        // to the expected corner checks the three axes at once, height included.
        foreach (var way in (Vector2[])[new(900, 0), new(0, -1500)])
            for (var i = 0; i < 4; i++)
                Player.DragFrom(-way / 2, way);
        Assert.Equal(0, Vector3.Distance(new(-0.2f, 1.15f, 0.3f), Camera.Object.Position), 0.001f);
    }

    [Fact]
    public void ANodeIsPaidOnceAndAResetGivesItsPointsBack()
    {
        OpenTree(polish: 30);
        Player.TurnWheel(default, -9);
        Player.Wait(1);
        // Read after the polishing, so the sum at the end covers only what is spent from here on.
        var gold = Works.WeaponSkillTreeWork.GetCurrentGold();
        var learnt = Seasoned.SkillTreeIds!;

        // A question that was called off leaves nothing behind for the next one.
        Choose(101);
        Player.Tap(new("CANCEL", nameof(SkillTreeCompleteConfirmPopupView)));
        Player.SeeNo(nameof(SkillTreeCompleteConfirmPopupView));
        Choose(100);
        // Had the cancelled choice of 101 stayed behind, it would stand in this list beside 100.
        Assert.Equal([100], Only<SkillTreeNodeListViewModel>().CompleteCandidateList.Select(static node => node.TreeNodeId));
        // The place is looked up once and pressed twice, so the second press lands there whatever
        // the first one has set going. Node 100 must still be added just once.
        var ok = Sight.MiddleOf(Player.See(new("OK", nameof(SkillTreeCompleteConfirmPopupView))));
        Player.PressAt(ok);
        Player.PressAt(ok);
        Player.Tap(new("OK", nameof(SkillTreeCompletedPopupView)));
        Player.Wait(1);
        Assert.Equal([.. learnt, 100], Seasoned.SkillTreeIds!);

        Player.TurnWheel(default, 9);
        Player.Wait(1);
        // Must come before the reset: afterwards no weapon has learnt nodes and the Single in
        // Seasoned would throw.
        var first = Works.WeaponSkillTreeWork.GetSkillTreeList(Seasoned.WeaponId, null).Find(static node => node.TreeNodeId == 1)!.Skill!;
        // Raises the active skills on the server to level 4, which the popups further down show as
        // +3.
        Change(
            (player, _) => player.Weapons.SelectMany(static weapon => weapon.active_skill).ToList().ForEach(static skill => skill.level = 4)
        );
        Player.Tap(new("RESET", nameof(SkillTreeUIController)));
        Player.Tap(new("OK", nameof(SkillTreeResetPopupView)));
        Player.Tap(new("OK", nameof(SkillTreeAfterResetPopupView)));
        Player.Wait(1);
        Assert.DoesNotContain(Works.UserWeaponDataManager.GetAllDataList(), static weapon => weapon.SkillTreeIds is [_, ..]);
        // The amounts add up to 29, so 2,900 gold has gone since the start. A node paid twice
        // would leave less.
        Assert.Equal(gold - 100 * (3 + 3 + 3 + 15 + 5), OnServer(static player => player.Gold));
        Assert.All(SkillTreeViewManager.Instance.NodeDict.Values, static node => Assert.False(node.Data!.IsLearning));
        // With nothing left to take back, the one running small button can no longer be pressed.
        Assert.False(Engine.Root.AllBelow<MiniSubButton>().Single(static button => button.IsRunning).Button.Enabled);

        // What is learnt again is as good as it was, and the player reads so.
        Player.TurnWheel(default, -9);
        Player.Wait(1);
        Choose(1);
        Player.See(new($"{first.Name}+3", nameof(SkillTreeCompleteConfirmPopupView)));
        Player.Tap(new("OK", nameof(SkillTreeCompleteConfirmPopupView)));
        Player.See(new($"{first.Name}+3", nameof(SkillTreeCompletedPopupView)));
    }

    /// <summary>
    /// Polishing has to come before the event, so that the tree opens on a weapon that has already
    /// grown. The closing waits let the loading screen go and the scenery settle before a test
    /// touches it.
    /// </summary>
    void OpenTree(int polish = 0)
    {
        GoHome();
        if (polish > 0)
            Polish(polish);
        Engine.Kernel.Events.Publish(
            new ContentChangeEvent
            {
                content = OutGameContentsType.SkillTree,
                nextSubContentData = new WeaponCultivationSubcontentData { userWeaponId = Seasoned.UserWeaponId },
            }
        );
        Player.Tap(new("OK", nameof(SkillTreeSelectBaseView)));
        Player.See(nameof(SkillTreeNodeButton));
        Player.SeeNo("Loading");
        Player.Wait(2);
    }

    void Polish(int buckets)
    {
        var isPolished = false;
        Works.WeaponEnhanceWork.Init(Seasoned.UserWeaponId);
        Works.WeaponEnhanceWork.UpdateMaterialItemList("item-bucket-of-elbow-grease", buckets);
        // No failure handler is passed, so a refused call shows only in isPolished staying false.
        Works.WeaponEnhanceWork.Execute(() => isPolished = true, null, null, TutorialProgress.NONE);
        Player.Await(() => isPolished, "polish");
    }

    void Choose(int node)
    {
        Player.Tap($"node-{node}");
        Player.See(nameof(SkillTreeCompleteConfirmPopupView));
        Player.Wait(1);
    }
}
