namespace Velto;

/// <summary>Pictures of the tips.</summary>
public static class TutorialTipsDefine
{
    public static readonly string[] adv0 = ["tutorial_tips_001", "tutorial_tips_002", "tutorial_tips_003"];
    public static readonly string[] deck_edit = adv0,
        debug = adv0;
}
