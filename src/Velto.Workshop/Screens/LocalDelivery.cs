using Velto.Server;
using Vessa;

namespace Velto.Workshop;

/// <summary>Gives what is shown alone the pictures and sounds of a folder, by the same road as in the game, and the game's common settings.</summary>
sealed class LocalDelivery : IDisposable
{
    const int AtOnce = 16;

    readonly GameServer _server;

    public LocalDelivery(string folder)
    {
        _server = GameServer.Start(new() { ContentFolder = folder });
        _server.Use();
        VeltoCommonSetting.UpdateData(_server.Api.Data.Master.common_setting);
        VeltoProjectKernelScene.AddAssetManagers(new(nameof(LocalDelivery), Engine.Current.Root));
        var assets = VeltoAssetManager.Instance;
        assets.Setup(VeltoCommonSetting.vessa.VERSION);
        VessaManager.DownloadExecutor.MaxParallel = VessaManager.LoadExecutor.MaxParallel = AtOnce;
        var isListed = false;
        assets.StartVessaDbUpdate(_ => isListed = true, reset: true);
        while (!isListed)
            Turn();
    }

    static bool IsBusy =>
        VessaManager.IsDownloading || VessaManager.LoadExecutor.ExecutingCount + VessaManager.LoadExecutor.QueuedCount > 0;

    /// <summary>Turns frames until all that was asked for has come or failed.</summary>
    public void WaitForLoads()
    {
        // A load is handed on through a few frames in which nobody is busy with it.
        for (var idle = 0; idle < 3; idle = IsBusy ? 0 : idle + 1)
            Turn();
    }

    /// <summary>A little longer when pictures are still on their way by then.</summary>
    public void TurnSeconds(float seconds)
    {
        for (var frame = 0; frame < seconds * Clock.Rate; frame++)
            Turn();
        if (IsBusy)
            WaitForLoads();
    }

    // Frames are free here, but the game's time should not run away while the disk and the services work.
    static void Turn()
    {
        Engine.Current.WaitForTasks(ScriptedPlayer.AnyAnswer);
        Engine.Current.Turn();
    }

    public void Dispose() => _server.Dispose();
}

/// <summary>Marks a component of the workshop that loads pictures as the game does.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class DeliveredAttribute : System.Attribute;
