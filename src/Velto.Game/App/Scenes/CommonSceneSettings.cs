namespace Velto;

[Spare]
public class CommonSceneSettings;
