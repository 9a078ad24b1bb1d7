using Velto.Generated;

namespace Velto;

/// <summary>Holds what lives for the whole run, and starts the game: the kernel first, then the first scene.</summary>
/// <remarks>From there the scenes lead on by themselves: InitScene, CommonScene, TitleScene.</remarks>
public class VeltoProjectKernelScene : Component
{
    /// <summary>Starts the game in the engine of this thread.</summary>
    public static void Start() => new SceneObject(VeltoSceneManager.KERNAL_SCENE_NAME, Engine.Current.Root).Add<VeltoProjectKernelScene>();

    protected override void OnWake()
    {
        // Controllers read texts and Works as soon as they are set up.
        Object.GetOrAdd<I18nHelper>();
        Object.GetOrAdd<VeltoSceneManager>();
        Object.GetOrAdd<VeltoUIEventSystem>();
        AddAssetManagers(Object);
        Object.GetOrAdd<HappyBoxWork>();
        Object.GetOrAdd<LabyrinthMapWork>();
        Object.GetOrAdd<VeltoQualitySettingManager>();
        Object.GetOrAdd<VeltoVibrationManager>();
        Object.GetOrAdd<PushNotificationManager>();
        Object.GetOrAdd<PushServiceManager>();
        Object.GetOrAdd<VeltoAdTrackingManager>();
        Engine.Current.Root.AddChild<Marlo.MemoryWarningReciever>();
        _ = ServiceContainer.Instance;
        ShellCameras.Ensure();

        var kernel = Engine.Current.Kernel;
        var scenes = new SceneService();
        foreach (
            var loader in (SceneLoader[])
                [new InitSceneLoader(), new CommonSceneLoader(), new TitleSceneLoader(), new OutGameSceneLoader(), new InGameSceneLoader()]
        )
            scenes.Add(loader);
        kernel.Add(scenes);
        kernel.Add(new CommonService());
        kernel.Add(new PopupService());
        kernel.Add(new QuestService());
        kernel.Add(new GuildService());
        kernel.Load(SystemLoaders.All());
    }

    /// <summary>Those that load assets and build things of them.</summary>
    public static void AddAssetManagers(SceneObject home)
    {
        home.GetOrAdd<VeltoAssetManager>();
        home.GetOrAdd<VeltoAudioManager>();
        home.GetOrAdd<VoiceManager>();
        home.GetOrAdd<CharacterFactory>();
        home.GetOrAdd<EffectPoolManager>();
        home.GetOrAdd<EffectLoader>();
        home.GetOrAdd<CharaEffectLoader>();
        home.GetOrAdd<StageFactory>();
        home.GetOrAdd<PropFactory>();
        home.GetOrAdd<WeaponFactory>();
        home.GetOrAdd<ItemFactory>();
    }

    protected override void OnFirstFrame() => Engine.Current.Kernel.Events.Publish(new LoadSceneRequest(VeltoSceneManager.INIT_SCENE_NAME));
}
