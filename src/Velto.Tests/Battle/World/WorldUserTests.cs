/*
 * Checks how a user in the world changes targets and characters, continues after a fall, takes his
 * place in the final picture and draws lines to his target. Requests are registered or called
 * directly, the engine is turned for a known time, and the callbacks leave their names in Course,
 * where their order and number can be compared. Most cases put two things so close together that
 * one could disturb the other.
 */
using System.Numerics;

namespace Velto.Tests;

public class WorldUserTests : FieldTest
{
    static InGameWorldFacade World => InGameView.World;
    InGameUser User => Me.BelongUser;

    /// <summary>
    /// The own user begins with "enemy" as his target. To the right come second and then third, to
    /// the left third comes first; the fallen are passed over. When both others are dead the search
    /// comes round to the enemy he has already, and with nobody alive it gives null.
    /// </summary>
    [Theory]
    [InlineData(TargetingChangeType.RIGHT, "", "second")]
    [InlineData(TargetingChangeType.LEFT, "", "third")]
    [InlineData(TargetingChangeType.RIGHT, "second", "third")]
    [InlineData(TargetingChangeType.LEFT, "second third", "enemy")]
    [InlineData(TargetingChangeType.LEFT, "enemy second third", null)]
    public void ASwipeFindsTheNextLivingEnemy(TargetingChangeType swipe, string dead, string? expected)
    {
        Fighter("second", isEnemy: true, target: "me");
        Fighter("third", isEnemy: true, target: "me");
        // A search for text within text: the ids must not be contained in one another, or one name
        // would fell two enemies.
        foreach (var enemy in World.EnemyParty.Users)
            enemy.IsAllCharacterDead = dead.Contains(enemy.Id);
        Assert.Equal(expected, User.GetTargetUserId(swipe));
    }

    [Fact]
    public void AChangeOfTargetSendsOnceAndEndsBeforeTheNewOne()
    {
        var second = Fighter("second", isEnemy: true, target: "me").BelongUser;
        World.EnemyParty.ReloadPosition();
        World.BattleStart();
        User.ChangeTargetUser("second", Note("sent"), Note("done"));
        // The turn is still under way at 0.3 seconds; by 1.3 it has ended and the camera is back
        // in the fight.
        Engine.TurnSeconds(0.3f);
        Assert.Equal(CameraState.CHANGE_TARGET, World.GetWorldCamera()!.CurrentState);
        Engine.TurnSeconds(1);
        // The new target is sent before the turn has ended, and neither callback comes twice.
        Assert.Equal(["sent", "done"], Course);
        // The place is worked out again for the new target and compared with where he really
        // stands.
        Assert.InRange(Vector3.Distance(User.ResolvePlayerPosition(), User.Position), 0, 0.001f);
        Assert.Equal(CameraState.BATTLE, World.GetWorldCamera()!.CurrentState);
        Near(1, Vector3.Dot(User.Object.Forward, (second.Position - User.Position).Direction));
    }

    [Fact]
    public void ARefusedChangeOfCharacterSendsNothingAndLeavesTheWatchOverHimRunning()
    {
        World.BattleStart();
        Me.RegisterChainSkillAction(Chain, default, 0, isQuick: false, Note("blow"));
        Engine.Turn();
        // No character of this name belongs to the user, so the request is refused and "change"
        // must never be noted.
        User.SetActiveCharacter("another", Note("change"));
        // Hides the body behind the character's back. It comes into sight again only if the watch
        // over him still runs, which the refused request must not have ended.
        Me.Content!.Hide();
        Engine.TurnSeconds(0.2f);
        Assert.Equal(["blow"], Course);
        Assert.True(User.ActiveCharacter == Me && Me.IsVisible());
    }

    /// <summary>
    /// Adds a second character to the own user. It is made known to the user before it is set up,
    /// and the body comes last; without one, the companion has nothing to show yet.
    /// </summary>
    InGameCharacter Companion(string id, BaseCharaController? body)
    {
        var companion = new SceneObject(id, User.Object).Add<InGameCharacter>();
        User.BattleCharactersAdded(companion);
        companion.Setup(
            new()
            {
                BattleCharaId = id,
                skeletonType = CharacterDefine.SKELETON_HUMAN,
                specialSkill = Special,
            },
            User
        );
        companion.AddChara(body);
        return companion;
    }

    /// <summary>The rules let him strike while the fallen one still lies there.</summary>
    [Fact]
    public void WhoStrikesBeforeHisEntranceIsSeen()
    {
        World.BattleStart();
        var next = Companion("next", Body());
        // The order makes the case: he falls, the change is asked for, and the next one strikes
        // before the change has been shown.
        Me.RegisterDeadAction(true, null);
        User.SetActiveCharacter("next");
        next.RegisterChainSkillAction(Chain, default, 0, isQuick: false, Note("blow"));
        // Turns until the next one has taken over, but no more than 120 frames, so that a change
        // which never comes fails below and does not hang.
        for (var frame = 0; User.ActiveCharacter == Me && frame < 120; frame++)
            Engine.Turn();
        // The entrance must not wipe out the blow: he is still in his chain skill when he appears,
        // and the fallen one is gone.
        Assert.Equal((BattleActionState.CHAIN_SKILL, true, false), (next.ActionState, next.IsVisible(), Me.IsVisible()));
    }

    [Fact]
    public void WhoFellWithTheLastEnemyLeavesThePictureToTheNextOne()
    {
        var next = Companion("next", body: null);
        Me.RegisterDeadAction(true, Note("fallen"));
        User.SetActiveCharacter("next");
        Engine.TurnSeconds(0.1f);
        InGameView.Data.BattleState = BattleState.QUEST_RESULT;
        // The change has been asked for but not carried out, so the fallen one is still active
        // when the result comes.
        Assert.True(User.ActiveCharacter == Me);
        // The result finishes the open change within the call, even without any damage to rank.
        World.QuestResult(totalDamages: null);
        Assert.Equal((next, false), (User.ActiveCharacter, Me.IsVisible()));
        Assert.Equal(["fallen"], Course);
    }

    [Fact]
    public void WhoHasLeftIsNotInThePictureOfTheWinners()
    {
        var (gone, helper) = (Fighter("gone", isEnemy: false, target: "enemy"), Fighter("helper", isEnemy: false, target: "enemy"));
        // An NPC who is no helper stands in for a player who has left; a helper is an NPC as well
        // but belongs to the party.
        gone.BelongUser.Rules = new(Engine.Kernel.Events) { IsNpc = true };
        helper.BelongUser.Rules = new(Engine.Kernel.Events) { IsNpc = true, IsHelper = true };
        // The one who left did the most damage. He must be taken out before the ranking, so that
        // the helper with 2 comes to the front and not the own figure with 1.
        World.QuestResult([Damage("gone", 3), Damage("helper", 2), Damage("me", 1)]);
        Assert.Equal((true, false, true), (Me.IsVisible(), gone.IsVisible(), helper.IsVisible()));
        Assert.True(helper.WorldPosition.Z < Me.WorldPosition.Z); // the best of those who are there stands in front

        static BattleUserTotalDamage Damage(string userId, int damage) => new() { BattleUserId = userId, TotalDamage = damage };
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AContinueIsAnsweredOnce(bool isRemoved)
    {
        User.ExecuteContinue(Note("risen"));
        Engine.TurnSeconds(0.5f);
        if (isRemoved)
            User.OnRemove();
        // Whoever is removed while he gets up is answered at once; otherwise the answer is still
        // to come after half a second.
        Assert.Equal(isRemoved ? 1 : 0, Course.Count);
        // Long enough for the ordinary answer, which must not follow the one given at the removal.
        Engine.TurnSeconds(3);
        Assert.Equal(["risen"], Course);
    }

    [Fact]
    public void PausingOneEnemysLinesLeavesALineAloneThatWasHisBefore()
    {
        var second = Fighter("second", isEnemy: true, target: "me");
        World.TryTargetLine(Enemy.BelongUser, false);
        // By now the first line has run out and is free to be used again.
        Engine.TurnSeconds(2.1f);
        World.TryTargetLine(second.BelongUser, false);
        // Single proves that the second enemy was given the same object, so the first may still
        // hold a reference to it.
        var line = World.Object.AllBelow<TargetLineObject>(inactive: true).Single();
        Enemy.PauseTargetLine();
        Engine.TurnSeconds(2.1f);
        // The line has run its course and is free. Had the first enemy's pause reached it, it
        // would still be in use.
        Assert.False(line.IsUse);
    }

    [Theory]
    [InlineData(UserType.MY_PLAYER, 24, 2.55f)]
    [InlineData(UserType.ENEMY, 17, 2.7f)]
    public void ALabyrinthsLineIsFreeWhenItHasBeenDrawnIn(UserType type, float metres, float seconds)
    {
        // Sets the distance along Z, as the time a line needs depends on it and on the type of
        // user.
        Enemy.BelongUser.Object.Position = User.Position + Vector3.UnitZ * metres;
        var line = InGamePoolObjectManager.Instance.GetPoolObject<LabyrinthTargetLineObject>(Me.Object);
        line.ShowTargetLine(Enemy.Object, Me.Object, type);
        // The end lies between two looks: for 24 metres the line is in use after 2.45 seconds and
        // free after 2.65.
        Engine.TurnSeconds(seconds - 0.1f);
        Assert.True(line.IsUse);
        Engine.TurnSeconds(0.2f);
        Assert.False(line.IsUse);
    }

    [Fact]
    public void ALabyrinthsLineKeepsItsWayWhenTheStrikerTurns()
    {
        var striker = (InGameLabyrinthCharacter)Fighter<InGameLabyrinthCharacter>("striker", isEnemy: true, target: "me");
        // The target stands one metre from the striker along X, so a line drawn towards it must
        // point along X.
        User.Object.Position = striker.BelongUser.Object.Position + Vector3.UnitX;
        striker.LabyrinthTargetingCharacterIdChanged("me");
        Engine.Turn();
        striker.ExecutePreEnemyAttack(SkillType.CHAIN);
        var line = World.Object.AllBelow<LabyrinthTargetLineObject>().Single();
        Near(1, line.Object.Forward.X);
        // Time for the striker's attack to go on and turn him; the line must keep the direction it
        // was drawn with.
        Engine.TurnSeconds(0.2f);
        Near(1, line.Object.Forward.X);
    }
}
