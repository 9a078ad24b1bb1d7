/*
 * Fights real battles with input drawn from a seeded random source and fails when the probe or the
 * engine reports a fault. A seed settles the quest, which is also handed to the battle in its
 * description, and the draws of the hands. The probe looks at each turned frame, while the hands
 * take one step after another until time runs out, the battle ends or a fault appears. Steps leave
 * a line in a trail, and the last twelve go into the failure message beside the quest and its
 * seed, so that the seed can be fought again by itself.
 */
using System.Numerics;
using Velto.Server;
using Velto.Workshop;

namespace Velto.Tests;

/// <summary>Hands that tap, hold and flick in odd moments fight battles with bodies, and a <see cref="BattleProbe"/> watches. With HANDS=300 three hundred are fought.</summary>
/// <remarks>Alone, because the world is made first where it is missing.</remarks>
[Collection(nameof(Alone))]
public class RandomHandsTests
{
    /// <summary>
    /// Counted on Clock.RealNow. A battle that nobody has won or lost by then passes if nothing
    /// went wrong.
    /// </summary>
    const int Longest = 60;

    static readonly string[] Battles =
    [
        "quest-main-1-9",
        "quest-main-3-6 helpers",
        "quest-hunt-1",
        "quest-store-4",
        "quest-free-12",
        "quest-main-3-9",
    ];

    /// <summary>
    /// Unset or empty gives the seeds 1 to 6, one for each listed battle. "300" gives 1 to 300.
    /// "7,12" gives just those two, and "12," gives 12 alone, because empty entries are dropped.
    /// </summary>
    public static TheoryData<int> Seeds =>
        Environment.GetEnvironmentVariable("HANDS") switch
        {
            null or "" => [.. Enumerable.Range(1, Battles.Length)],
            var wanted when wanted.Contains(',') => [.. wanted.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)],
            var count => [.. Enumerable.Range(1, int.Parse(count))],
        };

    [Theory, MemberData(nameof(Seeds))]
    public void TheScreenShowsWhatTheRulesSay(int seed)
    {
        // Seeds up to 6 take a listed battle, with 6 wrapping round to index 0; from 7 on the
        // quest is drawn from the game's data.
        var quest = $"{(seed <= Battles.Length ? Battles[seed % Battles.Length] : AnyBattle(seed))} mixed {seed}";
        using var battle = new BodilyBattle(quest, seed);
        var probe = new BattleProbe(battle.Screen);
        var hands = new RandomHands(battle, new(seed));
        // A single step may turn many frames, so the probe is hung on the frames and not called
        // between steps. The loop notices a fault when the step has ended.
        battle.Player.FrameTurned += probe.Look;
        var end = Clock.RealNow + Longest;
        while (Clock.RealNow < end && !battle.IsOver && probe.Fault is null && battle.Game.Errors is [])
            hands.Do();
        var fault = probe.Fault ?? battle.Game.Errors.FirstOrDefault();
        if (fault is not null)
            Assert.Fail($"{quest}: {fault}\nThe last steps:\n{string.Join('\n', hands.Trail.TakeLast(12))}");
    }

    /// <summary>
    /// Tutorial battles are left out. The draw has its own Random made from the seed, so it takes
    /// nothing from the sequence of the hands, and the same data gives the same quest again.
    /// </summary>
    static string AnyBattle(int seed)
    {
        var data = GameData.Load(GameDataFolder.Of(""));
        var lessons = data.All<TutorialBattleRow>().Select(static row => row.quest_id);
        var quests = BattleTable.Quests(data, "").ExceptBy(lessons, static quest => quest.quest_id).ToList();
        return quests[new Random(seed).Next(quests.Count)].quest_id;
    }

    sealed class RandomHands(BodilyBattle battle, Random chance)
    {
        const int Rest = 10;
        readonly Engine _engine = battle.Game.Engine;
        readonly ScriptedPlayer _player = battle.Player;

        public List<string> Trail { get; } = [];

        public void Do()
        {
            // A running popup is dealt with first: a flick tries whether anything beneath reacts,
            // then Back is pressed, so that the fight is not stuck behind a menu.
            if (_engine.Root.AllBelow<PopupView>().Any(static popup => popup.IsRunning))
            {
                Note("flick over a menu", () => Flick(new(0, -400)));
                Note("back", _player.Back);
            }
            else if (chance.Next(10) == 0)
                Note("flick", () => Flick(new(chance.Next(-400, 400), chance.Next(-300, 500))));
            else if (chance.Next(40) == 0)
                Note("rest", () => _player.Wait(Rest));
            else if (chance.Next(15) == 0)
                Strike();
            else
                Touch();
            // A third of the steps are followed at once by the next, which lets inputs fall into
            // each other; the others leave 0 to 39 frames.
            _player.Frames(chance.Next(3) == 0 ? 0 : chance.Next(40));
        }

        /// <summary>
        /// Both parts of the second vector are -400, 0 or 400, so one flick in nine has no length
        /// at all.
        /// </summary>
        void Flick(Vector2 from) => _player.Flick(from, new Vector2(chance.Next(-1, 2), chance.Next(-1, 2)) * 400);

        /// <summary>Most enemies know one ailment, if any.</summary>
        void Strike()
        {
            BattleCharacter[] living =
            [
                .. battle.Rules.MyBattleUser.GetAliveCharacters(),
                .. battle.Rules.CurrentEnemyParty.GetAliveCharacters(),
            ];
            // Next(0) would give 0, and the empty array has no element there.
            if (living.Length == 0)
                return;
            var who = living[chance.Next(living.Length)];
            var effect = ShownAilment.All[chance.Next(ShownAilment.All.Length)].Effect;
            Note(
                $"{effect} for {who.Name}",
                () =>
                {
                    // The ailment goes straight into the rules, with a last argument of 2 to 8, so
                    // the view model must be synced by hand afterwards or the screen would not
                    // have been told.
                    Arena.Give(who, effect, 1, 1, chance.Next(2, 9));
                    battle.Screen.VMHelper.SyncBattleCharaVM(who);
                }
            );
        }

        void Touch()
        {
            // The kind is drawn before the button, so a kind with ten buttons is pressed no more
            // often than a kind with one. Sorting by name keeps the same draw pointing at the same
            // kind, whatever order the tree is walked in.
            var kinds = _engine
                .Root.AllBelow<GestureButtonBase>()
                .Where(static each => each.IsRunning)
                .GroupBy(static each => each.GetType())
                .OrderBy(static kind => kind.Key.Name)
                .ToList();
            if (kinds.Count == 0)
                return;
            var kind = kinds[chance.Next(kinds.Count)].ToList();
            var button = kind[chance.Next(kind.Count)];
            // One press in four is a hold of 20 to 89 frames, the others are taps of 1 to 7.
            var frames = chance.Next(4) == 0 ? chance.Next(20, 90) : chance.Next(1, 8);
            Note($"{frames} frames {button.GetType().Name}", () => _player.PressAt(Sight.MiddleOf(button.Object), frames));
        }

        /// <summary>
        /// Written before the act, so that a step which causes a fault already stands in the trail.
        /// </summary>
        void Note(string what, Action act)
        {
            Trail.Add($"{Clock.RealNow:0.00} {what}");
            act();
        }
    }
}
