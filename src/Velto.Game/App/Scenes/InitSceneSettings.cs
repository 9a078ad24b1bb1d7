namespace Velto;

public class InitSceneSettings;
