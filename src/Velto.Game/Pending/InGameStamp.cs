namespace Velto;

public partial class InGameStamp : InGamePoolableObject
{
    public void ShowStamp(ImageLoaderInfo info, float height, bool isMyUser, float duration, string skeletonType) =>
        Log.Warn("Stamps over heads are not built yet.");
}
