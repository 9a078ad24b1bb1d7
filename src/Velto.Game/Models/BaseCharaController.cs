namespace Velto;

/// <summary>A character that was built: its motions, face, weapons and colours in one place.</summary>
public class BaseCharaController : Component
{
    CoreCharaCreateInfo _coreInfo = null!;

    public bool IsInit { get; private set; }
    public bool IsVisible { get; private set; }
    public CharaRoot? CharaRoot { get; private set; }

    public void Init(CoreCharaCreateInfo coreInfo, CharaRoot charaRoot, IReadOnlyList<Motion> clips)
    {
        _coreInfo = coreInfo;
        CharaRoot = charaRoot;
        CharaAnim.Init(charaRoot.Fbx.Animator, clips, coreInfo.defaultIdleType);
        IsInit = true;
    }

    FbxChara Fbx => CharaRoot!.Fbx;
    public string? SkeletonType => _coreInfo.skeletonType;
    public SceneObject? SklWaist => CharaRoot?.Fbx.SklWaist;
    public CharaAnimationController CharaAnim => Object.GetOrAdd<CharaAnimationController>();
    public HumanoidCharaFaceController Face => Object.GetOrAdd<HumanoidCharaFaceController>();
    public HumanoidCharaWeapons Weapon => Fbx.Weapons;
    public Capsule Collider => Fbx.Collider;

    // ---- looks

    public Color ModelColor
    {
        get => Fbx.ColorChanger.ModelColor;
        set => Fbx.ColorChanger.ModelColor = value;
    }
    public float ModelBright
    {
        get => Fbx.ColorChanger.Bright;
        set => Fbx.ColorChanger.Bright = value;
    }

    public void ChangeCharacterColor(Color color) => ModelColor = color;

    public void ResetCharactertColor() => Fbx.ColorChanger.Reset();

    public void Hide() => SetVisible(false);

    public void Show() => SetVisible(true);

    void SetVisible(bool visible)
    {
        IsVisible = visible;
        foreach (var model in Object.AllBelow<Model>(inactive: true))
            model.Visible = visible;
    }

    // ---- size

    Vector3 WorldScale => new(Length(Vector3.UnitX), Length(Vector3.UnitY), Length(Vector3.UnitZ));

    float Length(Vector3 axis) => Vector3.TransformNormal(axis, Collider.Object.World).Length();

    public Vector3 Center => Collider.Centre * WorldScale;
    public float Radius => Collider.Radius * WorldScale.X;
    public float Height => (Collider.Height < Collider.Radius ? Collider.Radius + Collider.Centre.Y : Collider.Height) * WorldScale.Y;

    public float GetModelScale() => WorldScale.X;

    // ---- face

    public void ChangeFace(CharacterDefine.Face face) => Face.ChangeFace(face);

    public void BlinkEye() => Face.BlinkEye();

    public void StopBlinkEye() => Face.StopBlinkEye();

    public void SyncLip(int syncCount, SyncLipType syncLipType, CharacterDefine.Mouth endMouth) =>
        Face.SyncLip(syncCount, syncLipType, endMouth);

    public void StopSyncLip(CharacterDefine.Mouth endMouth) => Face.StopSyncLip(endMouth);

    public bool IsSyncingLip => Face.IsSyncingLip;

    // ---- weapons

    public SceneObject? AddWeapon(Template? weapon, EquipWeaponType type) => Weapon.AddWeapon(weapon, SkeletonType, type);

    public SceneObject? ChangeMainWeapon(Template? weapon)
    {
        Weapon.RemoveAllEquip();
        return weapon is null ? null : AddWeapon(weapon, EquipWeaponType.MAIN);
    }

    public void RemoveWeapon() => Weapon.RemoveAllEquip();

    // ---- motions

    public void RegisterAnimClipDic(IReadOnlyList<Motion> clips) => CharaAnim.RegisterAnimClipDic(clips, IdleType.IDLE);

    public void RegisterSSRSPAttackAnimClip(Motion ssrAttackClip) => CharaAnim.RegisterSSRSPAttackAnimClip(ssrAttackClip);

    public void ChangeCurrentIdleClip(IdleType idleType) => CharaAnim.ChangeCurrentIdleClip(idleType);
}
