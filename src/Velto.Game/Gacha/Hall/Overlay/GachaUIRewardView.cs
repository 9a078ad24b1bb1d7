namespace Velto;

/// <summary>The rarity in large letters, which fall onto the screen, with wings, the name and the mark of what is new.</summary>
public class GachaUIRewardView : Component
{
    const float DROP_SECONDS = 0.45f,
        BURST_SECONDS = 1,
        DROP_FROM = 5,
        UNSEEN = 0.001f,
        UNDER_LETTERS = -190;

    static readonly Vector2 NEW_AT_LETTERS = new(-330, 350),
        NEW_AT_NAME = new(-370, 74);

    static readonly List<RaritySprite> _raritySpriteList = RaritySprite.Named("hall_rarity_", Rarity.N, Rarity.R, Rarity.SR, Rarity.SSR);

    [Scene]
    Image _rarityStringImage,
        _fadeOutRarityStringImage,
        _newStringImage;

    [Scene]
    GachaRarityWingView _rarityWingView;

    [Scene]
    KirakiraMask _rarityKirakiraMask;

    [Scene]
    Label _rewardItemNameText;

    [Scene]
    SceneObject _rewardRarityImageMask,
        _canvasGroup,
        _namePlate,
        _impactPlace;

    Dictionary<Rarity, Sprite> _raritySprites = [];
    EffectBase? _impactEffect;
    Tween? _currentWorkingTween;
    Routine? _routine;
    Sequence? _mainRaritySeq;
    Rarity _rarity;
    float _fadeOutRarityEndScaleValue;

    public void Setup()
    {
        _rarityKirakiraMask.Setup();
        _raritySprites = _raritySpriteList.ToDictionary(static one => one.rarity, static one => one.spriteRender);
        _canvasGroup.Alpha = 0;
    }

    public void Initialize(GachaFacilityModel.Reward item)
    {
        _currentWorkingTween?.Stop();
        _rarityKirakiraMask.Initialize(item.Rarity);
        _rarity = item.Rarity;
        _newStringImage.Object.Active = item.IsNew;
        _fadeOutRarityEndScaleValue = item.Rarity switch
        {
            Rarity.SR or Rarity.SSR => 2.5f,
            Rarity.R => 2,
            _ => 1,
        };
        _canvasGroup.Alpha = 1;
        var letters = _raritySprites.GetValueOrDefault(item.Rarity);
        foreach (var image in (Image[])[_rarityStringImage, _fadeOutRarityStringImage])
        {
            image.Object.Active = letters is not null;
            image.Sprite = letters;
            image.UseNativeSize();
        }
        // Points have no rarity, and so no letters over their name.
        _namePlate.Offset = new(0, letters is null ? 0 : UNDER_LETTERS);
        _newStringImage.Object.Offset = letters is null ? NEW_AT_NAME : NEW_AT_LETTERS;
        _rarityWingView.Object.Active = item.Rarity is Rarity.N or Rarity.R or Rarity.SR or Rarity.SSR;
        HideRarity();
    }

    public void HideRarity()
    {
        _impactEffect.Live?.Object.Destroy();
        _impactEffect = null;
        KillAllSequence();
        _rarityWingView.Hide();
        _fadeOutRarityStringImage.Enabled = false;
        _fadeOutRarityStringImage.Object.Alpha = 0;
        _rarityStringImage.Object.Alpha = 0;
        _namePlate.Alpha = 0;
        _rewardRarityImageMask.Active = false;
    }

    public void Hide()
    {
        HideRarity();
        _canvasGroup.Alpha = 0;
    }

    public void ShowCanvas() => _canvasGroup.Alpha = 1;

    public void SetText(string name) => _rewardItemNameText.Text = name;

    public void ShowRarity()
    {
        _routine?.Stop();
        _routine = Run(ShowRoutine());
    }

    async Routine ShowRoutine()
    {
        _currentWorkingTween?.Stop();
        _mainRaritySeq?.Stop();
        await DrawLetters();

        _rarityStringImage.Object.Scale = new(DROP_FROM);
        _namePlate.Alpha = 1;
        _mainRaritySeq = new Sequence().Then(ScaleDownAndFedeInSequence(_rarityStringImage, 1));
        await _mainRaritySeq;

        ShowTextImpact();
        _rarityWingView.Show();
        _fadeOutRarityStringImage.Object.Alpha = 1;
        await ScaleUpAndFedeOutSequence(_fadeOutRarityStringImage, _fadeOutRarityEndScaleValue);

        _rarityKirakiraMask.ShowKirakira();
        _rewardRarityImageMask.Active = true;
    }

    // They are drawn for the size in which they are first seen, and again for the one in which they rest: that had better be the same.
    async Routine DrawLetters()
    {
        _fadeOutRarityStringImage.Enabled = true;
        foreach (var letters in (ReadOnlySpan<SceneObject>)[_rarityStringImage.Object, _fadeOutRarityStringImage.Object])
        {
            letters.Scale = Vector3.One;
            letters.Alpha = UNSEEN;
        }
        await Wait.Frame;
    }

    public Tween ScaleDownAndFedeInSequence(Image image, float scaleValue) =>
        _currentWorkingTween = ScaleAndFade(image, scaleValue, 1, DROP_SECONDS, Ease.InQuad);

    public Tween ScaleUpAndFedeOutSequence(Image image, float scaleValue) =>
        _currentWorkingTween = ScaleAndFade(image, scaleValue, 0, BURST_SECONDS, Ease.OutExpo);

    // The object fades, not the image: letters of another colour would be drawn anew in every size on the way.
    static Sequence ScaleAndFade(Image image, float scale, float alpha, float seconds, Ease ease) =>
        new Sequence().Then(image.Object.ScaleTo(scale, seconds, ease)).With(image.Object.FadeTo(alpha, seconds, ease));

    public void ShowTextImpact()
    {
        var effect = _rarity switch
        {
            Rarity.R => "ef_ga_text_impact_r",
            Rarity.SR => "ef_ga_text_impact_sr",
            Rarity.SSR => "ef_ga_text_impact_ssr",
            _ => null,
        };
        if (effect is not null)
            _impactEffect = GachaEffectManager.Instance.PlayEffect(effect, _impactPlace);
    }

    public void KillAllSequence()
    {
        _routine?.Stop();
        _mainRaritySeq?.Stop();
        _currentWorkingTween?.Stop();
    }
}
