namespace Velto;

/// <summary>A boss's face in its frame. The greatest ones burst out of it.</summary>
public class BossCharaThumb : CharaThumbBase
{
    const float CUT = 20;
    static readonly Vector2 BOSS_SIZE = new(300, 120),
        EX_BOSS_SIZE = new(512),
        BOSS_OFFSET = new(0, -14),
        EX_BOSS_OFFSET = new(-40, 36);

    [Scene]
    Image _frame;

    protected override void OnWake() => UpdateSize(EnemyGrade.BOSS);

    public void UpdateThumbnail(LoadAssetBundleInfo? info, Action<string, bool>? onComplete) => _thumbnailRaw.UpdateImage(info, onComplete);

    public void UpdateSize(EnemyGrade enemyGrade)
    {
        var isExBoss = enemyGrade == EnemyGrade.EXBOSS;
        var rect = _thumbnailRaw.rectTransform;
        rect.Size = isExBoss ? EX_BOSS_SIZE : BOSS_SIZE;
        rect.Offset = isExBoss ? EX_BOSS_OFFSET : default;
        rect.Index = isExBoss ? _frame.Object.Index : 1;
        Crop(rect.Size.X, isExBoss ? default : BOSS_OFFSET, CUT);
    }
}
