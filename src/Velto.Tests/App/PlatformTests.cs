namespace Velto.Tests;

public sealed class PlatformTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("velto-platform-").FullName;

    public void Dispose() => Files.Clear(_folder);

    Engine Start(EngineSettings? settings = null)
    {
        var engine = new Engine((settings ?? new()) with { Storage = _folder });
        VeltoProjectKernelScene.Start();
        engine.Turn();
        return engine;
    }

    [Fact]
    public void TheServerKnowsAnInstallationByOneTokenForEver()
    {
        var first = Token();
        Assert.NotEmpty(first);
        Assert.Equal(first, Token());

        string Token()
        {
            using var engine = Start();
            return VeltoApiClient.Instance.CreateHeader("1")[VeltoApiClient.HEADER_KEY_DEVICE_TOKEN] ?? "";
        }
    }

    [Fact]
    public void WhatIsReportedOfThePlayerStandsInTheLog()
    {
        using var engine = Start();
        var here = Environment.CurrentManagedThreadId;
        var lines = new List<string>();
        Log.Written += Hear;
        VeltoActionLogUtil.TutorialFullDLPackageLog(null);
        Log.Written -= Hear;
        Assert.Contains(lines, static line => line.Contains("download_package") && line.Contains("\"download_status\":\"confirm\""));

        void Hear(LogLevel level, string line)
        {
            if (Environment.CurrentManagedThreadId == here)
                lines.Add(line);
        }
    }

    [Theory]
    [InlineData(405, 720, Quality.MIDDLE, 405, 720)]
    [InlineData(405, 720, Quality.LOW, 400, 711)] // still to be read
    [InlineData(720, 1280, Quality.LOW, 540, 960)]
    [InlineData(1440, 2560, Quality.MIDDLE, 1080, 1920)]
    [InlineData(1440, 2560, Quality.LOW, 810, 1440)]
    public void ThePictureIsPaintedAsCoarselyAsThePlayerWants(int width, int height, Quality quality, int paintedWidth, int paintedHeight)
    {
        using var engine = Start(new() { Offscreen = true, WindowSize = new(width, height) });
        VeltoQualitySettingManager.Instance.UpdateQuality(new() { ResolutionSetting = quality });
        engine.Draw();
        using var picture = engine.Display!.Picture();
        Assert.Equal((paintedWidth, paintedHeight), (picture.Width, picture.Height));
    }
}
