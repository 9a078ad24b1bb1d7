namespace Velto;

/// <summary>A step of the story that is being played.</summary>
public class StepData
{
    public List<ADV3dCommandBase> commandList = [];

    /// <summary>It goes on by itself when its commands have finished.</summary>
    public bool ignoreStep;
    public int stepIndex;
    public bool isExecuted;
}
