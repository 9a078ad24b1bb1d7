using Kind = Velto.ADV3dDefine.CommandType;

namespace Velto;

// How a script becomes steps, and what the two versions call the same thing.
public partial class ADV3dCommandManager
{
    public void RegisterCommands(ADV3dDto dto)
    {
        _totalStep = dto.steps.Count;
        foreach (var (index, step) in dto.steps.Index())
        {
            step.stepIndex = index;
            if (step.commands.Count == 0)
                Log.Error($"Invalid Command : stepIndex : {index} / {step.commands}");
            if (IsV1)
                RegisterStepV1(step);
            else
                RegisterStep(step);
        }
    }

    public void RegisterStep(ADV3dStepData step)
    {
        var commands = new List<ADV3dCommandBase>();
        foreach (var data in step.commands.Where(data => step.stepIndex > 0 || data.CommandType != Kind.NONE))
        {
            if (data.CommandType == Kind.INIT_2D)
                Mode = ADV3dDefine.ADVMode.ADV2D;
            if (ADV3dUtil.ResolveCommand(data.CommandType, Object) is not { } command)
            {
                Log.Error(ADV3dLogUtil.Log($"コマンドが正しくありません。{data.CommandType}"));
                continue;
            }
            commands.Add(Enlist(command, data, step));
            RegisterLabel(data.label, step);
        }
        Append(step, commands);
    }

    public void RegisterStepV1(ADV3dStepData step)
    {
        var played = step.commands.Where(data => step.stepIndex > 0 || data.Command3dType != Command3dType.NONE);
        Append(step, [.. played.Select(data => Enlist(ADV3dUtil.ResolveCommand3d(data.Command3dType, Object), data, step))]);
        RegisterLabel(step.label, step);
    }

    ADV3dCommandBase Enlist(ADV3dCommandBase command, ADV3dCommandData data, ADV3dStepData step)
    {
        data.stepCount = step.stepIndex;
        command.Init(data);
        step.ignoreTap |= IsNarration(data) || IsJump(data);
        return command;
    }

    void RegisterLabel(string? label, ADV3dStepData step)
    {
        if (!string.IsNullOrEmpty(label))
            _labelDic.TryAdd(label, step.stepIndex);
    }

    void Append(ADV3dStepData step, List<ADV3dCommandBase> commands) =>
        _stepDataList.Add(
            new()
            {
                commandList = commands,
                ignoreStep = step.ignoreTap,
                stepIndex = step.stepIndex,
            }
        );

    bool Is(ADV3dCommandData data, Kind kind, Command3dType kindV1) => IsV1 ? data.Command3dType == kindV1 : data.CommandType == kind;

    bool IsNarration(ADV3dCommandData data) => Is(data, Kind.NARRATION, Command3dType.NARRATION);

    bool IsChoice(ADV3dCommandData data) => Is(data, Kind.SELECT, Command3dType.SELECT);

    bool IsJump(ADV3dCommandData data) => IsChoice(data) || Is(data, Kind.GOTO, Command3dType.GOTO);

    bool IsTalk(ADV3dCommandData data) =>
        IsV1 ? data.Command3dType == Command3dType.TALK_SET : data.CommandType is Kind.TALK or Kind.TALK_SET or Kind.TALK_SET_2D;
}
