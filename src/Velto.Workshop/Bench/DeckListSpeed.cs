using Velto.Content;

namespace Velto.Workshop;

/// <summary>The lists of a rich player from which parties are made and limits are broken follow the finger and allocate nothing. Needs the made world.</summary>
sealed class DeckListSpeed : Benchmark
{
    const double LongestFrame = 8;

    static SampleDeck Deck(DeckType page) => new(page, characterCount: 200, weaponCount: 1000);

    public override IEnumerable<Figure> Measure() =>
        [
            .. Drag("deck: 200 characters", static root => root.AddChild<DeckEditCharacterContainer>().Setup(Deck(DeckType.CharactorEdit))),
            .. Drag("deck: 1,000 weapons", static root => root.AddChild<DeckEditWeaponContainer>().Setup(Deck(DeckType.WeaponEdit))),
            .. Drag("limit break: 200 characters", ShowLimits),
        ];

    static void ShowLimits(SceneObject root)
    {
        var people = Deck(DeckType.CharactorEdit).GetDeckCharacterEditDataList();
        root.AddChild<CharacterLimitBreakGridListView>()
            .SetUp(people.ConvertAll(static cell => new CharacterLimitBreakCharacterData(cell.Character, true)), default, null, null, null);
    }

    static IEnumerable<Figure> Drag(string what, Action<SceneObject> open)
    {
        using var engine = new Engine(new() { Offscreen = true });
        using var delivery = new LocalDelivery(ContentStore.Folder);
        open(engine.SceneRoot);
        var grid = new WeaponGrid(engine.SceneRoot.AllBelow<VeltoVerticalGridList>().Single(), step: 70);
        grid.WarmUp(delivery);
        return grid.Measure(what, LongestFrame);
    }
}
