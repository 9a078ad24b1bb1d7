namespace Velto.Content;

/// <summary>The colours of a beast of one attribute.</summary>
sealed record Hide(Vector3 Body, Vector3 Belly, Vector3 Dark, Vector3 Horn, Vector3 Wing, Vector3 Eye, Vector3 Rock, Vector3 RockDark, Vector3 Moss, Vector3 Core, Vector3 Crystal)
{
    Hide(params uint[] c) : this(Paint.Of(c[0]), Paint.Of(c[1]), Paint.Of(c[2]), Paint.Of(c[3]), Paint.Of(c[4]), Paint.Of(c[5]), Paint.Of(c[6]), Paint.Of(c[7]), Paint.Of(c[8]), Paint.Of(c[9]), Paint.Of(c[10])) { }

    /// <summary>Fire, water, wind, earth, light and dark.</summary>
    public static readonly Hide[] Of =
    [
        new(0xD8472F, 0xFFD9A0, 0x4A1420, 0xFFF0CF, 0x8F2038, 0xFFE066, 0x8A6A66, 0x5D4450, 0xC9743A, 0xFF6A24, 0xFFA63A),
        new(0x3B93D0, 0xDCF6FF, 0x14284F, 0xFFF3D0, 0x2A5FA8, 0xFFF2A0, 0x6D8AA6, 0x4A5F85, 0x4FB0A4, 0x4FE0FF, 0x8FE9FF),
        new(0x3FAE7A, 0xE6F9C8, 0x123C38, 0xFFF0C8, 0x1F7A6C, 0xFFF08A, 0x7F9A86, 0x56746A, 0x7CC35A, 0x9DFF7A, 0xB6FFD0),
        new(0xB07A42, 0xF7E2B8, 0x3A2420, 0xF3E2BD, 0x7A4A30, 0xFFC94A, 0x6F7F96, 0x4C5A74, 0x62A86B, 0xFFB03A, 0x6FD9FF),
        new(0xF0C04E, 0xFFFBE6, 0x5A3A22, 0xFFFFFF, 0xE08A3A, 0x58C8FF, 0xD8D0BF, 0xABA0A4, 0x8FC98A, 0xFFE680, 0xFFF2B0),
        new(0x7D50CC, 0xECDCFF, 0x23123F, 0xF7E6BF, 0x4A2B8C, 0xFFE24F, 0x62588A, 0x433A68, 0x7A5FC0, 0xD27BFF, 0xE39BFF),
    ];
}
