using System.Text.RegularExpressions;
using static Velto.ADV3dDefine;

namespace Velto.Content;

// Stage directions: what people do, and what camera, light and sound do.
public sealed partial class StoryScript
{
    const float RUNNING_SPEED = 4,
        LEAST_WALK = 0.3f,
        TURN = 0.4f,
        DIM = 0.68f,
        ENCOUNTER = 0.7f;

    public static readonly string[] Effects = [.. Enum.GetNames<EffectTypeV1>().Select(static name => name.ToLowerInvariant())];

    // The camera comes last: it must know where everybody ends up.
    void Direct(string[] directions)
    {
        BeginStep(waits: false);
        _writer.ClearBalloon();
        var hasCamera = false;
        var hasPeople = false;
        foreach (var direction in directions.OrderBy(IsCamera))
        {
            var wait = Waiting.Match(direction);
            var text = wait.Success ? direction[..wait.Index] : direction;
            _writer.Delay = wait.Success ? DirectionWords.Number(wait.Groups[1].Value) : 0;
            hasCamera |= IsCamera(text);
            if (Directed.Match(text) is { Success: true } directed)
            {
                hasPeople = true;
                Act(Cast(directed.Groups["who"].Value), directed.Groups["how"].Value, new(directed.Groups["rest"].Value));
            }
            else
                Stage(new(text));
        }
        _writer.Delay = 0;
        if (hasPeople && !hasCamera && _director.ShowScene() is { } move)
            _writer.Camera(move);
        Faults.AddRange(_director.Crowded().Select(fault => (_line, fault)));

        static bool IsCamera(string direction) => direction.StartsWith("camera ", StringComparison.Ordinal);
    }

    void Act(Actor actor, string how, DirectionWords words)
    {
        var verb = words.Next();
        if (verb != "at" && !actor.IsPlaced)
            throw new FormatException($"{actor.Name} is not on the stage");
        switch (verb)
        {
            case "at":
                Place(actor, words);
                break;
            case "walks":
                Move(actor, MoveType.WALK, words);
                break;
            case "runs":
                Move(actor, MoveType.RUN, words);
                break;
            case "slides":
                Move(actor, MoveType.KEEP, words);
                break;
            case "turns":
                actor.Yaw = words.Number();
                _writer.Turn(actor, words.NumberAfter("in", TURN));
                break;
            case "leaves" or "appears":
                actor.IsSeen = verb == "appears";
                _writer.Show(actor);
                break;
            case "vanishes":
                actor.IsSeen = false;
                _writer.Vanish(actor);
                break;
            case "draws" or "sheathes":
                if (actor.Weapon == "" || actor.IsArmed == (verb == "draws"))
                    throw new FormatException($"{actor.Name} has nothing to do that with");
                actor.IsArmed = verb == "draws";
                _writer.Weapon(actor, isSeen: true);
                break;
            case "" when how != "":
                break;
            case "":
                throw new FormatException("and does what?");
            default:
                throw new FormatException($"nobody knows how to '{verb}'");
        }
        words.End();
        if (how != "")
            _writer.Act(actor, actor.Takes(Manner.Read(how, actor)), isBrief: false);
    }

    void Place(Actor actor, DirectionWords words)
    {
        if (actor.IsArmed)
            Disarm(actor);
        var returns = actor.WasEverPlaced;
        actor.Enter(words.Point());
        while (!words.IsAtEnd)
            switch (words.Next())
            {
                case "turn":
                    actor.Yaw = words.Number();
                    break;
                case "size":
                    actor.Size = words.OneOf<EnemySize>();
                    break;
                case "hidden":
                    actor.IsSeen = false;
                    break;
                case "upside-down":
                    actor.IsUpsideDown = true;
                    break;
                case "with":
                    actor.Weapon = Uses(words.Next());
                    break;
                default:
                    throw new FormatException($"'{words.Last}' says nothing about a place: turn, size, hidden, upside-down, with");
            }
        _writer.Place(actor, returns);
    }

    void Disarm(Actor actor)
    {
        actor.IsArmed = false;
        _writer.Weapon(actor, isSeen: false);
    }

    /// <summary>"to" ends facing the others, "by" keeps the direction for a next move, "off" turns first and goes out of the scene.</summary>
    void Move(Actor actor, MoveType gait, DirectionWords words)
    {
        var way = words.OneOf<Walk.Aim>();
        var from = actor.Place;
        var heading = actor.MoveTo(words.Point(), way);
        var seconds = words.NumberAfter(
            "in",
            MathF.Max(LEAST_WALK, Vector3.Distance(from, actor.Place) / (gait == MoveType.RUN ? RUNNING_SPEED : 1))
        );
        _writer.Move(actor, new(gait, way, heading, seconds));
    }

    void Stage(DirectionWords words)
    {
        switch (words.Next())
        {
            case "stage":
                foreach (var left in _director.ClearStage())
                    _writer.Show(left);
                _writer.Stage(Uses(words.Next()), words.NumberAfter("turn", 0));
                break;
            case "camera":
                _writer.Camera(Camera(words));
                break;
            case "music":
                _writer.Sound(
                    ADV3dDefine.AudioType.BGM,
                    words.Takes("off") ? "" : Uses(words.Next()),
                    plays: words.Last != "off",
                    loops: false
                );
                break;
            case "sound":
                var stops = words.Takes("off");
                _writer.Sound(ADV3dDefine.AudioType.SE, Uses(words.Next()), plays: !stops, loops: words.Takes("loop"));
                break;
            case "fade":
                var isIn = words.Takes("in");
                if (!isIn && !words.Takes("out"))
                    throw new FormatException("in or out?");
                var seconds = words.Number();
                _writer.Fade(
                    isIn ? null
                        : words.Takes("white") ? Color.White
                        : Color.Black,
                    seconds
                );
                break;
            case "dim":
                _writer.Fade(Color.Black with { A = DIM }, words.Number());
                break;
            case "shake":
                _writer.Display(DisplayEffect.CAMERA_SHAKE, words.Number());
                break;
            case "flash":
                _writer.Display(DisplayEffect.FLASH, 0);
                break;
            case "encounter":
                _writer.Display(DisplayEffect.ENCOUNT, ENCOUNTER);
                break;
            case "effect" when words.Takes("off"):
                _writer.EndEffect(words.OneOf<EffectTypeV1>());
                break;
            case "effect":
                var effect = words.OneOf<EffectTypeV1>();
                _writer.Effect(
                    effect,
                    words.Takes("at") ? words.Point() : default,
                    words.Takes("tinted") ? new(words.Number(), words.Number(), words.Number()) : Color.White,
                    words.NumberAfter("for", 0)
                );
                break;
            case "picture":
                _writer.Picture(words.Takes("off") ? "" : Uses(words.Next()));
                break;
            case "title":
                Uses(ABInfoResolver.GetEventTitleInfo(words.Next()).assetName);
                _writer.Title(words.Last);
                break;
            case "wait":
                _writer.Pause(words.Number());
                break;
            default:
                throw new FormatException(
                    $"'{words.Last}' is no stage direction: stage, camera, music, sound, fade, dim, shake, flash, encounter, effect, picture, title, wait, or a NAME"
                );
        }
        words.End();
    }

    CameraMove Camera(DirectionWords words)
    {
        if (words.Takes("wide"))
            return _director.HoldWide(words.NumberAfter("in", 0));
        if (words.Takes("feet"))
            return _director.HoldFeet(Cast(words.Next()), words.NumberAfter("in", 0));
        if (words.IsAtName)
            return _director.HoldClose(Cast(words.Next()), words.NumberAfter("in", 0));
        var eye = words.Point();
        if (!words.Takes("look"))
            throw new FormatException("a camera stands somewhere and looks somewhere: camera 0 1.2 3 look 0 1 0");
        return _director.Hold(new(eye, words.Point()), words.NumberAfter("in", 0));
    }

    [GeneratedRegex(Who + @"(?<rest>\s+[a-z].*|\s*)$")]
    private static partial Regex Directed { get; }

    [GeneratedRegex(@"\s+after\s+([0-9.]+)$")]
    private static partial Regex Waiting { get; }
}
