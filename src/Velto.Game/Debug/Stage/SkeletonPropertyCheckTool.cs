using Vessa;

namespace Velto.Tools;

/// <summary>Keeps the last skeleton property that it was given, for a look at it in the debugger.</summary>
public class SkeletonPropertyCheckTool : Component
{
    public string skeletonType = "";
    public SkeletonProperty? prop;

    // Or a property that has changed would come from an old download.
    protected override void OnFirstFrame() => Run(VeltoAssetManager.Instance.CleanCache());

    [Spare]
    public static void Execute() { }

    public void OnComplete(SkeletonProperty? p, LoadError? e) => prop = p;

    public void PrintSkeleton(SkeletonProperty? prop) => this.prop = prop;
}
