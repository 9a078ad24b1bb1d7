namespace Velto.Content;

/// <summary>What weapons of one attribute are made of.</summary>
sealed record Metals(Vector3 Steel, Vector3 Gold, Vector3 Gem, Vector3 Grip, Vector3 Wood, Vector3 Accent)
{
    Metals(uint steel, uint gold, uint gem, uint grip, uint wood, uint accent)
        : this(Paint.Of(steel), Paint.Of(gold), Paint.Of(gem), Paint.Of(grip), Paint.Of(wood), Paint.Of(accent)) { }

    /// <summary>Fire, water, wind, earth, light and dark, in the order of the attributes.</summary>
    public static readonly Metals[] Of =
    [
        new(0xFFDCC0, 0xF0A040, 0xFF4A22, 0x5A2026, 0xB8402A, 0xD83A26), new(0xDCECFF, 0xF2C562, 0x2FB8FF, 0x24406F, 0x2F7FC0, 0x2A62B8),
        new(0xDCF7EA, 0xE9D27A, 0x2FE39B, 0x24584A, 0x2F9E74, 0x1F8A64), new(0xE9DCC8, 0xD09A48, 0xFFA42E, 0x4D3624, 0x94663A, 0x9A5E2C),
        new(0xFFFFFF, 0xFFCB45, 0xFFE36A, 0x8A5A34, 0xE8C260, 0xE89A34), new(0xD3C6F4, 0xB49AF0, 0xC05AFF, 0x2C1F4A, 0x6A45B8, 0x51309A),
    ];
}
