using Velto.Content;
using Velto.Server;
using Velto.Workshop;

namespace Velto.Tests;

/// <summary>With the real people, stages, effects and sounds, which are made first where they are missing.</summary>
/// <remarks>Alone, because making takes every thread that the services of other tests would need.</remarks>
[Collection(nameof(Alone))]
public class EveryStoryTests : EngineTest
{
    protected override EngineSettings Settings => new() { Content = ContentStore.Folder };

    [Fact]
    public void EachPlaysToItsEndWithoutAnError()
    {
        var data = GameData.Load(GameDataFolder.Of(""));
        ContentStore.Make(new Inventory(data).Kept);
        using var story = new StoryOnScreen(Engine);
        foreach (var id in StoryScript.In(Story.FolderOf(data)))
        {
            story.Begin(id);
            story.Read();
        }
    }
}
