namespace Velto;

/// <summary>A glint that wanders over the letters of the rarest things.</summary>
public class KirakiraMask : Component
{
    const float SWEEP_SECONDS = 2,
        SWEEP = 1.3f;

    static readonly List<RaritySprite> _rarityMaskImageList = RaritySprite.Named("hall_mask_", Rarity.SR, Rarity.SSR);

    [Scene]
    SceneObject _kirakiraRootObject,
        _canvasGroup;

    [Scene]
    Image _maskImage;

    [Scene]
    Clip _clip;

    Dictionary<Rarity, Sprite> _rarityMaskImages = [];
    Tween? _maskedImageLoopSequence;
    Vector2 _maskedImageRootInitialiPosition;

    public void Setup()
    {
        _rarityMaskImages = _rarityMaskImageList.ToDictionary(static one => one.rarity, static one => one.spriteRender);
        _maskedImageRootInitialiPosition = _kirakiraRootObject.Offset;
    }

    public void Initialize(Rarity rarity)
    {
        var mask = _rarityMaskImages.GetValueOrDefault(rarity);
        _maskImage.Enabled = _kirakiraRootObject.Active = mask is not null;
        _maskedImageLoopSequence?.Stop();
        if (mask is null)
            return;
        _kirakiraRootObject.Offset = _maskedImageRootInitialiPosition;
        _maskImage.Sprite = _clip.Shape = mask;
        _maskImage.UseNativeSize();
        _canvasGroup.Alpha = 0;
    }

    public void ShowKirakira()
    {
        if (!_kirakiraRootObject.Active)
            return;
        _canvasGroup.Alpha = 1;
        _maskedImageLoopSequence = _kirakiraRootObject.MoveXTo(_maskImage.Object.Size.X * SWEEP, SWEEP_SECONDS).Repeat();
    }

    public void HideKirakira()
    {
        _kirakiraRootObject.Active = false;
        _maskedImageLoopSequence?.Stop();
        _canvasGroup.Alpha = 0;
    }
}
