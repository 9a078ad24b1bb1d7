namespace Velto;

/// <summary>Puts the camera beside it into one of the game's groups, which says when it draws and what.</summary>
public class VeltoCameraSetting : Component
{
    /// <summary>Each value is the depth of its cameras.</summary>
    public enum CameraGroup
    {
        FREE = -1,
        BOTTOM = -10,
        CONTENT_BACK = 0,
        CONTENT = 3,
        CONTENT_FRONT = 5,
        CONTENT_COVER = 7,
        HEADERFOOTER = 10,
        OVERCONTENTS = 15,
        BLUR_POPUP = 30,
        POPUP = 70,
        LOADING = 80,
        TUTORIAL = 91,
        SYSTEM_POPUP = 92,
        MISSION_NOTI = 95,
        OVERLAY = 100,
    }

    static readonly Dictionary<CameraGroup, string> Layers = new()
    {
        [CameraGroup.BOTTOM] = "Bottom",
        [CameraGroup.CONTENT_BACK] = "ContentBack",
        [CameraGroup.CONTENT] = "Content",
        [CameraGroup.CONTENT_FRONT] = "ContentFront",
        [CameraGroup.CONTENT_COVER] = "ContentCover",
        [CameraGroup.HEADERFOOTER] = "HeaderFooter",
        [CameraGroup.OVERCONTENTS] = "OverContents",
        [CameraGroup.BLUR_POPUP] = "Blur",
        [CameraGroup.POPUP] = "Popup",
        [CameraGroup.LOADING] = "Loading",
        [CameraGroup.TUTORIAL] = "Tutorial",
        [CameraGroup.SYSTEM_POPUP] = "Popup",
        [CameraGroup.MISSION_NOTI] = "MissionNoti",
        [CameraGroup.OVERLAY] = "Overlay",
    };

    public Camera targetCamera => Object.GetOrAdd<Camera>();

    public CameraGroup cameraGroup
    {
        get;
        set
        {
            field = value;
            if (!Layers.TryGetValue(value, out var layer))
                return;
            var camera = targetCamera;
            camera.Depth = (int)value;
            camera.Background = value == CameraGroup.BOTTOM ? camera.Background ?? Color.Black : null;
            camera.Layers.Clear();
            SetCullingMask(layer);
        }
    } = CameraGroup.FREE;

    /// <summary>Beside those that it draws already.</summary>
    public void SetCullingMask(string layer) => targetCamera.Layers.Add(layer);
}
