namespace Velto.Tools;

/// <summary>What the check of people offers: whom to show, or how to move him.</summary>
public enum CharaCheckMode
{
    NONE,
    LOAD_CHARA,
    ANIMATION_CHARA,
}
