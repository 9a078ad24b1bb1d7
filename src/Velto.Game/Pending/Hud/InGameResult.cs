namespace Velto;

// The result pages: not built yet, and the battle goes on without.
public class InGameResult : InGameViewModuleBase
{
    public void ShowStamp(ImageLoaderInfo info, string userName) { }
}
