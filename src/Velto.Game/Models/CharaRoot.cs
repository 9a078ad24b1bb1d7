namespace Velto;

/// <summary>Holds the parts of one built character: its model, its size and its shadow.</summary>
public class CharaRoot : Component
{
    public bool IsInit { get; private set; }
    public FbxChara Fbx { get; private set; } = null!;
    public CharacterShadow Shadow { get; private set; } = null!;
    public CharaScaleAdjuster ScaleAdjuster { get; private set; } = null!;

    public void Init(FbxChara fbx, CharaScaleAdjuster scaleAdjuster, CharacterShadow shadow)
    {
        Fbx = fbx;
        ScaleAdjuster = scaleAdjuster;
        Shadow = shadow;
        shadow.SklWaist = fbx.SklWaist;
        scaleAdjuster.Object.Position = fbx.Object.Position = Object.Position = default;
        IsInit = true;
    }
}
