using static Velto.SkillTreeDefine;

namespace Velto;

/// <summary>What all parts of the tree share: its pictures and sounds, its nodes and labels by their ids, and how close the camera is.</summary>
public class SkillTreeViewManager : Singleton<SkillTreeViewManager>
{
    const float SMALLEST_LABEL = 0.72f;

    // In heights of the camera: looking straight down everything is one away.
    const float CLEAR = 1.9f,
        FADED = 2.5f;

    // On the screen, from a node to the one it hangs on. A label that lies between them needs so much room.
    const float ROOMY = 170,
        CRAMPED = 145;

    /// <summary>Made when it is first asked for; it lives as long as the menus.</summary>
    public static new SkillTreeViewManager Instance =>
        Singleton<SkillTreeViewManager>.Instance.Live ?? new SceneObject(nameof(SkillTreeViewManager)).Add<SkillTreeViewManager>();

    public static readonly string BG_TEXTURE = "skilltree-bg",
        CRYSTAL_TEXTURE = "skilltree-crystal";
    public static readonly string[] SKILLTREE_DEFAULT_EFFECTS =
    [
        EffectDefine.EF_EN_INLIGHT,
        EffectDefine.EF_GODLAY_00,
        EffectDefine.EF_GODLAY_01,
    ];
    static readonly string[] SOUNDS = [SE_SKILLTREE_00, SE_SKILLTREE_01, SE_SKILLTREE_03, SE_SKILLTREE_04];

    IAssetRequestOp? _bgTexReqOp,
        _crystalTexReqOp,
        _mahojinTexReqOp;
    CameraMode _cameraMode;

    public event Action<object, CameraMode>? CameraModeChanged;

    public SkillTreeCameraController? CameraController { get; set; }
    public Dictionary<int, SkillTreeNode> NodeDict { get; } = [];
    public Dictionary<int, SkillTreeNodeText> NodeTextDict { get; } = [];
    public Texture? BgTexture { get; private set; }
    public Texture? CrystalTexture { get; private set; }
    public Texture? MahojinTexture { get; private set; }

    public CameraMode CameraMode
    {
        get => _cameraMode;
        set
        {
            if (_cameraMode == value)
                return;
            _cameraMode = value;
            CameraModeChanged?.Invoke(this, value);
        }
    }

    // ---- loading

    // One picture serves all attributes: the scenery tints it.
    public async Routine BgTextureLoad(Attribute attr) =>
        (BgTexture, _bgTexReqOp) = await Load(BG_TEXTURE, BgTexture, _bgTexReqOp, "BgTextureLoad Error");

    public async Routine CrystalTextureLoad(Attribute attr) =>
        (CrystalTexture, _crystalTexReqOp) = await Load(CRYSTAL_TEXTURE, CrystalTexture, _crystalTexReqOp, "CrystalTextureLoad Error");

    public async Routine MahojinTextureLoad(string skillTreeModelId) =>
        (MahojinTexture, _mahojinTexReqOp) = await Load(skillTreeModelId, MahojinTexture, _mahojinTexReqOp, "MahojinTextureLoad Error");

    async Routine<(Texture?, IAssetRequestOp?)> Load(string name, Texture? kept, IAssetRequestOp? keeper, string error)
    {
        if (kept.Live?.Name == name)
            return (kept, keeper);
        var request = VeltoAssetManager.Instance.LoadAsset($"{name}.dat", null, Object);
        await Wait.Until(() => request.IsDone);
        if (request.GetAsset<Texture>() is not { } texture)
        {
            Log.Error(error);
            return (kept, keeper);
        }
        keeper?.UnloadAsset();
        return (texture, request);
    }

    public Routine LoadEffects() => EffectLoader.TryLoad(SKILLTREE_DEFAULT_EFFECTS);

    public Routine LoadSoundEffects() => Answer.To(done => OutGameAudioManager.Instance.LoadSE(SOUNDS, done));

    /// <summary>The player leaves the screen: nothing of its tree is needed any more.</summary>
    public void Clear()
    {
        NodeDict.Clear();
        NodeTextDict.Clear();
        foreach (var request in (ReadOnlySpan<IAssetRequestOp?>)[_bgTexReqOp, _crystalTexReqOp, _mahojinTexReqOp])
            request?.UnloadAsset();
        _bgTexReqOp = _crystalTexReqOp = _mahojinTexReqOp = null;
        BgTexture = CrystalTexture = MahojinTexture = null;
    }

    // ---- from the tree to the flat things over it

    /// <summary>Where a node is seen, from the middle of the screen.</summary>
    public Vector3 GetUIPosition(int treeNodeId)
    {
        if (!NodeDict.TryGetValue(treeNodeId, out var node) || CameraController.Live is not { } controller)
            return default;
        var seen = controller.WorldCamera.ToCanvas(node.Object.WorldPosition);
        // What lies behind the camera would appear mirrored.
        return seen.Z > 0 ? seen with { Z = 0 } : new(0, -2 * Screen.Size.Y, 0);
    }

    /// <summary>Seen at a slant, what lies far ahead crowds together: its labels fade, and those that would lie on the node below.</summary>
    public float GetClearness(int treeNodeId)
    {
        if (!NodeDict.TryGetValue(treeNodeId, out var node) || CameraController.Live is not { } controller)
            return 0;
        var seen = controller.WorldCamera.ToCanvas(node.Object.WorldPosition);
        var clearness = (FADED - seen.Z / controller.Object.WorldPosition.Y) / (FADED - CLEAR);
        if (node.Parent is { } parent)
        {
            var way = seen - controller.WorldCamera.ToCanvas(parent.Object.WorldPosition);
            var room = new Vector2(way.X, way.Y).Length() / GetCameraHeightFactor();
            clearness = Math.Min(clearness, (room - CRAMPED) / (ROOMY - CRAMPED));
        }
        return Math.Clamp(clearness, 0, 1);
    }

    /// <summary>Labels shrink a little while the camera climbs.</summary>
    public float GetCameraHeightFactor() =>
        CameraController.Live is { } camera ? Math.Clamp(camera.MinY / camera.Object.WorldPosition.Y, SMALLEST_LABEL, 1) : 0;

    public string EnumToString(Attribute attr)
    {
        if (attr is >= Attribute.DARK and <= Attribute.WIND)
            return attr.ToString().ToLowerInvariant();
        Log.Error($"Invalid argument attr : {attr}");
        return "";
    }
}
