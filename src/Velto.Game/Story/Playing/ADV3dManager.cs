namespace Velto;

/// <summary>Base of the managers of which a story has one each.</summary>
public abstract class ADV3dManager<T> : Singleton<T>
    where T : ADV3dManager<T>
{
    /// <summary>Null, with an error in the log, while no story is there.</summary>
    public static new T Instance
    {
        get
        {
            if (!HasInstance())
                Log.Error(ADV3dLogUtil.Log($"{typeof(T).Name} Instance don't exist in Hierarchy Browser."));
            return Singleton<T>.Instance;
        }
    }

    public static bool HasInstance() => Singleton<T>.Instance != null;
}
