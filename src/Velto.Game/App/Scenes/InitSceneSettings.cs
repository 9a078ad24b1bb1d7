namespace Velto;

[Spare]
public class InitSceneSettings;
