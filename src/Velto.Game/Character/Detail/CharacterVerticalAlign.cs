namespace Velto;

/// <summary>Lowers a model until its head, its middle or its feet are at its parent's origin.</summary>
public class CharacterVerticalAlign(ICharacterData data, SceneObject target)
{
    public const float MODEL_SCALE = 400;

    readonly float _height =
        MODEL_SCALE
        * data.SkeletonType switch
        {
            CharacterDefine.SKELETON_HUMAN => CharacterDefine.HEIGHT_HUMAN,
            CharacterDefine.SKELETON_GIANT => CharacterDefine.HEIGHT_GIANT,
            CharacterDefine.SKELETON_ZOO => CharacterDefine.HEIGHT_ZOO,
            CharacterDefine.SKELETON_IRVANTHE => CharacterDefine.HEIGHT_IRVANTHE,
            _ => 1,
        };

    public ChacterVerticalAlignType VerticalAlign
    {
        get;
        set
        {
            field = value;
            var offset = value switch
            {
                ChacterVerticalAlignType.TOP => _height,
                ChacterVerticalAlignType.MIDDLE => _height / 2,
                _ => 0,
            };
            target.Position = new(0, -offset, 0);
        }
    }
}
