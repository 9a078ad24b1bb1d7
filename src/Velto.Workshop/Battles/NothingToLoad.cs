namespace Velto.Workshop;

/// <summary>A battle without a picture needs no files.</summary>
class NothingToLoad : BaseBattleAssetLoadHelper
{
    public override Routine PreDownload(StartBattleResult startBattleResult) => Routine.Done;

    public override Routine LoadInitAudio(Velto.Stage? stage, Action<int, int, string>? onProgress, Action? onComplete) =>
        LoadInitEffect(onProgress, onComplete);

    public override Routine LoadInitEffect(Action<int, int, string>? progress, Action? onComplete)
    {
        onComplete?.Invoke();
        return Routine.Done;
    }
}
