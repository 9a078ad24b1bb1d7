namespace Velto;

/// <summary>Base of the hall's managers: one of each, made with its layout when it is first asked for.</summary>
public abstract class HallSingleton<T> : Singleton<T>
    where T : HallSingleton<T>
{
    public static new T Instance =>
        Singleton<T>.Instance.Live ?? Template.For<T>().Create(Engine.Current.SceneRoot, $"_Singleton {typeof(T).FullName}");
}
