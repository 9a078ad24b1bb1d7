using Kind = Velto.ADV3dDefine.CommandType;

namespace Velto;

/// <summary>What keeps a script from being told as it was meant. Such a story must not count as read.</summary>
public static class ScriptFaults
{
    /// <param name="isKnown">Whether there is a person of that id.</param>
    public static IEnumerable<string> Of(ADV3dDto script, Predicate<string> isKnown)
    {
        if (
            script.steps.Count < 2
            || !script.steps.All(static step => step?.commands is [_, ..] all && all.All(static one => one is not null))
        )
            return ["a script needs two steps or more, each with commands"];
        var isV1 = script.ver != DtoVer.VER_0;
        var labels = script
            .steps.SelectMany(step => isV1 ? [step.label ?? ""] : step.commands.Select(static command => command.label))
            .ToHashSet();
        labels.Remove("");
        return from step in script.steps.Index()
            from command in step.Item.commands
            let fault = FaultOf(command, isV1, labels, isKnown)
            where fault is not null
            select $"step {step.Index}: {fault}";
    }

    static string? FaultOf(ADV3dCommandData command, bool isV1, HashSet<string> labels, Predicate<string> isKnown)
    {
        var kind = isV1 ? $"{command.Command3dType}" : command.type;
        if (isV1 ? !Enum.IsDefined(command.Command3dType) : kind != $"{command.CommandType}")
            return $"there is no command '{kind}'";
        return kind switch
        {
            nameof(Kind.PLACE_CHARA) or nameof(Kind.PLACE_CHARA_2D) when !isKnown(command.charaId) =>
                $"there is no npc '{command.charaId}'",
            nameof(Kind.GOTO) when !labels.Contains(command.gotoLabel) => $"there is no label '{command.gotoLabel}'",
            nameof(Kind.SELECT) when !LeadsOn(command, labels) => "a choice needs a text and a known label for each answer",
            _ => null,
        };
    }

    static bool LeadsOn(ADV3dCommandData choice, HashSet<string> labels) =>
        choice.selectionCount > 0
        && choice.selectionCount <= Math.Min(choice.selectionTexts.Length, choice.selectionLabelArray.Length)
        && choice.selectionLabelArray.Take(choice.selectionCount).All(labels.Contains);
}
