using System.Globalization;
using Velto.Server;

namespace Velto.Desktop;

/// <summary>The words after <c>./velto play</c>.</summary>
sealed class PlayOptions
{
    public const string Help = """
        ./velto play
            --player DIR     a player of his own, kept in that folder: for a second window
            --size WxH       of the window or the pictures
            --slow SECONDS   every file and every answer comes later by so much, as on a slow machine
            --script FILE    a journey plays; see journeys/README.md
            --shots DIR      where its pictures go
            --offscreen      it plays without a window
            --at MOMENT      the script's day, or also its hour, in Japan: 2027-02-28T23:58
            --unseen         it plays without pictures and without the made world
            --first-day, --new, --rank-5, --veteran
                             where the player begins, with services of his own; by hand it needs --player
            --debug          with the developers' buttons on the title and under the header
        """;

    public string? Script { get; private set; }
    public string Shots { get; private set; } = "shots";
    public string? Player { get; private set; }
    public Vector2 Size { get; private set; }
    public float Lateness { get; private set; }
    public TimeProvider Clock { get; private set; } = TimeProvider.System;
    public PlayerStart? Start { get; private set; }
    public bool IsOffscreen { get; private set; }
    public bool IsUnseen { get; private set; }
    public bool IsDebug { get; private set; }

    /// <returns>What is wrong with them, if anything.</returns>
    public string? Read(string[] args)
    {
        for (var i = 0; i < args.Length; i++)
        {
            var hasValue = i + 1 < args.Length;
            switch (args[i])
            {
                case "--offscreen":
                    IsOffscreen = true;
                    break;
                case "--unseen":
                    IsUnseen = true;
                    break;
                case JourneyFile.DEBUG:
                    IsDebug = true;
                    break;
                case "--script" when hasValue:
                    Script = args[++i];
                    break;
                case "--shots" when hasValue:
                    Shots = args[++i];
                    break;
                case "--at" when hasValue:
                    if (ClockFrom.Read(args[++i]) is null)
                        return $"'{args[i]}' is no moment such as 2027-02-28T23:58";
                    Clock = new ClockFrom(args[i]);
                    break;
                case "--player" when hasValue:
                    Player = Path.GetFullPath(args[++i]);
                    break;
                case "--size" when hasValue:
                    if (EngineSettings.SizeOf(args[++i]) is not { } size)
                        return $"'{args[i]}' is no size such as 540x960";
                    Size = size;
                    break;
                case "--slow" when hasValue && float.TryParse(args[i + 1], CultureInfo.InvariantCulture, out var seconds):
                    Lateness = seconds;
                    i++;
                    break;
                case var word when JourneyFile.StartOf(word) is { } start:
                    Start = start;
                    break;
                default:
                    return $"'{args[i]}' is not known, or lacks its value\n{Help}";
            }
        }
        if (Script is not null)
            return File.Exists(Script) ? null : $"there is no script '{Script}'";
        if (IsOffscreen || IsUnseen)
            return "without a window it needs a --script: nobody could play it";
        return Start is not null && Player is null ? "a start needs --player DIR, so that your own progress stays as it is" : null;
    }
}
