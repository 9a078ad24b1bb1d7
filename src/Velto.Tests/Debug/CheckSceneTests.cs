using Velto.Tools;

namespace Velto.Tests;

public class CheckSceneTests : EngineTest
{
    [Theory]
    [InlineData(true, -2), InlineData(false, 2)]
    public void AModelComesNearerByTheSameFingersThatMoveTheCameraForward(bool zoomAxis, float expected)
    {
        var gesture = Sheet();
        gesture.ZoomAxis = zoomAxis;
        Pointer.Press(new(-50, 0));
        Pointer.Press(new(50, 0), 1);
        Engine.Turn();
        Pointer.MoveTo(new(100, 0), 1);
        Engine.Turn();
        Pointer.MoveTo(new(150, 0), 1);
        Engine.Turn();
        Near(expected, gesture.Target!.Position.Z);
        Pointer.MoveTo(new(50, 0), 1);
        Engine.Turn();
        Near(0, gesture.Target.Position.Z);
    }

    [Fact]
    public void ADragTurnsByADegreeForEachPixelAndTiltsOnlySoFar()
    {
        var gesture = Sheet();
        gesture.EnableVerticalRotate = true;
        gesture.Target!.Rotation = Turn.Degrees(-10, 180, 0);
        Drag(new(30, 0));
        Near(150, Turn.DegreesOf(gesture.Target.Rotation).Y);
        Drag(new(0, -300));
        Near(70, Turn.DegreesOf(gesture.Target.Rotation).X);
    }

    void Drag(Vector2 way)
    {
        Pointer.Press(default);
        Engine.Turn();
        Pointer.MoveTo(way);
        Engine.Turn();
        Pointer.Release(way);
        Engine.Turn();
    }

    static InGameCheckGesture Sheet()
    {
        var gesture = Place<InGameCheckGesture>();
        gesture.Object.Size = new(1000, 1000);
        gesture.Object.Add<HitArea>();
        gesture.Reset();
        gesture.Target = new("Target");
        return gesture;
    }

    [Fact]
    public void AToolIsChosenByTheNameOfItsMode()
    {
        SceneObject[] tools = [new("My_Stage_Check"), new("Simple_Chara_Check")];
        var modes = new SceneObject("Modes").Add(new InGameCheckModeChanger { checkGoArray = tools });
        Assert.All(tools, static tool => Assert.False(tool.Active));
        modes.Show(new("stage_check"));
        Assert.Equal([true, false], tools.Select(static tool => tool.Active));
        modes.Show(new("nothing"));
        Assert.Equal("Invalid", TakeError());
        Assert.Equal([true, false], tools.Select(static tool => tool.Active));
    }

    [Theory]
    [
        InlineData(0, null),
        InlineData(1, "挨拶(基本)"),
        InlineData(45, "パーソナル"),
        InlineData(65, "スキフラ"),
        InlineData(80, "1〜3回目時")
    ]
    [InlineData(91, "悲鳴"), InlineData(92, null)]
    public void EachLineOfAVoiceHasItsName(int number, string? name) => Assert.Equal(name, VoiceNameList.GetVoiceName(number));
}
