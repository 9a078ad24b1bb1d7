namespace Velto;

/// <summary>Holds one stage at a time.</summary>
public class StageController : Component
{
    SceneObject? _currentStageObj;

    /// <summary>None while it loads, and when no stage could be had.</summary>
    public StageObject? Stage { get; private set; }

    /// <param name="assetId">An empty one changes nothing and doesn't call back.</param>
    /// <param name="OnComplete">Also called when nothing could be loaded, so that a battle begins without scenery; not when a later load has taken over.</param>
    public void StartLoad(string? assetId, SceneObject parent, Action? OnComplete)
    {
        if (string.IsNullOrEmpty(assetId))
            return;
        DestroyStage();
        var holder = _currentStageObj = new("currentStage", parent);
        Run(
            StageFactory.Instance.Create(
                assetId,
                holder,
                stage =>
                {
                    if (!ReferenceEquals(holder, _currentStageObj))
                        return;
                    Stage = stage?.Get<StageObject>();
                    OnComplete?.Invoke();
                }
            )
        );
    }

    public void DestroyStage()
    {
        _currentStageObj?.Destroy();
        _currentStageObj = null;
        Stage = null;
    }
}
