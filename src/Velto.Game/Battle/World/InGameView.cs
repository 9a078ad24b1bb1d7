namespace Velto;

/// <summary>The root of a battle's presentation: its HUD, its world and what both know. A battle without a picture has none.</summary>
public class InGameView : Singleton<InGameView>
{
    [Scene]
    InGameUIFacade _ui;

    [Scene]
    InGameWorldFacade _world;

    [Scene]
    InGameCommonData _data;

    public static new InGameView? Instance
    {
        get
        {
            if (!HasInstance)
                Log.Error("InGameViewModuleManager is not in Hierarchy.");
            return Singleton<InGameView>.Instance;
        }
    }

    public static bool HasInstance => Singleton<InGameView>.Instance is not null;
    public static InGameUIFacade UI => Instance!._ui;
    public static InGameWorldFacade World => Instance!._world;
    public static InGameCommonData Data => Instance!._data;
}
