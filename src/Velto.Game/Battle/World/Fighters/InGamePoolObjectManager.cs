namespace Velto;

/// <summary>Hands out the small things that a battle shows again and again: numbers, titles, lines and boxes.</summary>
/// <remarks>The taker switches the thing on and sets <see cref="InGamePoolableObject.IsUse"/>; undoing both gives it back.</remarks>
public class InGamePoolObjectManager : Singleton<InGamePoolObjectManager>
{
    readonly List<InGamePoolableObject> _poolList = [];

    /// <summary>Made in the current scene when it is first asked for.</summary>
    public static new InGamePoolObjectManager Instance =>
        Singleton<InGamePoolObjectManager>.Instance.Live
        ?? new SceneObject($"_Singleton {typeof(InGamePoolObjectManager).FullName}").Add<InGamePoolObjectManager>();

    public T GetPoolObject<T>(SceneObject parent)
        where T : InGamePoolableObject
    {
        foreach (var pooled in _poolList)
        {
            if (pooled.IsUse || pooled.IsDestroyed || pooled.GetType() != typeof(T))
                continue;
            pooled.Reset();
            pooled.Object.Parent = parent;
            return (T)pooled;
        }
        return Make<T>(parent);
    }

    /// <summary>Builds some ahead, so that the first blow of a battle doesn't have to.</summary>
    public void Prepare<T>(SceneObject parent, int count)
        where T : InGamePoolableObject
    {
        for (var i = 0; i < count; i++)
            Make<T>(parent).Object.Active = false;
    }

    /// <summary>Each kind is built from its own layout.</summary>
    public Template<T> ResolveTemplate<T>()
        where T : InGamePoolableObject => Template.For<T>();

    T Make<T>(SceneObject parent)
        where T : InGamePoolableObject
    {
        _poolList.RemoveAll(static pooled => pooled.IsDestroyed); // they went with a parent
        var made = ResolveTemplate<T>().Create(parent);
        _poolList.Add(made);
        return made;
    }
}
