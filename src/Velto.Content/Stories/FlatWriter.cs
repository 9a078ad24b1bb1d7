using Kind = Velto.ADV3dDefine.CommandType;

namespace Velto.Content;

/// <summary>Version 0 before a picture. Its camera only pans, and looks from the other side: depth and turns are mirrored.</summary>
sealed class FlatWriter : NamedWriter
{
    // It only leans towards a speaker, so that two stay in the picture together.
    const float TOWARDS = 0.3f;

    protected override (Kind Begin, Kind Change, Kind Place, Kind Move, Kind Turn) Kinds =>
        (Kind.INIT_2D, Kind.CHANGE_BG2D, Kind.PLACE_CHARA_2D, Kind.MOVE_CHARA_2D, Kind.ROTATE_CHARA_2D);

    protected override Vector3 PlaceOf(Actor actor) => actor.Place with { Z = -actor.Place.Z };

    protected override Vector3 AngleOf(float yaw) => new(0, 180 - yaw, 0);

    public override void Camera(CameraMove move) =>
        Add(
            Kind.MOVE_CAMERA_2D,
            new()
            {
                floatValue1 = move.To.At.X * (move.CloseTo is null ? TOWARDS : 1),
                duration1 = move.Seconds,
                ease = nameof(Ease.InOutSine),
                isLookAt = move.CloseTo is not null,
            }
        );

    protected override void TalkSet(Actor speaker, ADV3dCommandData line, bool returnsToIdle, CameraMove? camera)
    {
        if (camera is { } move)
            Camera(move);
        line.flg2 = returnsToIdle;
        line.flg3 = speaker.IsBeast;
        line.angle1 = AngleOf(speaker.Yaw);
        line.duration1 = TURN;
        Add(Kind.TALK_SET_2D, line);
    }
}
