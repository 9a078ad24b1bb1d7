namespace Velto;

/// <summary>Which effect to play, where and how.</summary>
public class EffectData(SceneObject? parentObj = null)
{
    /// <summary>Destroys the instance at its end instead of keeping it for the next time.</summary>
    public bool isAutoDestroy;
    public SceneObject? parentTF = parentObj;
    public Vector3 position;
    public float scaleFactor = 1;
    public bool pooled = true;
    public string? id;
    public Color color = Color.White;

    /// <summary>Seconds until it is stopped; 0 or less lets it end by itself.</summary>
    public float duration = -1;

    /// <summary>It comes with the asset delivery; the pool looks for a packaged one, too.</summary>
    public bool isAssetBundle = true;

    /// <summary>Keeps its size in the world, whatever the parent's scale.</summary>
    public bool isInheritanceTransform;
    public Quaternion rotation = Quaternion.Identity;
    public bool withTemplateSE = true;
    public bool isWorldPosition;

    /// <summary>60 is the speed it was made for; 0 or less leaves it so.</summary>
    public float frameRate = -1;
    public bool isMute;
}
