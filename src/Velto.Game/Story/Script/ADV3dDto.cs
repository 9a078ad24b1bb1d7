namespace Velto;

/// <summary>The script of one story, as it is delivered.</summary>
public class ADV3dDto
{
    public string id = "";
    public string version = "";
    public DtoVer ver;

    /// <summary>For those who leave early; without one they leave at once.</summary>
    public string summary = "";
    public List<ADV3dStepData> steps = [];
}
