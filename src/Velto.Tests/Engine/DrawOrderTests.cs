namespace Velto.Tests;

public class DrawOrderTests : EngineTest
{
    static Image Picture(string name, SceneObject? parent = null) => new SceneObject(name, parent).Add<Image>();

    string Seen(Camera? camera = null)
    {
        var names = new List<string>();
        foreach (var drawn in Engine.DrawOrder.SeenBy(camera))
            names.Add(drawn.Object.Name);
        return string.Join(" ", names);
    }

    [Fact]
    public void TheTreeIsDrawnInOrderAndFollowsEveryChange()
    {
        var back = Picture("back");
        var front = Picture("front");
        var inner = Picture("inner", back.Object);
        Assert.Equal("back inner front", Seen());
        front.Object.Index = 0;
        Assert.Equal("front back inner", Seen());
        inner.Object.Parent = front.Object;
        Assert.Equal("front inner back", Seen());
        front.Enabled = false;
        Assert.Equal("inner back", Seen());
        front.Object.Active = false;
        Assert.Equal("back", Seen());
        front.Object.Active = true;
        back.Object.Destroy();
        Engine.Turn();
        Assert.Equal("inner", Seen());
    }

    [Fact]
    public void CamerasSeeTheirLayersInOrderOfDepth()
    {
        var popup = new SceneObject("popup") { Layer = "Popup" };
        Picture("plain");
        Picture("frame", popup);
        var model = new SceneObject("model", popup) { Layer = "3DChara0" }.Add<Model>();
        var late = Place<Camera>();
        var early = Place<Camera>();
        late.Depth = 5;
        early.Depth = 1;
        late.Layers.Add("Popup");
        early.Layers.UnionWith(["", "3DChara0"]);
        Assert.Equal([early, late], Engine.DrawOrder.Cameras.ToArray());
        Assert.Equal(("model plain", "frame", "frame model plain"), (Seen(early), Seen(late), Seen()));
        model.Object.Layer = "Popup";
        Assert.Equal("frame model", Seen(late));
    }

    [Fact]
    public void AlphaTouchAndClipsComeFromAbove()
    {
        var outer = new SceneObject("outer") { Alpha = 0.5f }.Add<Clip>();
        var inner = new SceneObject("inner", outer.Object) { Touchable = false }.Add<Clip>();
        var picture = Picture("picture", inner.Object);
        picture.Object.Alpha = 0.5f;
        Assert.Equal(new(picture, 0.25f, false, inner), Engine.DrawOrder.SeenBy()[0]);
        Assert.Same(outer, inner.Outer);
        outer.Object.Alpha = 1;
        Assert.Equal(0.5f, Engine.DrawOrder.SeenBy()[0].Alpha);
    }

    [Fact]
    public void AskingAllocatesNothing()
    {
        for (var i = 0; i < 300; i++)
            Picture("x");
        var camera = Place<Camera>();
        camera.Layers.Add("");
        Assert.Equal(
            0,
            Allocated(() =>
            {
                _ = Engine.DrawOrder.Cameras;
                _ = Engine.DrawOrder.SeenBy(camera);
            })
        );
    }
}
