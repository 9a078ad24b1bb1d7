using static Velto.Command3dType;

namespace Velto.Content;

/// <summary>Version 1: one small command for each thing that happens.</summary>
sealed class NumberedWriter : CommandWriter
{
    bool _hasBegun;

    public override DtoVer Version => DtoVer.VER_1_0;

    ADV3dCommandData Add(Command3dType kind, ADV3dCommandData command) => Add(default, kind, command);

    public override void Stage(string id, float turn)
    {
        if (!_hasBegun)
            Add(INIT_3D, new());
        _hasBegun = true;
        Add(
            BG,
            new()
            {
                bgId = id,
                pos1 = OnTheGround,
                angle1 = AngleOf(turn),
            }
        );
    }

    public override void Camera(CameraMove move) =>
        Add(
            CAMERA_SET,
            new()
            {
                pos1 = move.To.Eye,
                pos2 = move.To.At,
                duration1 = move.Seconds,
                pattern1 = (int)Ease.InOutSine,
                pattern2 = (int)Ease.InOutSine,
            }
        );

    public override void Say(Actor speaker, Manner manner, string text, CameraMove? camera)
    {
        if (camera is { } move)
            Camera(move);
        Act(speaker, manner, isBrief: true);
        Add(TALK_SET, Line(speaker, manner, text)).flg1 = !speaker.IsBeast;
        Lips(speaker, manner, text);
    }

    public override void Act(Actor actor, Manner manner, bool isBrief)
    {
        if (manner.Face is not null)
            Expression(actor);
        if (manner.Motions is [var only])
            Add(ANIMATION_CHARA, Motion(actor, only, 0)).flg1 = isBrief && !manner.Lasts;
        else if (manner.Motions is [_, ..] several)
        {
            Add(
                SEQ_ANIMATION,
                new() { charaId = actor.Id, seqAnimation = [.. several.Select((motion, i) => Motion(actor, motion, i * BETWEEN_MOTIONS))] }
            );
            if (isBrief && !manner.Lasts)
                Add(ANIMATION_CHARA, Motion(actor, "keep", 0)).flg1 = true; // a series doesn't end with its step by itself
        }
        if (manner.Mark != ADV3dDefine.MampType.NONE)
            Add(
                MAMP,
                new()
                {
                    charaId = actor.Id,
                    mampType = $"{manner.Mark}",
                    pos1 = actor.MarkOffset,
                    flg1 = true,
                }
            );
    }

    static ADV3dCommandData Motion(Actor actor, string motion, float delay) =>
        new()
        {
            charaId = actor.Id,
            charaAnimType = Manner.NumberOf(motion, actor)!.Value,
            delay = delay,
        };

    public override void Place(Actor actor, bool returns)
    {
        Add(PLACE_CHARA, Placing(actor)).flg1 = actor.IsSeen;
        if (!actor.IsBeast)
            Expression(actor); // only a change of face lets the eyes blink
        if (returns)
            Add(ANIMATION_CHARA, Motion(actor, "end", 0));
    }

    public override void Move(Actor actor, Walk walk)
    {
        var move = new ADV3dCommandData
        {
            charaId = actor.Id,
            moveType = $"{walk.Gait}",
            pos1 = actor.Place,
            angle1 = AngleOf(actor.Yaw),
        };
        if (walk.Way != Walk.Aim.Off && actor.Yaw == walk.Heading)
        {
            move.duration1 = walk.Seconds;
            Add(MOVE_CHARA, move).flg1 = true;
            return;
        }
        move.floatValue1 = walk.Seconds;
        move.floatValue2 = TURN;
        Add(walk.Way == Walk.Aim.Off ? LOOKAT_AND_MOVE : MOVE_TO_ROTATE, move);
    }

    public override void Turn(Actor actor, float seconds) =>
        Add(
            MOVE_CHARA,
            new()
            {
                charaId = actor.Id,
                pos1 = actor.Place,
                angle1 = AngleOf(actor.Yaw),
                duration1 = seconds,
            }
        );

    public override void Show(Actor actor) => Add(ENABLE_CHARA, new() { charaId = actor.Id, flg1 = actor.IsSeen });

    public override void Vanish(Actor actor)
    {
        Show(actor);
        Effect(EffectTypeV1.WARP_00, actor.Place, Color.White, 1);
    }

    public override void Weapon(Actor actor, bool isSeen) =>
        Add(
            SHOW_WEAPON,
            new()
            {
                charaId = actor.Id,
                flg1 = actor.IsArmed,
                flg2 = isSeen,
                flg3 = isSeen,
            }
        );

    public override void Effect(EffectTypeV1 effect, Vector3 place, Color tint, float seconds)
    {
        var command = Add(EFFECT, EffectAt(effect, place, tint, seconds));
        command.pattern2 = (int)effect;
        command.flg1 = true;
    }

    public override void EndEffect(EffectTypeV1 effect) => Add(EFFECT, new() { pattern1 = (int)effect, flg2 = true });
}
