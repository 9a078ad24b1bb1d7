using Velto.Content;
using Velto.Workshop;

namespace Velto.Tests;

/// <summary>Base of tests whose assets come by the game's own road, out of a folder that holds only what the test puts there.</summary>
public abstract class DeliveredTest : EngineTest
{
    readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("velto-test-");
    LocalDelivery? _delivery;

    private protected LocalDelivery Delivery => _delivery!;

    protected override EngineSettings Settings => new() { Content = _folder.FullName };

    // That a file is missing is told by the delivery, whatever the game then makes of it.
    protected override bool IsExpected(string error) =>
        error.StartsWith("AssetBundleLoadError") || error.Contains("Vessa") || error.StartsWith("Nothing is packaged as 'se_");

    protected void Put(string path, byte[] bundle)
    {
        var file = Path.Combine(_folder.FullName, path + ".dat");
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file, bundle);
    }

    /// <summary>Opens the delivery with what was put there, and with these as the world's makers make them.</summary>
    protected void Deliver(params IEnumerable<string> made)
    {
        foreach (var path in made)
            Put(path, Catalogue.Find(path)!.Make());
        _delivery = new(_folder.FullName);
    }

    protected void Until(Func<bool> condition)
    {
        for (var rounds = 0; !condition(); rounds++)
        {
            Assert.True(rounds < 100, "Nothing is loading any more, and somebody still waits.");
            _delivery!.WaitForLoads();
        }
    }

    /// <summary>What a factory answers; it must do so exactly once.</summary>
    protected T Answer<T>(Func<Action<T>, Routine> ask)
    {
        var answers = new List<T>();
        var running = VeltoAssetManager.Instance.Run(ask(answers.Add));
        Until(() => running.IsEnded);
        return Assert.Single(answers);
    }

    public override void Dispose()
    {
        try
        {
            base.Dispose();
        }
        finally
        {
            _delivery?.Dispose();
            Files.Clear(_folder.FullName);
        }
    }
}
