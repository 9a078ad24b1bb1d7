namespace Velto;

/// <summary>A text of a button: every text takes part in the button's looks, whichever pictures were chosen to.</summary>
public sealed class VeltoButtonBaseAnimationTargetTextInfo(Label target, Color defaultColor)
    : VeltoButtonBaseAnimationTargetInfo(target, defaultColor);
