using Velto.Workshop;

namespace Velto.Tests;

public class SheetTests : EngineTest
{
    // The widgets are what lies in their folder.
    internal static readonly Type[] Classes =
    [
        .. Directory
            .EnumerateFiles(GameDataFolder.Of("../src/Velto.Game/Widgets"), "*.cs", SearchOption.AllDirectories)
            .Select(static file => typeof(MainButton).Assembly.GetType($"Velto.{Path.GetFileNameWithoutExtension(file)}"))
            .OfType<Type>()
            .Where(static type => type.IsSubclassOf(typeof(Component)) && !type.IsAbstract),
    ];

    [Fact]
    public void NoWidgetShowsAGeneratedLayout()
    {
        Assert.Contains(typeof(WeaponThumb), Classes);
        Assert.Empty(Classes.SelectMany(static type => Layouts.Unplaced(type).Select(member => $"{type.Name}.{member}")));
    }

    [Fact]
    public void TurningThePagesShowsEveryWidgetWhole()
    {
        var stage = ScreenStage.Open("Widgets", null);
        var sheet = (Workshop.Widgets)stage.Shown;
        var seen = new HashSet<Type>();
        do
        {
            Engine.TurnSeconds(1);
            seen.UnionWith(sheet.Shown.Where(static type => Samples.Of(type.Name).Count > 0));
            Assert.True(sheet.RoomLeft >= 0, $"The page of {sheet.Shown[0].Name} is {-sheet.RoomLeft} too long.");
            // Their texts have keys that are put together, which no check of the source finds.
            Assert.All(
                sheet.Object.AllBelow<SortToggleButton>(),
                static toggle => Assert.NotEmpty(toggle.Object.AllBelow<Label>().First().Text)
            );
            Pointer.Tap(sheet.Object.Find("_next")!);
            Engine.Turn(3);
        } while (!seen.Contains(sheet.Shown[0]));
        Assert.Empty(Classes.Where(Layouts.HasFile).Except(seen).Select(static type => type.Name));
    }
}
