using Kind = Velto.ADV3dDefine.CommandType;

namespace Velto.Content;

/// <summary>Version 0 on a stage: a line carries its speaker's face, movement, mark and camera.</summary>
class NamedWriter : CommandWriter
{
    const string SOFT = nameof(Ease.InOutSine);

    bool _hasBegun;

    public override DtoVer Version => DtoVer.VER_0;

    protected virtual (Kind Begin, Kind Change, Kind Place, Kind Move, Kind Turn) Kinds =>
        (Kind.INIT_3D, Kind.CHANGE_BG, Kind.PLACE_CHARA, Kind.MOVE_CHARA, Kind.ROTATE_CHARA);

    protected ADV3dCommandData Add(Kind kind, ADV3dCommandData command) => Add(kind, default, command);

    public override void ClearBalloon() => Add(Kind.HIDE_BALLOON, new());

    public override void Stage(string id, float turn)
    {
        if (_hasBegun)
            Add(Kinds.Change, new() { bgId = id });
        else
            Add(
                Kinds.Begin,
                new()
                {
                    bgId = id,
                    pos2 = OnTheGround,
                    angle2 = new Vector3(0, turn, 0),
                }
            );
        _hasBegun = true;
    }

    // The older fade waits its delay twice.
    public override void Fade(Color? colour, float seconds)
    {
        base.Fade(colour, seconds);
        if (colour is null)
            return;
        var fade = Steps[^1].commands[^1];
        fade.type = nameof(Kind.FADE);
        fade.delay /= 2;
    }

    public override void Camera(CameraMove move)
    {
        if (move.CloseTo is { } actor)
            Add(Kind.ARROUND_CHARA_CAMERA, Around(actor, move, new()));
        else if (move.FeetOf is { } owner)
            Add(
                Kind.LOOK_AT_CHARA_ID,
                new()
                {
                    charaId = owner.Id,
                    duration1 = move.Seconds,
                    ease = SOFT,
                }
            );
        else
        {
            Add(
                Kind.MOVE_CAMERA,
                new()
                {
                    pos1 = move.To.Eye,
                    duration1 = move.Seconds,
                    ease = SOFT,
                }
            );
            Add(
                Kind.LOOK_AT_POSITION,
                new()
                {
                    pos1 = move.To.At,
                    duration1 = move.Seconds,
                    ease = SOFT,
                }
            );
        }
    }

    /// <summary>These commands cut to a place around somebody; from a step further back they drift to the view that is wanted.</summary>
    static ADV3dCommandData Around(Actor actor, CameraMove move, ADV3dCommandData command)
    {
        const float FURTHER = 0.15f;
        var way = move.To.Eye - actor.Place;
        command.charaId = actor.Id;
        command.pattern1 = (int)MathF.Round(float.RadiansToDegrees(MathF.Atan2(way.X, way.Z)));
        command.floatValue1 = (way with { Y = 0 }).Length() + FURTHER;
        command.floatValue2 = way.Y;
        command.floatValue3 = move.To.At.Y;
        command.pos1 = move.To.Eye - ADV3dPlaceUtil.GetAroundCameraPosition(command.pattern1, command.floatValue1, way.Y, actor.Place);
        command.pos2 = (move.To.At - actor.Place) with { Y = 0 };
        command.duration1 = move.Seconds;
        command.ease = nameof(Ease.OutSine);
        return command;
    }

    public sealed override void Say(Actor speaker, Manner manner, string text, CameraMove? camera)
    {
        var line = Line(speaker, manner, text);
        if (manner is { Face: null, Motions: [], Mark: ADV3dDefine.MampType.NONE })
        {
            if (camera is { } move)
                Camera(move);
            Add(Kind.TALK, line).flg4 = speaker.IsBeast;
        }
        else
        {
            line.charaAnimationId = NameOf(manner.Motions.FirstOrDefault("keep"), speaker);
            line.faceId = $"{speaker.Face}";
            line.mampType = $"{manner.Mark}";
            line.pos3 = speaker.MarkOffset;
            line.flg6 = true;
            TalkSet(speaker, line, returnsToIdle: manner.Motions is [_, ..] && !manner.Lasts, camera);
            Motions(speaker, manner, first: 1, isBrief: false);
        }
        Lips(speaker, manner, text);
    }

    protected virtual void TalkSet(Actor speaker, ADV3dCommandData line, bool returnsToIdle, CameraMove? camera)
    {
        line.flg1 = speaker.IsBeast;
        line.flg2 = true;
        line.flg4 = returnsToIdle;
        line.isRelative = camera is null;
        Add(Kind.TALK_SET, camera is { } move ? Around(speaker, move, line) : line);
    }

    public override void Act(Actor actor, Manner manner, bool isBrief)
    {
        Motions(actor, manner, first: 0, isBrief);
        if (manner.Face is not null)
            Expression(actor);
        if (manner.Mark != ADV3dDefine.MampType.NONE)
            Add(
                Kind.MAMP,
                new()
                {
                    charaId = actor.Id,
                    mampType = $"{manner.Mark}",
                    pos3 = actor.MarkOffset,
                    flg6 = true,
                }
            );
    }

    void Motions(Actor actor, Manner manner, int first, bool isBrief)
    {
        for (var i = first; i < manner.Motions.Length; i++)
            Add(
                Kind.ANIMATION_CHARA,
                new()
                {
                    charaId = actor.Id,
                    charaAnimationId = NameOf(manner.Motions[i], actor),
                    faceId = $"{actor.Face}",
                    delay = i * BETWEEN_MOTIONS,
                    flg1 = isBrief && !manner.Lasts,
                }
            );
    }

    static string NameOf(string motion, Actor actor) =>
        (actor.IsBeast && motion is not ("keep" or "end") ? ADV3dDefine.MOTION_BEAST_PREFIX : "") + motion.ToUpperInvariant();

    public override void Place(Actor actor, bool returns)
    {
        Add(Kinds.Place, Placing(actor)).charaAnimationId = returns ? ADV3dDefine.END : ADV3dDefine.KEEP;
        if (!actor.IsSeen)
            Show(actor);
    }

    public override void Move(Actor actor, Walk walk)
    {
        Add(
            Kinds.Move,
            new()
            {
                charaId = actor.Id,
                moveType = $"{walk.Gait}",
                pos1 = PlaceOf(actor),
                duration1 = walk.Seconds,
                flg1 = true,
                floatValue1 = -1,
            }
        );
        if (actor.Yaw != walk.Heading)
            Add(
                Kinds.Turn,
                new()
                {
                    charaId = actor.Id,
                    angle1 = AngleOf(actor.Yaw),
                    duration1 = TURN,
                    delay = walk.Seconds,
                }
            );
    }

    public override void Turn(Actor actor, float seconds) =>
        Add(
            Kinds.Turn,
            new()
            {
                charaId = actor.Id,
                angle1 = AngleOf(actor.Yaw),
                duration1 = seconds,
            }
        );

    public override void Show(Actor actor) => Add(actor.IsSeen ? Kind.SHOW_CHARA : Kind.HIDE_CHARA, new() { charaId = actor.Id });

    public override void Vanish(Actor actor) =>
        Add(
            Kind.HIDE_CHARA,
            new()
            {
                charaId = actor.Id,
                charaSize = $"{actor.Size}",
                flg1 = true,
            }
        );

    public override void Weapon(Actor actor, bool isSeen) =>
        Add(
            actor.IsArmed ? Kind.SHOW_WEAPON : Kind.HIDE_WEAPON,
            new()
            {
                charaId = actor.Id,
                flg1 = isSeen,
                flg10 = isSeen,
            }
        );

    // Those that this version has no name for are played by their id.
    public override void Effect(EffectTypeV1 effect, Vector3 place, Color tint, float seconds)
    {
        var command = EffectAt(effect, place, tint, seconds);
        command.stringValue1 = ADV3dUtil.ResolveEffectKey(effect)!;
        var name = Enum.GetNames<ADV3dDefine.Effect>()
            .FirstOrDefault(name => ABInfoResolver.GetADVCommandEffectName(name) == command.stringValue1);
        command.effect = name ?? command.effect;
        Add(name is null ? Kind.EFFECT2 : Kind.EFFECT, command);
    }

    public override void EndEffect(EffectTypeV1 effect) => Add(Kind.HIDE_EFFECT, new() { pattern1 = (int)effect, flg1 = true });
}
