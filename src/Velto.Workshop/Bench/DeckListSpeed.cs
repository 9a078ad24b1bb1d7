using Velto.Content;

namespace Velto.Workshop;

/// <summary>The lists of a rich player on the pages that change a deck follow the finger and allocate nothing. Needs the made world.</summary>
sealed class DeckListSpeed : Benchmark
{
    const double LongestFrame = 8;

    public override IEnumerable<Figure> Measure() =>
        [.. Drag(DeckType.CharactorEdit, "deck: 200 characters"), .. Drag(DeckType.WeaponEdit, "deck: 1,000 weapons")];

    static IEnumerable<Figure> Drag(DeckType page, string what)
    {
        using var engine = new Engine(new() { Offscreen = true });
        using var delivery = new LocalDelivery(ContentStore.Folder);
        var deck = new SampleDeck(page, characterCount: 200, weaponCount: 1000);
        var root = engine.SceneRoot;
        if (page == DeckType.CharactorEdit)
            root.AddChild<DeckEditCharacterContainer>().Setup(deck);
        else
            root.AddChild<DeckEditWeaponContainer>().Setup(deck);
        var grid = new WeaponGrid(root.AllBelow<VeltoVerticalGridList>().Single(), step: 70);
        grid.WarmUp(delivery);
        return grid.Measure(what, LongestFrame);
    }
}
