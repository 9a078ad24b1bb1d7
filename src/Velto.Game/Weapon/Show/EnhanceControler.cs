namespace Velto;

/// <summary>The show of a weapon that has grown: what was used up circles around it and becomes a part of it.</summary>
public class EnhanceControler : AnimationPlayer
{
    [Scene]
    EnhanceAnimationController animationController;

    [Scene]
    EnhanceAssets _assets;

    EnhanceContext _context = null!;

    public override void Setup<T>(T data)
    {
        _context = new() { data = (data as CultivationAnimationData)!, assets = _assets };
        _context.assets.Load(_context.data, OnLoad);
    }

    void OnLoad(bool success)
    {
        if (success)
            animationController.Setup(_context);
        else
            Log.Error("読み込みエラー");
        OnReady?.Invoke(success);
    }

    public override void Play() => animationController.Play();

    public override void Next() => animationController.Next();

    public override void Complete() => OnComplete?.Invoke();
}
