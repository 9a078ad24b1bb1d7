namespace Velto.Tests;

public class SpriteTests : EngineTest
{
    protected override EngineSettings Settings => new() { Offscreen = true, WindowSize = new(270, 480) };

    [Theory, InlineData(7, 5), InlineData(310, 90), InlineData(1080, 400)]
    public void EveryOneCanBeDrawnInAnySize(int width, int height)
    {
        Engine.Root.AddChild<I18nHelper>(); // some show words
        foreach (var name in Drawings.Names)
            new SceneObject(name) { Size = new(width, height) }
                .Add<Image>()
                .Sprite = Sprite.Named(name);
        Engine.Draw();
    }
}
