namespace Velto;

/// <summary>One of those who stand by the daily box, and the place there.</summary>
public sealed record HappyBoxCharacterLoadInfo(IHappyBoxCharacterData happyBoxCharacterData, Presenter anchor)
{
    /// <summary>None until it is loaded, and when it can't be.</summary>
    public OutGameCharaController? characterController => anchor.Character;
}
