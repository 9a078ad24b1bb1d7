namespace Velto;

/// <summary>Shows one of six pictures by the attribute.</summary>
[Spare]
public class AttributeSpriteSetter : Component
{
    [Scene]
    Image _image;

    [Scene]
    Sprite _fireSprite,
        _earthSprite,
        _windSprite,
        _waterSprite,
        _lightSprite,
        _darkSprite;

    public void UpdateAttribute(Attribute attribute)
    {
        _image.Sprite = attribute switch
        {
            Attribute.DARK => _darkSprite,
            Attribute.EARTH => _earthSprite,
            Attribute.LIGHT => _lightSprite,
            Attribute.WATER => _waterSprite,
            Attribute.WIND => _windSprite,
            _ => _fireSprite,
        };
        if (attribute is not (Attribute.DARK or Attribute.EARTH or Attribute.FIRE or Attribute.LIGHT or Attribute.WATER or Attribute.WIND))
            Log.Error("attr is none");
    }
}
