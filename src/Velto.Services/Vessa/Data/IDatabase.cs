namespace Vessa;

/// <summary>What can be downloaded.</summary>
public interface IDatabase
{
    string[] GetAllAssetBundleNames();
    string[] GetAllResourceNames();
    long GetTotalAssetBundlesSize(IList<string> names);
    long GetTotalResourcesSize(IList<string> names);
}
