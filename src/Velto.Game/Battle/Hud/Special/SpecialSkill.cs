namespace Velto;

/// <summary>Opens a special skill with its cut-in, and then shows its name.</summary>
public class SpecialSkill : InGameViewModuleBase
{
    [Scene]
    protected SpecialSkillCutinController _cutIn;

    [Scene]
    protected SceneObject _skillNameBg;

    [Scene]
    protected Label _skillName;
    protected bool _isEnemyCutin;
    Routine? _running;
    string? _nameToCome;

    public void StartSpecialCutin(
        string mainCharaAssetId,
        int mainCharaLimitbreak,
        Attribute mainCharaAttr,
        string[]? crossWaitCharaIds,
        string? skillName,
        bool isEnemy
    )
    {
        if (isEnemy && _cutIn.IsRunning && !_isEnemyCutin)
            return;
        _isEnemyCutin = isEnemy;
        _nameToCome = skillName;
        _running?.Stop(); // its end would cut the new one short
        _cutIn.Initialize();
        _running = Run(_cutIn.StartCutin(mainCharaAssetId, mainCharaLimitbreak, mainCharaAttr, crossWaitCharaIds, EndCutin, isEnemy));
    }

    public virtual void ShowSkillNameLabel(string skillName)
    {
        Tween.Finish(_skillNameBg);
        _skillName.Text = skillName;
        _skillNameBg.FadeTo(1, 0.2f);
    }

    public virtual void HideSkillNameLabel()
    {
        Tween.Finish(_skillNameBg);
        _skillNameBg.Alpha = 0;
        _nameToCome = null; // a skill may be over before its cut-in
    }

    void EndCutin()
    {
        _cutIn.Hide();
        if (!string.IsNullOrEmpty(_nameToCome))
            ShowSkillNameLabel(_nameToCome);
    }
}
