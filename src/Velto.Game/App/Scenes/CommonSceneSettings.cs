namespace Velto;

public class CommonSceneSettings;
