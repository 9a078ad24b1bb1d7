/*
 * Checks the framing of the battle camera, the changes between its states and the actions and
 * shakes that move it for a moment. A state sets the framing, while an action moves the eye away
 * from it and must bring it back. Framing is measured in canvas pixels through Seen, whose Y grows
 * downwards; most other checks compare the eye's place before and after.
 */
using System.Numerics;

namespace Velto.Tests;

public class WorldCameraTests : FieldTest
{
    static InGameWorldFacade World => InGameView.World;
    static WorldCamera Camera => World.GetWorldCamera()!;
    /// <summary>
    /// Its Position is the offset from the framing and is zero at rest; its WorldPosition also
    /// contains where the camera state has put it.
    /// </summary>
    static SceneObject Eye => Camera.ActiveCamera.Object;

    /// <summary>In pixels from the canvas's upper left corner.</summary>
    static Vector2 Seen(Vector3 point) => Camera.ActiveCamera.ToCanvas(point) is var at ? new(540 + at.X, 960 - at.Y) : default;

    /// <summary>
    /// Brings fighters and camera to where a fight has them. The last second lets the camera
    /// settle, so that later measurements start from rest.
    /// </summary>
    void TakeUpPositions()
    {
        World.EnemyParty.ReloadPosition();
        World.PlayerParty.ReloadPosition();
        World.BattleStart();
        World.TryChangeCameraState(CameraState.BATTLE);
        Engine.TurnSeconds(1);
    }

    [Fact]
    public void TheOwnFigureStandsOverTheButtonsAndTheEnemyOverItsHead()
    {
        Fighter("second enemy", isEnemy: true, target: "me");
        TakeUpPositions();
        var feet = Seen(Me.WorldPosition);
        var head = Seen(Me.WorldPosition + Vector3.UnitY * 1.5f);
        var enemy = Seen(Enemy.WorldPosition);
        // A higher Y is lower on the canvas, so the feet are near the bottom and the enemy must be
        // at least 80 pixels above the head.
        Assert.InRange(feet.Y, 1100, 1170);
        // The canvas is 1080 wide, which makes 540 its middle.
        Assert.InRange(feet.X, 535, 545);
        Assert.InRange(enemy.Y, 500, head.Y - 80);
        // A frame of the settled fight must not allocate, since it is repeated for as long as the
        // battle lasts.
        Assert.Equal(0, Allocated(() => Engine.Turn()));
    }

    [Fact]
    public void TheEndOfAWaveGivesWayToTheNextWaveButNotToTheFight()
    {
        TakeUpPositions();
        // The camera is in this state already, so the change is refused.
        Assert.False(World.TryChangeCameraState(CameraState.BATTLE));
        World.WaveResult(WaveResultPattern.STAY);
        Engine.TurnSeconds(2);
        // The distance is measured along the way the figure faces: a positive value means that the
        // camera looks at it from the front.
        Assert.InRange(Vector3.Dot(Eye.WorldPosition - Me.WorldPosition, Me.BelongUser.Object.Forward), 2, 5);
        Assert.InRange(Seen(Me.WorldPosition).X, 500, 580);

        // A late call from the fight must not tear the camera away from the result; the start of
        // the next wave may.
        Assert.False(World.TryChangeCameraState(CameraState.BATTLE));
        Assert.True(World.TryChangeCameraState(CameraState.WAVE_START));
        Engine.TurnSeconds(1);
        // The same band as in the fight, so nothing of the result's framing is left over.
        Assert.InRange(Seen(Me.WorldPosition).Y, 1100, 1170);
    }

    [Theory]
    [InlineData(CameraAction.CHAIN_SKILL_FINAL, CameraAction.CHARGE_SKILL)]
    [InlineData(CameraAction.CHARGE_SKILL, CameraAction.CHAIN_SKILL_1ST)]
    [InlineData(CameraAction.CHARGE_SKILL, CameraAction.CHARGE_SKILL)]
    public void ActionsAndShakesThatCutIntoEachOtherComeToRest(CameraAction first, CameraAction second)
    {
        TakeUpPositions();
        var rest = Eye.WorldPosition;
        // The first action comes again at the end, so each of the two cuts into the other. The
        // shake begins anew with every one of them.
        foreach (var action in (CameraAction[])[first, second, first])
        {
            World.TryCameraAction(action);
            World.TryShake(CameraShakeState.BREAK);
            Engine.TurnSeconds(0.2f);
            // Shows that the action really moved the eye; otherwise the return below would prove
            // nothing.
            Assert.True(Vector3.Distance(rest, Eye.WorldPosition) > 0.2f);
        }
        Engine.TurnSeconds(3);
        // An action that took its starting point from the middle of another would leave the eye
        // beside its old place.
        Near(0, Vector3.Distance(rest, Eye.WorldPosition));
    }

    [Fact]
    public void AChargeShotWhoseEndWasCutOffCanBeTakenAgain()
    {
        TakeUpPositions();
        World.TryCameraAction(CameraAction.CHARGE_SKILL);
        // Far enough into the charge shot that the next action cuts off its end.
        Engine.TurnSeconds(0.9f);
        World.TryCameraAction(CameraAction.CHAIN_SKILL_1ST);
        Engine.TurnSeconds(3);
        World.TryCameraAction(CameraAction.CHARGE_SKILL);
        // No time passes after the second shot begins, so the offset must be there at once. A shot
        // still held to be running would leave it at zero.
        Assert.True(Eye.Position.Length() > 1);
    }

    [Fact]
    public void AChargeShotThatATurnToAnotherEnemyHasEndedCanBeTakenAgain()
    {
        TakeUpPositions();
        World.TryCameraAction(CameraAction.CHARGE_SKILL);
        Engine.TurnSeconds(0.3f);
        World.TryChangeCameraState(CameraState.CHANGE_TARGET);
        // The change of state ends the shot and clears its offset within the call.
        Assert.Equal(Vector3.Zero, Eye.Position);
        World.TryCameraAction(CameraAction.CHARGE_SKILL);
        Assert.True(Eye.Position.Length() > 1);
    }

    [Fact]
    public void InAutoPlayItKeepsStill()
    {
        // The action is asked for just as in the tests above, but auto mode keeps the eye from
        // moving.
        World.SetAutoMode(true);
        World.TryCameraAction(CameraAction.CHARGE_SKILL);
        Assert.Equal(Vector3.Zero, Eye.Position);
    }

    [Fact]
    public void TheLabyrinthsFlightEndsInTheFramingOfTheFight()
    {
        var camera = World.Object.AddChild<LabyrinthWorldCamera>();
        // Read from the camera itself, so the test follows the framing if that is changed.
        var framing = camera.LabyrinthCameraInfo.waveBattleNormalPositions.positionTargetPosition;
        camera.TryChangeCameraState(CameraState.WAVE_START);
        Engine.TurnSeconds(0.1f);
        // The flight must start well away from its end, or arriving would show nothing.
        Assert.True(Vector3.Distance(framing, camera.ActiveCamera.Object.WorldPosition) > 5);
        Engine.TurnSeconds(InGameDefine.LABYRINTH_WAVE_START_DURATION);
        Near(0, Vector3.Distance(framing, camera.ActiveCamera.Object.WorldPosition));
    }
}
