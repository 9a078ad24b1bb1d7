using Vessa;

namespace Velto;

/// <summary>Applies the player's quality settings: frame rate, drawn size and the switches that battles ask.</summary>
public sealed class VeltoQualitySettingManager : Singleton<VeltoQualitySettingManager>
{
    public const int MAX_FPS = 60,
        LOW_FPS = 30;
    public const float LOW_SCALE = 0.75f;
    const float LEAST_WIDTH = 400; // with fewer pixels small texts can't be read

    int _currentFPS;

    public int NativeScreenWidth { get; private set; }
    public int NativeScreenHeight { get; private set; }
    public QualitySettingData CurrentQuality { get; private set; } = null!;

    /// <summary>Size in which the game should be drawn: never larger than the screen, its shape kept.</summary>
    public Vector2 Resolution { get; private set; }

    protected override void AfterAwake() => Init();

    public void Init() =>
        UpdateQuality(VeltoUserDataStorageUtility.GetStorage<QualitySettingData>(VeltoMachineStorageKey.QUALITY_CONFIG) ?? Standard);

    public void ResetQuality() => UpdateQuality(Standard);

    static QualitySettingData Standard => new() { ResolutionSetting = Quality.MIDDLE };

    public void UpdateQuality(QualitySettingData data)
    {
        var old = CurrentQuality;
        if (old is null || old.IsLowFrameRate != data.IsLowFrameRate)
            ChangeApplicationFPS(data.IsLowFrameRate ? LOW_FPS : MAX_FPS);
        CurrentQuality = data;
        if (old is null || old.ResolutionSetting != data.ResolutionSetting)
            FitResolution();
        VeltoUserDataStorageUtility.SaveStorage(VeltoMachineStorageKey.QUALITY_CONFIG, data);
    }

    void FitResolution()
    {
        NativeScreenWidth = (int)Screen.CanvasPixels.X;
        NativeScreenHeight = (int)Screen.CanvasPixels.Y;
        var scale =
            CurrentQuality.ResolutionSetting == Quality.LOW ? Math.Clamp(LEAST_WIDTH / Math.Max(1, NativeScreenWidth), LOW_SCALE, 1) : 1;
        ChangeScreenResolution(
            (int)MathF.Round(MathF.Min(VeltoConfig.SCREEN_BASE_WIDTH, NativeScreenWidth) * scale),
            (int)MathF.Round(MathF.Min(VeltoConfig.SCREEN_BASE_HEIGHT, NativeScreenHeight) * scale),
            NativeScreenWidth,
            NativeScreenHeight
        );
    }

    public void ChangeScreenResolution(int targetWidth, int targetHeight, int screenWidth, int screenHeight)
    {
        if (Engine.Current.Display is { Card: var card } && card.Name.Contains("Tegra 3"))
            return;
        if (screenWidth == 0 || screenHeight == 0)
        {
            Log.Error($"[check resolution] invalid screen size. screenWidth:{screenWidth}, screenHeight:{screenHeight}");
            return;
        }
        var scale = MathF.Min(1, (float)targetWidth / screenWidth);
        if (screenHeight * scale > targetHeight)
            scale = MathF.Min(1, (float)targetHeight / screenHeight);
        Resolution = new(MathF.Round(screenWidth * scale), MathF.Round(screenHeight * scale));
        Engine.Current.Display?.Detail = scale;
    }

    public void ChangeApplicationFPS(int fps)
    {
        if (fps == _currentFPS)
            return;
        Clock.Rate = _currentFPS = fps;
    }

    protected override void OnFrame()
    {
        if (Screen.CanvasPixels != new Vector2(NativeScreenWidth, NativeScreenHeight))
            FitResolution();
        // Downloads advance frame by frame, so they get the full rate.
        if (CurrentQuality.IsLowFrameRate)
            ChangeApplicationFPS(VessaManager.IsDownloading ? MAX_FPS : LOW_FPS);
    }
}
