namespace Velto;

/// <summary>The door to the hall in which draws are shown. It stands behind all pages of the draws, and goes when the player leaves them.</summary>
public class GachaAnimationManager : HallSingleton<GachaAnimationManager>
{
    [Scene]
    SceneObject _gachaAnimationParent;

    [Scene]
    Template<GachaFacilityController> _gachaAnimationTemplate;

    GachaFacilityController? _gachaFacility;

    public void InstantiateAndSetupGachaFacility(GachaFacilityController? gachaFacility)
    {
        if (_gachaFacility != null)
            return;
        _gachaFacility = gachaFacility ?? _gachaAnimationTemplate.Create(_gachaAnimationParent);
        _gachaFacility.Object.Active = true;
        _gachaFacility.Setup();
    }

    /// <summary>Loads all that the draw needs, then begins to show it.</summary>
    public async Routine DataLoadAndPlayAnimation(IGachaRewardData[] rewardData, GachaLabelType fixedLabel, Action? onLoadFailed)
    {
        if (_gachaFacility.Live is not { } facility)
        {
            Log.Error("_gachaFacility is null.");
            return;
        }
        await facility.DataLoadAndPlayAnimation(rewardData, fixedLabel, () => onLoadFailed?.Invoke());
    }

    /// <param name="onGachaAnimationEnd">Comes when the last reward has been seen.</param>
    public void SetResultPageDelegate(Action? onGachaAnimationEnd) => _gachaFacility.Live?.SetResultPageDelegate(onGachaAnimationEnd);

    public void DestroyGachaAnimation()
    {
        if (_gachaFacility.Live is { } facility)
        {
            GachaFacilityController.ReleaseRewards(); // a draw that was not shown to its end still has them
            facility.Object.Destroy();
        }
        _gachaFacility = null;
    }
}
