using System.Diagnostics;
using Velto.Server;

namespace Velto.Workshop;

/// <summary>What a frame pays for the largest answer of normal play, up to the last change event.</summary>
sealed class AnswerSpeed : Benchmark
{
    public override IEnumerable<Figure> Measure()
    {
        var folder = Directory.CreateTempSubdirectory("velto").FullName;
        using var server = GameServer.Start();
        DeploymentSettings.Use("BASE_URL", server.BaseUrl);
        DeploymentSettings.Use("SHARED_SECRET", server.SharedSecret);
        using var engine = new Engine(new() { Storage = folder });
        _ = ServiceContainer.Instance;
        Await(engine, done => VeltoApiClient.Login(new() { device_id = "bench", token = "bench" }, _ => done()));

        var best = double.MaxValue;
        for (var round = 0; round < 60; round++)
            best = Math.Min(
                best,
                Await(
                    engine,
                    done =>
                        new StartUpUserApiConnection().ExecuteStartUp(
                            done,
                            error => throw new InvalidOperationException(error.ErrorResponse?.message),
                            null
                        )
                )
            );
        yield return new("calls: the frame in which the start-up answer arrives, ms", best, 2);
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>The milliseconds of the frame that brought the answer.</summary>
    static double Await(Engine engine, Action<Action> call)
    {
        var isDone = false;
        call(() => isDone = true);
        while (true)
        {
            var start = Stopwatch.GetTimestamp();
            engine.Turn();
            if (isDone)
                return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            Thread.Sleep(1);
        }
    }
}
