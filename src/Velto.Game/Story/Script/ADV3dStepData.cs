namespace Velto;

/// <summary>Commands that start together.</summary>
public class ADV3dStepData
{
    /// <summary>The story goes on by itself when they have finished.</summary>
    public bool ignoreTap;

    /// <summary>Version 0 has its labels on the commands.</summary>
    public string? label;
    public List<ADV3dCommandData> commands = [];
    public int stepIndex;
}
