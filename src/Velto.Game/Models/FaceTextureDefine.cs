namespace Velto;

/// <summary>Where in the picture of a face each pair of eyes and each mouth lies.</summary>
public static class FaceTextureDefine
{
    public const float FACE_TEX_SIZE = 1024,
        FACE_TEX_HALF_SIZE = FACE_TEX_SIZE * 0.5f,
        FACE_UV_HEIGHT = 204,
        MOUTH_UV_WIDTH = 170,
        MOUTH_UV_HEIGHT = 104;

    /// <summary>By <see cref="CharacterDefine.Face"/>.</summary>
    public static readonly Vector4[] UV_EYE = [At(0, 0), At(1, 0), At(0, 1), At(1, 1), At(0, 2), At(1, 2), At(0, 3)];

    /// <summary>By <see cref="CharacterDefine.Mouth"/>.</summary>
    public static readonly Vector4[] UV_MOUTH =
    [
        Mouth(0, 0),
        Mouth(1, 0),
        Mouth(2, 0),
        Mouth(3, 0),
        Mouth(4, 0),
        Mouth(5, 0),
        Mouth(0, 1),
        Mouth(1, 1),
    ];

    static Vector4 At(int column, int row) => new Vector4(column * FACE_TEX_HALF_SIZE, -row * FACE_UV_HEIGHT, 0, 0) / FACE_TEX_SIZE;

    static Vector4 Mouth(int column, int row) => new Vector4(column * MOUTH_UV_WIDTH, -row * MOUTH_UV_HEIGHT, 0, 0) / FACE_TEX_SIZE;
}
