namespace Velto;

/// <summary>The face of one who waits for a cross, trembling at the right edge.</summary>
public class CrossThumbnail : Component
{
    [Scene]
    VeltoRawImage _thumbnail;

    [Scene]
    SceneObject _root,
        _behindFace;
    EffectBase? _zorvFx;

    /// <summary>None while it is free.</summary>
    public string? CharacterId { get; private set; }

    public void ShowThumbnail(string characterId, InGameCharacter chara)
    {
        Tween.Stop(_root);
        _root.Offset = new(400, 0);
        _root.MoveXTo(0, 0.18f, Ease.OutCirc).OnDone(() => _root.Shake(0.6f, new(5, 5, 0)).Repeat());
        CharacterId = characterId;
        _thumbnail.UpdateImage(ABInfoResolver.GetCharaBustupThumbInfo(chara.CreateInfo.assetId, chara.LimitBreak), null);
        _zorvFx = _behindFace.PlayHudEffect(EffectDefine.EF_UI_ZORV_THUMB, scale: 90);
    }

    public void Reset()
    {
        CharacterId = null;
        Tween.Stop(_root);
        _zorvFx.Live?.Stop();
        _zorvFx = null;
    }
}
