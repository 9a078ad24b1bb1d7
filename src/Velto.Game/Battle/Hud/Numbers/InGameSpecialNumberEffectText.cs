namespace Velto;

/// <summary>The damage of a special skill: larger, with a light that runs through its digits.</summary>
public class InGameSpecialNumberEffectText : InGameNumberEffectText
{
    const float LIGHT_STEP = 0.07f,
        LIGHT_DURATION = 0.08f;
    static readonly Color FLASH_COLOR = new(1, 1, 1, 0.7f);

    Color _effectColor = Color.White;
    Look _textMaterial = Look.Lit;

    public override InGameEffectCharImage CreateImage(string str)
    {
        var image = base.CreateImage(str);
        image.Img.Color = Color.Black;
        return image;
    }

    public override void ShowFieldEnemy(SkillEffectTargetData data, int value)
    {
        Tween.Finish(this);
        Reset();
        if (PlaceOnField(data, value) is not { } info)
            return;
        if (data.targetData.executor == SkillUserType.MY_USER)
            Strike();
        var floating = Float(info);
        foreach (var (i, digit) in _charImages.Where(static image => image.Img.Enabled).Index())
            floating
                .At(0.05f + LIGHT_STEP * i, digit.Img.ColorTo(_effectColor, LIGHT_DURATION, Ease.InQuad))
                .At(0.18f + LIGHT_STEP * i, digit.Img.ColorTo(Color.Black, LIGHT_DURATION));
    }

    protected override Look LookOf(Color[] colors) => _textMaterial;

    protected override void ResolveCompatibility(SkillEffectTargetData data) { }

    static void Strike()
    {
        HudSounds.Play(SEAudioDefine.INGAME_DAMAGED_00);
        InGameView.World.TryShake(CameraShakeState.CHAIN_FINAL);
        InGameView.UI.CoverDisplay(FLASH_COLOR, startTime: 0, stayTime: 0, outTime: 0.3f, null);
    }
}
