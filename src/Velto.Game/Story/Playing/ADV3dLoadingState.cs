namespace Velto;

/// <summary>How far a story has come before it plays.</summary>
public enum ADV3dLoadingState
{
    NONE,
    LOADING_JSON,
    LOADING_THUMB,
    LOADING_BG,
    LOADING_BG2D,
    LOADING_AUDIO,
    LOADING_IMAGE_OBJECT,
    LOADING_CHARA,
    COMPLETE_DOWNLOAD,
    COMPLETE_LOAD,
}
