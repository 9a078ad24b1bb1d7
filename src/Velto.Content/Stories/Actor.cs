namespace Velto.Content;

/// <summary>Somebody in a scene, as he stands after the lines read so far.</summary>
sealed class Actor(string id, string name)
{
    const float USUAL_HEIGHT = 1.52f,
        BEAST_HEIGHT = 1,
        TO_THE_MIDDLE = 20,
        MOST_TURN = 24,
        HAIR = 0.24f;

    // The game takes everybody to be as tall as his skeleton. Two have one of their own; others are small or tall on the usual one.
    static readonly Dictionary<string, float> Skeletons = new() { ["npc-tibb"] = 0.98f, ["npc-heft"] = 2 };
    static readonly Dictionary<string, float> Statures = new()
    {
        ["npc-keeper"] = 0.83f,
        ["npc-mika"] = 0.87f,
        ["npc-pell"] = 0.9f,
        ["npc-lamp-boy"] = 0.9f,
        ["npc-hepsa"] = 0.91f,
        ["npc-ambrel"] = 1.05f,
        ["npc-garrik"] = 1.08f,
        ["npc-stint"] = 1.12f,
    };

    // How far hats reach forward.
    static readonly Dictionary<string, float> Brims = new()
    {
        ["npc-vela"] = 0.42f,
        ["npc-ambrel"] = 0.32f,
        ["npc-stint"] = 0.3f,
        ["npc-tibb"] = 0.2f,
    };

    // How high the head is in poses that last, as a share of standing.
    static readonly Dictionary<string, float> Postures = new()
    {
        ["sit_ready"] = 0.82f,
        ["sit2_ready"] = 0.62f,
        ["falldown_ready"] = 0.4f,
    };

    string _posture = "";

    public string Id => id;
    public string Name => name;
    public bool IsBeast => ADV3dUtil.IsBeast(id);
    public Vector3 Place { get; private set; }

    /// <summary>Degrees; 0 faces the usual camera.</summary>
    public float Yaw { get; set; }
    public EnemySize Size { get; set; }
    public CharacterDefine.Face Face { get; private set; }
    public string Weapon { get; set; } = "";
    public bool IsArmed { get; set; }

    /// <summary>His place is then where his feet are, above his head.</summary>
    public bool IsUpsideDown { get; set; }
    public bool IsPlaced { get; private set; }
    public bool WasEverPlaced { get; private set; }
    public bool IsSeen { get; set; }

    /// <summary>On the way in or out: the wide view doesn't make room for him.</summary>
    public bool IsPassing { get; private set; }

    float Growth => Statures.GetValueOrDefault(id, 1);
    float HeadSize => IsBeast ? 1 : MathF.Max(1, Standing / USUAL_HEIGHT);
    public float Standing =>
        Skeletons.GetValueOrDefault(id, IsBeast ? BEAST_HEIGHT : USUAL_HEIGHT)
        * Growth
        * CharacterDefine.GetEnemyScale(Size, isHumanoid: false);
    public float Height => Standing * Postures.GetValueOrDefault(_posture, 1);
    public float Radius => Standing * (IsBeast ? 0.4f : 0.18f);
    public Vector3 Head => Place + Vector3.UnitY * (Height - Standing * 0.12f) * (IsUpsideDown ? -1 : 1);

    /// <summary>Between words the mouth would close into its usual smile.</summary>
    public SyncLipType Lips =>
        Face is CharacterDefine.Face.SAD or CharacterDefine.Face.ANGRY ? SyncLipType.NORMAL : SyncLipType.RANDOM_CLOSE;

    public CharacterDefine.Mouth Mouth =>
        Face == CharacterDefine.Face.CLOSE_EYES ? CharacterDefine.Mouth.NORMAL : (CharacterDefine.Mouth)Face;

    /// <summary>The game puts a mark over where a standing head would be; it belongs beside the head where that is now, before hair and hats.</summary>
    public Vector3 MarkOffset =>
        new(
            (Place.X > 0.1f ? -0.2f : 0.2f) * HeadSize,
            Height - (IsBeast ? BEAST_HEIGHT : Standing / Growth) - 0.2f,
            Brims.GetValueOrDefault(id, HAIR) * HeadSize
        );

    public static bool IsPosture(string motion) => Postures.ContainsKey(motion);

    public void Enter(Vector3 place)
    {
        Place = place;
        Yaw = RestingYaw;
        Size = EnemySize.SMALL;
        Face = CharacterDefine.Face.NORMAL;
        IsPlaced = WasEverPlaced = IsSeen = true;
        IsPassing = MathF.Abs(place.Z) > 2.6f && !IsBeast;
        IsUpsideDown = false;
        _posture = "";
    }

    public void Exit() => IsPlaced = IsSeen = false;

    /// <returns>The direction in which he goes.</returns>
    public float MoveTo(Vector3 place, Walk.Aim way)
    {
        var heading = float.RadiansToDegrees(MathF.Atan2(place.X - Place.X, place.Z - Place.Z));
        Place = place;
        IsPassing = way != Walk.Aim.To;
        Yaw = IsPassing || MathF.Abs(heading - RestingYaw) < MOST_TURN ? heading : RestingYaw;
        _posture = "";
        return heading;
    }

    /// <summary>What is left to do of a manner: who sits already doesn't sit down again.</summary>
    public Manner Takes(Manner manner)
    {
        Face = manner.Face ?? Face;
        if (manner.Motions is ["bow_ready"])
            manner = manner with { Motions = ["bow_ready", "end"] }; // or the face is hidden for the whole line
        if (manner.Motions is [var only] && only == _posture)
            return manner with { Motions = [] };
        if (_posture != "" && manner.Motions is [not "end", ..])
            manner = manner with { Motions = ["end", .. manner.Motions] }; // nobody leaps up from the ground
        if (manner.Motions is [.., var last])
            _posture = manner.Lasts ? last : "";
        return manner;
    }

    // People turn a little towards the middle, where the others are.
    float RestingYaw => Math.Clamp(-Place.X * TO_THE_MIDDLE, -MOST_TURN, MOST_TURN);
}
