namespace Velto;

/// <summary>Hands out the battle's reusable objects.</summary>
public class InGamePoolObjectManager : Singleton<InGamePoolObjectManager>
{
    public T GetPoolObject<T>(SceneObject parent)
        where T : InGamePoolableObject => Template.For<T>().Create(parent);
}
