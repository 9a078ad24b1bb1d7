namespace Velto;

/// <summary>The presentation of a weapon that has grown. Until it is there, its show goes on to the logo.</summary>
public class EnhanceControler : AnimationPlayer
{
    public override void Setup<T>(T data) => OnReady.SafeInvoke(false);

    public override void Play() => throw new NotImplementedException();

    public override void Next() => throw new NotImplementedException();

    public override void Complete() => throw new NotImplementedException();
}
