namespace Velto.Workshop;

static class PicturesSamples
{
    [Sample]
    static void Maps(Pictures page) => page.Shown = Pictures.Kind.Maps;

    [Sample]
    static void Quests(Pictures page) => page.Shown = Pictures.Kind.Quests;

    [Sample]
    static void Events(Pictures page) => page.Shown = Pictures.Kind.Events;

    [Sample]
    static void Draws(Pictures page) => page.Shown = Pictures.Kind.Draws;

    [Sample]
    static void Tips(Pictures page) => page.Shown = Pictures.Kind.Tips;

    [Sample]
    static void Signs(Pictures page) => page.Shown = Pictures.Kind.Signs;

    [Sample]
    static void Items(Pictures page) => page.Shown = Pictures.Kind.Items;

    [Sample]
    static void Weapons(Pictures page) => page.Shown = Pictures.Kind.Weapons;

    [Sample]
    static void People(Pictures page) => page.Shown = Pictures.Kind.People;

    [Sample]
    static void Beasts(Pictures page) => page.Shown = Pictures.Kind.Beasts;

    [Sample]
    static void Others(Pictures page) => page.Shown = Pictures.Kind.Others;
}
