using System.Diagnostics;
using R3;
using Velto.Server;

namespace Velto.Workshop;

/// <summary>A battle that nobody watches, with any number of members. Each plays on a thread of his own; they turn their frames together.</summary>
sealed class Skirmish
{
    /// <param name="Quarrel">How members came to fight different battles; null when they agreed to the end.</param>
    public readonly record struct Fought(string Outcome, double Seconds, float Health, double Speed, string? Quarrel);

    readonly GameServer _server;
    readonly QuestRow _quest;
    readonly TutorialProgress _lesson;
    readonly Stopwatch _clock = Stopwatch.StartNew();
    readonly Barrier _frame;
    readonly bool[] _isOver;
    readonly Ledger?[] _ledgers;
    readonly List<Exception> _faults = [];
    readonly List<Fought> _fights = [];
    bool _areAllOver;
    string? _battleId;
    IDisposable? _log;

    public Skirmish(GameServer server, QuestRow quest, int members)
    {
        _server = server;
        _quest = quest;
        // Some battles exist only in the tutorial.
        var lesson = server.Api.Data.All<TutorialBattleRow>().FirstOrDefault(row => row.quest_id == quest.quest_id);
        Enum.TryParse(lesson?.tutorial_id, out _lesson);
        _isOver = new bool[members];
        _ledgers = new Ledger?[members];
        // Here nobody moves: asked elsewhere, a quick one would change the answer for a slow one.
        _frame = new(members, _ => _areAllOver = Array.TrueForAll(_isOver, static over => over));
    }

    public int Seed { get; init; } = 1;

    /// <summary>Nobody can join, and no room is needed. A hunt always has one.</summary>
    public bool IsAlone
    {
        get => field && _quest.battle_type != "hunt";
        init;
    }

    /// <summary>Prints what the first member hears.</summary>
    public bool IsLogged { get; init; }

    /// <summary>For each member, how many times the usual pauses his views take; the usual ones where it ends.</summary>
    public float[] Pauses { get; init; } = [];

    /// <summary>The same members fight it that many times.</summary>
    public List<Fought> Fight(int times = 1)
    {
        var others = Enumerable.Range(1, _isOver.Length - 1).Select(member => new Thread(() => Play(member, times))).ToList();
        others.ForEach(static thread => thread.Start());
        Play(0, times);
        others.ForEach(static thread => thread.Join());
        return _faults.Count == 0 ? _fights : throw new AggregateException(_faults);
    }

    void Play(int member, int times)
    {
        try
        {
            GameRandom.Seed(Seed + member);
            using var fighter = new Fighter(_server) { Pauses = member < Pauses.Length ? Pauses[member] : 1 };
            fighter.Change((player, call) => Parties.Prepare(player, call, _quest));
            for (var time = 0; time < times; time++)
                Fight(fighter, member);
        }
        catch (Exception fault)
        {
            lock (_faults)
                _faults.Add(fault);
            _isOver[member] = true;
            _frame.RemoveParticipant();
        }
    }

    void Fight(Fighter fighter, int member)
    {
        _isOver[member] = false;
        _frame.SignalAndWait();
        _ledgers[member] = null;
        if (member == 0)
            _battleId = null;
        _frame.SignalAndWait();

        var start = _clock.Elapsed;
        for (var hasBegun = false; !_areAllOver; _frame.SignalAndWait())
        {
            // The others come to help the first.
            if (!hasBegun && (member == 0 || _battleId != null))
            {
                fighter.Begin(_quest, IsAlone, member == 0 ? null : _battleId, _lesson);
                hasBegun = true;
            }
            fighter.Turn();
            if (hasBegun && fighter.Work.BattleData != null)
                Witness(fighter, member);
            _isOver[member] = hasBegun ? fighter.IsOver : _isOver[0];
        }
        if (member > 0)
            return;
        _log?.Dispose();
        _log = null;
        var seconds = fighter.Frames / 60.0;
        var quarrel = _isOver.Length > 1 ? Ledger.Disagreement([.. _ledgers.OfType<Ledger>()]) : null;
        _fights.Add(new(fighter.Outcome, seconds, fighter.Health, seconds / (_clock.Elapsed - start).TotalSeconds, quarrel));
    }

    void Witness(Fighter fighter, int member)
    {
        if (_isOver.Length > 1)
            _ledgers[member] ??= new(fighter.Work);
        if (member > 0)
            return;
        _battleId ??= fighter.Work.BattleId;
        if (IsLogged)
            _log ??= fighter.Work.OnEnqueueCommandDataObservable.Subscribe(command =>
                Console.WriteLine($"{BattleDateTime.GetElapsedTime(), 7:0.00} {fighter.Health, 5:0%}  {command}")
            );
    }
}
