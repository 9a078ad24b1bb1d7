using static Velto.ADV3dDefine;
using Kind = Velto.ADV3dDefine.CommandType;

namespace Velto.Content;

/// <summary>Writes what happens in a scene as the commands of one version of scripts. What both versions say alike is here.</summary>
abstract class CommandWriter
{
    protected const float TURN = 0.3f,
        BETWEEN_MOTIONS = 1.1f;
    const float LETTERS_PER_LIP = 9;

    // Our ground lies at 0, and the player lowers every stage.
    protected static readonly Vector3 OnTheGround = new(0, ADV3dLoader.STAGE_DEPTH, 0);

    readonly List<(Actor Actor, ADV3dCommandData Command)> _placings = [];
    string? _label;
    Color _cover = Color.Black;

    // The player never shows the first step.
    protected CommandWriter()
    {
        BeginStep(waits: true, null);
        Add(Kind.NONE, Command3dType.NONE, new());
    }

    public abstract DtoVer Version { get; }
    public List<ADV3dStepData> Steps { get; } = [];

    /// <summary>Of all commands from now on.</summary>
    public float Delay { get; set; }

    public void BeginStep(bool waits, string? label)
    {
        Delay = 0;
        _label = Version == DtoVer.VER_0 ? label : null;
        Steps.Add(
            new()
            {
                ignoreTap = !waits,
                label = Version == DtoVer.VER_0 ? null : label,
                stepIndex = Steps.Count,
            }
        );
    }

    protected ADV3dCommandData Add(Kind named, Command3dType numbered, ADV3dCommandData command)
    {
        if (Version == DtoVer.VER_0)
            command.type = $"{named}";
        else
            command.command3dType = (int)numbered;
        command.delay += Delay;
        command.label = _label ?? "";
        _label = null;
        Steps[^1].commands.Add(command);
        return command;
    }

    public void Narrate(string text, bool isCentred)
    {
        if (isCentred)
            ClearBalloon();
        Add(Kind.NARRATION, Command3dType.NARRATION, new() { flg1 = !isCentred, talkText = text });
    }

    public void Ask(string[] texts, string[] labels)
    {
        ClearBalloon();
        Add(
            Kind.SELECT,
            Command3dType.SELECT,
            new()
            {
                selectionCount = texts.Length,
                selectionTexts = texts,
                selectionLabelArray = labels,
            }
        );
    }

    public void Jump(string label) => Add(Kind.GOTO, Command3dType.GOTO, new() { gotoLabel = label });

    public void Pause(float seconds) => Add(Kind.DELAY, Command3dType.DELAY, new() { delay = seconds });

    public void Title(string id) =>
        Add(
            Kind.TITLE,
            Command3dType.TITLE,
            new()
            {
                stringValue1 = id,
                duration1 = 0.8f,
                floatValue1 = 0.4f,
            }
        );

    /// <param name="id">None takes it away.</param>
    public void Picture(string id) => Add(Kind.IMAGE, Command3dType.IMAGE, new() { stringValue1 = id, flg1 = id != "" });

    public void Display(DisplayEffect effect, float seconds)
    {
        var command = Add(Kind.DISPLAY_EFFECT, Command3dType.DISPLAY_EFFECT, new() { displayEffect = $"{effect}", duration1 = seconds });
        if (effect != DisplayEffect.ENCOUNT)
            return;
        _cover = Color.White;
        command.floatValue1 = 0.6f; // width
        command.floatValue2 = 5; // strength
        command.floatValue3 = seconds * 0.6f; // until it brightens
        command.floatValue4 = seconds * 0.8f;
    }

    public void Sound(ADV3dDefine.AudioType type, string id, bool plays, bool loops) =>
        Add(
            Kind.AUDIO,
            Command3dType.AUDIO,
            new()
            {
                audioType = $"{type}",
                audioId = id,
                flg1 = !plays && Version == DtoVer.VER_0,
                flg2 = plays && Version != DtoVer.VER_0,
                flg3 = !plays,
                flg4 = loops,
            }
        );

    /// <param name="colour">None clears the screen.</param>
    public virtual void Fade(Color? colour, float seconds)
    {
        // Through its own colour: from white to clear black would pass through grey.
        _cover = colour ?? _cover with { A = 0 };
        Add(Kind.FADE2, Command3dType.FADE, new() { color1 = _cover, duration1 = seconds });
    }

    protected void Expression(Actor actor) =>
        Add(Kind.CHANGE_FACE, Command3dType.CHANGE_FACE, new() { charaId = actor.Id, faceId = $"{actor.Face}" });

    /// <summary>Without a voice the mouth moves for as long as the letters come, and not at all for dots.</summary>
    protected void Lips(Actor speaker, Manner manner, string text)
    {
        var letters = text.Count(char.IsLetter);
        if (manner.Voice == "")
            Add(
                Kind.SYNC_LIP,
                Command3dType.SYNC_LIP,
                new()
                {
                    charaId = speaker.Id,
                    mouthId = $"{speaker.Mouth}",
                    syncLipType = $"{speaker.Lips}",
                    isSyncLip = letters > 0,
                    pattern1 = (int)MathF.Ceiling(letters / LETTERS_PER_LIP) + 1,
                }
            );
    }

    protected static ADV3dCommandData Line(Actor speaker, Manner manner, string text)
    {
        var line = new ADV3dCommandData
        {
            charaId = speaker.Id,
            talkText = text,
            mouthId = $"{speaker.Mouth}",
            syncLipType = $"{speaker.Lips}",
            audioId = manner.Voice,
        };
        if (manner.Loudness >= Manner.Voicing.Loud)
            line.balloonType = nameof(BalloonType.ANGRY);
        if (manner.Loudness == Manner.Voicing.Shout)
            line.textSize = nameof(TextSize.LARGE);
        if (manner.Loudness == Manner.Voicing.Whisper)
            line.textSize = line.textColor = nameof(TextSize.SMALL);
        return line;
    }

    /// <summary>A figure is built once, at its first placing: a weapon that it gets later must be named there too.</summary>
    protected ADV3dCommandData Placing(Actor actor)
    {
        var placing = new ADV3dCommandData
        {
            charaId = actor.Id,
            pos1 = PlaceOf(actor),
            angle1 = AngleOf(actor.Yaw) + Vector3.UnitZ * (actor.IsUpsideDown ? 180 : 0),
            charaSize = $"{actor.Size}",
            isShow = false,
        };
        _placings.Add((actor, placing));
        foreach (var (placed, command) in _placings)
        {
            command.stringValue1 = placed.Weapon;
            command.pattern1 = (int)(placed.Weapon == "" ? WeaponCategory.NONE : CharacterDefine.ResolveWeaponCategory(placed.Weapon));
        }
        return placing;
    }

    protected static ADV3dCommandData EffectAt(EffectTypeV1 effect, Vector3 place, Color tint, float seconds) =>
        new()
        {
            pattern1 = (int)effect,
            pos1 = place,
            color1 = tint,
            floatValue2 = seconds,
            floatValue3 = seconds > 0 ? EFFECT_FADEOUT_DEFAULT_SPEED : 0,
        };

    protected virtual Vector3 PlaceOf(Actor actor) => actor.Place;

    protected virtual Vector3 AngleOf(float yaw) => new(0, yaw, 0);

    public virtual void ClearBalloon() { }

    public abstract void Stage(string id, float turn);

    public abstract void Camera(CameraMove move);

    public abstract void Say(Actor speaker, Manner manner, string text, CameraMove? camera);

    /// <param name="isBrief">It ends with its step, unless it is a posture.</param>
    public abstract void Act(Actor actor, Manner manner, bool isBrief);

    /// <param name="returns">He may still be in the pose in which he left.</param>
    public abstract void Place(Actor actor, bool returns);

    public abstract void Move(Actor actor, Walk walk);

    public abstract void Turn(Actor actor, float seconds);

    /// <summary>Or hides, as the actor is now.</summary>
    public abstract void Show(Actor actor);

    public abstract void Vanish(Actor actor);

    /// <summary>Draws or sheathes, as the actor is now.</summary>
    public abstract void Weapon(Actor actor, bool isSeen);

    /// <param name="seconds">0 until it is ended.</param>
    public abstract void Effect(EffectTypeV1 effect, Vector3 place, Color tint, float seconds);

    public abstract void EndEffect(EffectTypeV1 effect);
}
