using Velto.Content;

namespace Velto.Workshop;

/// <summary>Base of pages that log in and get the game's data and assets as the game does.</summary>
[Delivered]
public abstract class ServedPage : Component
{
    protected static WorkManager Works => ServiceContainer.WorkManager;
    protected static MasterResponseDto Master => ServiceContainer.VeltoMasterDataManager.MasterData;

    /// <summary>Until then its time doesn't count for a picture.</summary>
    public bool IsLoaded { get; private set; }

    /// <summary>The files that it will ask for, or their beginnings; they are made first where they are missing or old.</summary>
    protected abstract IEnumerable<string?> Needs();
    protected abstract Routine Load();

    protected sealed override void OnFirstFrame() => Run(Open());

    async Routine Open()
    {
        try
        {
            if (await Answer.Of<ErrorData?>(done => Run(Works.StartUpWork.Init(done, null))) is { } refusal)
                throw new InvalidOperationException(refusal.ErrorMessage);
            ContentStore.Make(
                Needs()
                    .OfType<string>()
                    .Select(static file => file.Replace(".dat", ""))
                    .SelectMany(static path =>
                        Catalogue.Find(path) is { } item
                            ? [item]
                            : Catalogue.All.Values.Where(one => one.Path.StartsWith(path, StringComparison.Ordinal))
                    )
                    .DistinctBy(static item => item.Path)
            );
            if (
                await Answer.Of<Vessa.DownloadError?>(done => VeltoAssetManager.Instance.StartVessaDbUpdate(done, reset: true)) is { } error
            )
                throw new InvalidOperationException(error.Message);
            await Load();
        }
        finally
        {
            IsLoaded = true;
        }
    }
}
