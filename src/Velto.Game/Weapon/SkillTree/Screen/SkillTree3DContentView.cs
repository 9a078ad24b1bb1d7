namespace Velto;

/// <summary>Gives the scenery its pictures.</summary>
public class SkillTree3DContentView : SkillTree3DContentViewBase
{
    [Scene]
    SkillTreeContent _skillTreeContent;

    public SkillTreeContent SkillTreeContent => _skillTreeContent;

    public void Setup(Attribute attribute)
    {
        var pictures = SkillTreeViewManager.Instance;
        _skillTreeContent.SetBgTexture(pictures.BgTexture, attribute);
        _skillTreeContent.SetCrystalTexture(pictures.CrystalTexture, attribute);
        _skillTreeContent.SetMahojinTexture(pictures.MahojinTexture, attribute);
    }
}
