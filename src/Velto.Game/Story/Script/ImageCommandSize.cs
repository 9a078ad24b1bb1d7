namespace Velto;

/// <summary>How large a story shows a picture.</summary>
public enum ImageCommandSize
{
    SIZE_512_512,
    SIZE_1024_1024,
    SIZE_1080_1920,
}
