using Velto.Server;

namespace Velto.Desktop;

// Up to four players on the same services. The script leads one of them; the games of the others go on, frame for frame.
sealed partial class ScriptedGame
{
    const int MostPlayers = 4;

    readonly List<Seat> _seats = [];
    Seat _led;

    /// <summary>Of the player whom the script leads now.</summary>
    public Engine Engine => _led.Engine!;

    Seat Sit(string name, PlayerStart start)
    {
        if (_seats.Count == MostPlayers)
            throw new JourneyException($"there is no seat for '{name}': {MostPlayers} are playing");
        var isFirst = _seats.Count == 0;
        var storage = isFirst ? _settings.Storage! : Path.Combine(_settings.Storage!, "others", name);
        var seat = new Seat(name, storage, onThisThread: isFirst) { Start = start };
        lock (_errors)
            _seats.Add(seat);
        return seat;
    }

    void Open(Seat seat) =>
        seat.Do(() =>
        {
            var isFirst = seat == _seats[0];
            var unwatched = _settings with
            {
                Window = false,
                Offscreen = _settings.Window || _settings.Offscreen,
                Sound = false,
                Seed = _settings.Seed + _seats.IndexOf(seat),
            };
            seat.Engine = new((isFirst ? _settings : unwatched) with { Storage = seat.Storage });
            GameRandom.Seed(seat.Engine.Settings.Seed);
            DateUtils.Follow(Server.Settings.Clock);
            if (!_playsElsewhere)
                Server.Use();
            if (_isAlone && isFirst)
                seat.Engine.Root.AddChild<VeltoLogger>();
            VeltoProjectKernelScene.Start();
        });

    void Lead(string name, string[] options)
    {
        var start = options switch
        {
            [] => _seats[0].Start,
            [var word] when JourneyFile.StartOf(word) is { } named => named,
            _ => throw new JourneyException($"'{string.Join(' ', options)}' is no start: {JourneyFile.StartWords}"),
        };
        var clipboard = Screen.Clipboard;
        _led = _seats.Find(seat => seat.Name == name) ?? Sit(name, start);
        Server.Api.Newcomer = new(_led.Start, _led.Name);
        if (_led.Engine is null)
            Open(_led);
        _led.Do(() => Screen.Clipboard = clipboard);
        Journey.Follow(Engine);
    }

    void Quit(string name)
    {
        if (_seats.Find(seat => seat.Name == name) is not { } seat || seat == _led)
            throw new JourneyException($"'{name}' must be one of the other players");
        seat.Close();
    }

    void Restart()
    {
        _led.Close();
        Open(_led);
        Journey.Follow(Engine);
    }

    // In every game at the same moment, or they would disagree.
    void FillSp()
    {
        foreach (var seat in _seats.Where(static seat => seat.Engine is not null))
            seat.Do(static () =>
            {
                var work =
                    Engine.Current.Root.AllBelow<BaseBattleWork>().FirstOrDefault()
                    ?? throw new JourneyException("somebody is in no battle");
                foreach (var user in work.PlayerParty.BattleUsers.Where(static user => !user.IsHelper))
                foreach (var fighter in work is BattleLabyrinthWork ? user.BattleCharacters : [user.ActiveBattleCharacter])
                    fighter.IncrementSp(VeltoConfig.INGAME_MAX_SP);
            });
    }

    void AfterFrame()
    {
        _led.Popups.Look();
        _pictures?.Look(Engine);
        // The first player's ears hear on while another leads, or all that they missed would sound at once.
        if (_seats[0].Engine is { } first)
            _sounds?.Listen(first, Journey.Length);
        foreach (var seat in _seats)
            if (seat != _led && seat.Engine is not null)
                seat.Do(TurnHere);

        void TurnHere()
        {
            Engine.Current.WaitForTasks(Journey.Player.LongestAnswer);
            Engine.Current.Turn();
        }
    }
}
