namespace Velto;

/// <summary>The title needs nothing before it shows.</summary>
public class TitleSceneLoader : SceneLoader<TitleScene>;
