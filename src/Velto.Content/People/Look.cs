namespace Velto.Content;

/// <summary>Build, colours and face of one person; colours are 0xRRGGBB.</summary>
sealed record Look
{
    public bool Woman { get; init; } = true;
    /// <summary>Of the whole figure, of the head alone, and how broad.</summary>
    public float Scale { get; init; } = 1;
    public float Head { get; init; } = 1.12f;
    public float Bulk { get; init; } = 1;
    /// <summary>How strong bare arms are, and by how many metres the waist is rounder.</summary>
    public float Arms { get; init; } = 1;
    public float Belly { get; init; }

    public uint Skin { get; init; } = 0xFFE6D4;
    public uint Hair { get; init; } = 0xC2D4F0;
    public uint HairTip { get; init; }
    public uint HairShine { get; init; } = 0xFFFFFF;

    public uint Main { get; init; }
    public uint Second { get; init; }
    public uint Third { get; init; }
    public uint Trim { get; init; } = 0xF2C562;
    public uint Legs { get; init; }
    public uint Boots { get; init; }
    public uint Gloves { get; init; }
    public uint Gem { get; init; } = 0x35C8FF;
    public uint Belt { get; init; } = 0x6B4630;
    public uint Metal { get; init; } = 0xDFE8F4;
    public uint Cape { get; init; }
    public uint CapeLining { get; init; }

    /// <summary>The iris from its middle, its dark top and its light bottom.</summary>
    public uint Eye { get; init; }
    public uint EyeDark { get; init; }
    public uint EyeLight { get; init; }
    public uint Lash { get; init; } = 0x2A2438;
    public uint Brow { get; init; }
    /// <summary>Degrees; above 0 looks stern.</summary>
    public float BrowTurn { get; init; }
    public float BrowWeight { get; init; } = 1;
    /// <summary>How far the upper lid hangs, in pixels of an eye 95 high.</summary>
    public float Lid { get; init; }
    /// <summary>Degrees by which the outer corners of the eyes rise.</summary>
    public float EyeTilt { get; init; }
    /// <summary>The mouth at rest, about 40 wide around 0; a closed shape stands open.</summary>
    public string Lips { get; init; } = "M-22,-4 Q0,11 22,-4";
    public bool Freckles { get; init; }
    public float EyeSize { get; init; } = 1;
    /// <summary>Height on the face down to which the hair throws its shadow; 0 none.</summary>
    public float FringeShade { get; init; } = 0.141f;
    public float Blush { get; init; } = 1;
    /// <summary>0 to 1: folds beside nose and mouth and under the eyes.</summary>
    public float Age { get; init; }
    /// <summary>With narrow eyes, crow's feet and a lined forehead.</summary>
    public bool IsOld => Age > 0.8f;
    /// <summary>By which share the jaw is wider.</summary>
    public float Jaw { get; init; }
    /// <summary>The mouth lies in a beard and needs lips to be seen.</summary>
    public bool IsBearded { get; init; }
}
