using System.Collections;
using Velto.Server;

namespace Velto.Workshop;

/// <summary>The client takes over the common settings group by group and stops at the first gap: every later group would stay 0.</summary>
sealed class SettingsAreWhole : ICheck
{
    public IEnumerable<Finding> Run(GameData data)
    {
        var place = data.LineOf("master/settings.rows", 1);
        foreach (var group in typeof(CommonSettingMasterResponseData).GetFields())
            if (group.GetValue(data.Master.common_setting.data) is not { } members)
                yield return new(place, $"the group '{group.Name}' is missing");
            else
                foreach (
                    var list in members
                        .GetType()
                        .GetFields()
                        .Where(member =>
                            member.FieldType.IsAssignableTo(typeof(IEnumerable))
                            && member.FieldType != typeof(string)
                            && member.GetValue(members) == null
                        )
                )
                    yield return new(place, $"the list '{group.Name}.{list.Name}' is missing");
    }
}
