namespace Velto.Workshop;

/// <summary>A player who wanders through all menus for an evening needs no more memory than after his first round. Needs the made world.</summary>
sealed class MenuMemory : Benchmark
{
    const double Megabyte = 1 << 20;

    // Those that need no choice before them.
    static readonly OutGameContentsType[] Tour =
    [
        OutGameContentsType.Map,
        OutGameContentsType.LabyrinthMap,
        OutGameContentsType.Deck,
        OutGameContentsType.CultivationMenu,
        OutGameContentsType.WeaponEnhance,
        OutGameContentsType.WeaponLimitBreak,
        OutGameContentsType.WeaponEvolution,
        OutGameContentsType.WeaponLiberate,
        OutGameContentsType.WeaponDissolve,
        OutGameContentsType.WeaponSell,
        OutGameContentsType.SkillTree,
        OutGameContentsType.CharacterLimitBreak,
        OutGameContentsType.GachaTop,
        OutGameContentsType.Exchange,
        OutGameContentsType.Friend,
        OutGameContentsType.Item,
        OutGameContentsType.Inventory,
        OutGameContentsType.WarehouseTop,
        OutGameContentsType.Present,
        OutGameContentsType.Trophy,
        OutGameContentsType.Option,
        OutGameContentsType.Guild,
        OutGameContentsType.Home,
    ];

    public override IEnumerable<Figure> Measure()
    {
        using var game = VeteranAtHome.Start();
        var player = game.Journey.Player;
        player.Patience = 60;
        var early = After(1);
        yield return new("menus: heap and pictures after a tour of all screens, MB", early, 400);
        yield return new("menus: after ten more tours, % of that", 100 * After(10) / early, 105);

        double After(int tours)
        {
            for (var i = 0; i < tours; i++)
                foreach (var content in Tour)
                {
                    VeteranAtHome.Visit(game, content);
                    player.Wait(1);
                    game.Engine.Draw(); // pictures take their memory when they are first drawn
                }
            return (GC.GetTotalMemory(forceFullCollection: true) + Engine.PictureBytes) / Megabyte;
        }
    }
}
