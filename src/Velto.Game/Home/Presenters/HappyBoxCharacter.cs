namespace Velto;

/// <summary>Whoever stands by the daily box today.</summary>
public class HappyBoxCharacter : PresentingHost
{
    HappyBoxCharacterBase _characterView = null!;

    protected override PresentingCharacter View => _characterView;

    /// <param name="callback">Whether all have come.</param>
    public void Setup(HappyBoxDisplayData data, Action<bool>? callback)
    {
        _characterView = data.HappyBoxCharacterGroupData?.Type switch
        {
            HappyBoxCharacterGroupType.SPECIAL1 => Object.AddChild<HappyBoxCharacterSpecial1>(),
            HappyBoxCharacterGroupType.SPECIAL2 => Object.AddChild<HappyBoxCharacterSpecial2>(),
            _ => Object.AddChild<HappyBoxCharacterNormal>(),
        };
        _characterView.Setup(data, data.HappyBoxCharacterGroupData, callback);
    }
}
