namespace Velto;

/// <summary>The drawings that effects consist of, each in three tones, in their order on the packaged sheet.</summary>
public enum EffectShape
{
    Dot,
    Star,
    BigStar,
    Ray,
    Spark,
    Shard,
    Drop,
    Flame,
    Moon,
    Rock,
    Leaf,
    Plus,
    Arrow,
    Burst,
    Ring,
    BrokenRing,
    Smoke,
    Slash,
    Beam,
    Blob,
    Haze,
    Veil,
    Sunburst,
    Hex,
    Heart,
    Skull,
    Bolt,
    Bubble,
    Flake,
    Shield,
    Blade,
    Padlock,
    Question,
    Swirl,
    Crack,
    Cog,
    FiveStar,
    Paper,
    Coin,
    MagicCircle,
}

/// <summary>How a particle's picture stands.</summary>
public enum EffectFacing
{
    /// <summary>Towards the camera; its orbit lies in the effect's x and y and turns it too.</summary>
    Camera,

    /// <summary>Towards the camera, along its way.</summary>
    Stretched,
    Ground,

    /// <summary>Standing on its place, along the effect's y.</summary>
    Beam,

    /// <summary>Towards the camera; its orbit goes around the effect's y and leaves it upright.</summary>
    Upright,

    /// <summary>Across the effect's z.</summary>
    Wall,
}

/// <summary>Some particles of one kind. Where each is at any time follows from its start, so nothing is simulated.</summary>
public sealed record Emitter
{
    public EffectShape Shape { get; init; }
    public EffectFacing Facing { get; init; }
    public int Count { get; init; } = 1;

    /// <summary>Seconds: the first particle, between two, and how long each lives (less the spread by chance).</summary>
    public float Start { get; init; }
    public float Gap { get; init; }
    public float Life { get; init; } = 1;
    public float LifeSpread { get; init; }

    /// <summary>Each particle is born again when it ends.</summary>
    public bool Loops { get; init; }

    /// <summary>One for each particle, or fewer that are used in turn.</summary>
    public Vector3[] Places { get; init; } = [Vector3.Zero];
    public Vector3[] Speeds { get; init; } = [Vector3.Zero];
    public float[] Angles { get; init; } = [0];
    public float Drag { get; init; }
    public float Gravity { get; init; }

    /// <summary>Turns a second of the place around the middle (radians), and how far out it is over the life.</summary>
    public float Orbit { get; init; }
    public float[] Reach { get; init; } = [1];
    public float AngleSpread { get; init; }
    public float Spin { get; init; }

    /// <summary>Half the width over the life, at equal steps; so is the opacity.</summary>
    public float[] Size { get; init; } = [1];
    public float SizeSpread { get; init; }
    public float[] Alpha { get; init; } = [1];

    /// <summary>Height to width.</summary>
    public float Aspect { get; init; } = 1;

    /// <summary>Of the body and the rim; the hottest part is white unless the thing is <see cref="Solid"/>.</summary>
    public Color Core { get; init; } = Color.White;
    public Color Edge { get; init; } = Color.White;
    public bool Solid { get; init; }

    /// <summary>0 paints, 1 adds light.</summary>
    public float Light { get; init; } = 0.5f;

    /// <summary>Before all else, also inside the figure.</summary>
    public bool OnTop { get; init; }
    public uint Seed { get; init; } = 3;

    internal float End => Start + Gap * (Count - 1) + Life;
}

/// <summary>A band along a way through space, seen through a window that runs over it: blades, trails, curtains of light.</summary>
public sealed record Ribbon
{
    public EffectShape Shape { get; init; } = EffectShape.Slash;
    public float Start { get; init; }
    public float Life { get; init; } = 0.4f;

    /// <summary>It begins again when it ends.</summary>
    public bool Loops { get; init; }

    /// <summary>Both edges of the whole way, corner by corner.</summary>
    public Vector3[] Outer { get; init; } = [];
    public Vector3[] Inner { get; init; } = [];

    /// <summary>Where the window begins and ends over the life, 0 to 1 of the way.</summary>
    public float[] Tail { get; init; } = [0];
    public float[] Head { get; init; } = [1];
    public float[] Width { get; init; } = [1];
    public float[] Alpha { get; init; } = [1];
    public Color Core { get; init; } = Color.White;
    public Color Edge { get; init; } = Color.White;
    public float Light { get; init; } = 0.5f;
    public bool OnTop { get; init; }
}
