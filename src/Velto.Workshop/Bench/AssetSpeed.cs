using System.Diagnostics;
using Google.Protobuf;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.Logging;
using Vessa;
using Vessa.Proto;

namespace Velto.Workshop;

/// <summary>A first download of all bundles beside a plain one of the same files, and a start with everything at hand.</summary>
sealed class AssetSpeed : Benchmark
{
    const int Files = 500,
        Bytes = 60_000_000,
        Rounds = 12,
        Parallel = 4; // the game asks for four at once

    public override IEnumerable<Figure> Measure()
    {
        var folder = Directory.CreateTempSubdirectory("velto").FullName;
        var random = new Random(1);
        var files = new Dictionary<string, byte[]>();
        var list = new Database { Revision = 1 };
        for (var i = 0; i < Files; i++)
        {
            var file = new byte[Bytes / Files / 2 + random.Next(Bytes / Files)];
            random.NextBytes(file);
            var digest = Marlo.MD5.Hash(file);
            files[digest] = file;
            list.AssetBundleList.Add(
                new Data
                {
                    Id = i + 1,
                    Name = $"{i}.dat",
                    Size = file.Length,
                    Md5 = digest,
                    ObjectName = digest,
                }
            );
        }
        using var server = Serve(list, files, out var url);
        using var plain = new HttpClient();
        double best = double.MaxValue,
            bestPlain = double.MaxValue;
        for (var round = 0; round < Rounds; round++)
        {
            string plainFolder = Path.Combine(folder, "plain"),
                clientFolder = Path.Combine(folder, $"client{round}");
            bestPlain = Math.Min(bestPlain, Seconds(() => Plain(plain, url, files.Keys, plainFolder)));
            best = Math.Min(best, Client(url, clientFolder));
            Directory.Delete(plainFolder, recursive: true);
            if (round > 0)
                Directory.Delete(clientFolder, recursive: true);
        }
        var megabytes = files.Values.Sum(file => file.Length) / 1e6;
        yield return new(
            $"first download of {Files} bundles, MB/s (plain: {megabytes / bestPlain:0})",
            megabytes / best,
            0.8 * megabytes / bestPlain,
            AtLeast: true
        );

        var start = Enumerable.Range(0, Rounds).Min(_ => Start(url, Path.Combine(folder, "client0")));
        yield return new($"start with {Files} bundles cached, ms", start * 1000, 100);
        Directory.Delete(folder, recursive: true);
    }

    static double Seconds(Action run)
    {
        var clock = Stopwatch.StartNew();
        run();
        return clock.Elapsed.TotalSeconds;
    }

    static void Plain(HttpClient client, string url, IEnumerable<string> names, string folder)
    {
        Directory.CreateDirectory(folder);
        System
            .Threading.Tasks.Parallel.ForEachAsync(
                names,
                new ParallelOptions { MaxDegreeOfParallelism = Parallel },
                async (name, end) =>
                {
                    using var response = await client.GetAsync($"{url}/files/{name}", HttpCompletionOption.ResponseHeadersRead, end);
                    using var file = File.Create(Path.Combine(folder, name));
                    await response.Content.CopyToAsync(file, end);
                }
            )
            .GetAwaiter()
            .GetResult();
    }

    static Engine Open(string url, string folder)
    {
        var engine = new Engine(new() { Storage = folder });
        VessaManager.Setup(
            new()
            {
                url = url,
                appId = 3,
                version = 2,
                aesKey = "0123abcde",
                cachingType = CachingType.VessaAutoDelete,
                maxParallelDownload = Parallel,
            },
            reset: true
        );
        return engine;
    }

    static double Client(string url, string folder)
    {
        using var engine = Open(url, folder);
        var isListed = false;
        VessaManager.StartDbUpdate(error => isListed = error is null);
        while (!isListed)
            engine.Turn();
        return Seconds(() =>
        {
            int left = Files,
                failed = 0;
            foreach (var name in VessaManager.Database.GetAllAssetBundleNames())
                VessaManager.AssetBundleLoader.PreDownload(
                    name,
                    error =>
                    {
                        left--;
                        if (error is not null)
                            failed++;
                    }
                );
            // Frames come as often as in the game; the last answers wait for one, the files don't.
            while (left > 0 && VessaManager.DownloadExecutor is { ExecutingCount: > 0 } or { QueuedCount: > 0 } || left == Files)
            {
                engine.Turn();
                for (var i = 0; i < 16 && VessaManager.DownloadExecutor is { ExecutingCount: > 0 } or { QueuedCount: > 0 }; i++)
                    Thread.Sleep(1);
            }
            engine.Turn();
            if (failed > 0 || left > 0)
                throw new InvalidOperationException($"{failed} downloads failed, {left} are missing.");
        });
    }

    static double Start(string url, string folder)
    {
        var clock = Stopwatch.StartNew();
        using var engine = Open(url, folder);
        var names = VessaManager.Database.GetAllAssetBundleNames();
        if (names.Length != Files || VessaManager.GetTotalAssetBundlesSizeToDownload(names) != 0)
            throw new InvalidOperationException("Not everything is cached.");
        return clock.Elapsed.TotalSeconds;
    }

    static WebApplication Serve(Database list, Dictionary<string, byte[]> files, out string url)
    {
        var builder = WebApplication.CreateSlimBuilder();
        builder.Logging.ClearProviders();
        builder.WebHost.UseUrls("http://127.0.0.1:0");
        var app = builder.Build();
        app.MapGet("/v1/list/{version}/{revision}", (HttpContext context) => context.Response.Body.WriteAsync(list.ToByteArray()).AsTask());
        app.MapPost(
            "/v1/ab/{version}/{revision}",
            async (HttpContext context) =>
            {
                var names = (await new StreamReader(context.Request.Body).ReadToEndAsync()).Split(',');
                await context.Response.Body.WriteAsync(
                    new UrlList
                    {
                        Url = { names.Select(name => new Url { Url_ = $"http://{context.Request.Host}/files/{name}" }) },
                    }.ToByteArray()
                );
            }
        );
        app.MapGet(
            "/files/{name}",
            (HttpContext context, string name) =>
            {
                context.Response.ContentLength = files[name].Length;
                return context.Response.Body.WriteAsync(files[name]).AsTask();
            }
        );
        app.StartAsync().GetAwaiter().GetResult();
        url = app.Urls.First();
        return app;
    }
}
