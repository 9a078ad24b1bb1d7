using static Velto.GachaDefine;

namespace Velto;

/// <summary>Where the hall's animator stands.</summary>
public class GachaAnimationModel
{
    GachaAnimationState _currenGachaAnimationState = GachaAnimationState.NONE;

    public GachaAnimationState CurrentGachaAnimationState => _currenGachaAnimationState;

    public void SetCurrentGachaAnimationState(GachaAnimationState state) => _currenGachaAnimationState = state;
}
