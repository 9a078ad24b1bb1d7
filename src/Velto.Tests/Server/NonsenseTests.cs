using System.Reflection;
using Velto.Server;

namespace Velto.Tests;

/// <summary>Every endpoint hears nonsense of every kind: it answers or refuses, but never trips over it.</summary>
public class NonsenseTests
{
    [Fact]
    public void NonsenseIsRefusedAndNobodyTrips()
    {
        using var server = SteadyServer.Start(new() { Seed = 1 });
        var requests = typeof(UserDataRequestDto)
            .Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(UserDataRequestDto)) && !type.IsAbstract)
            .OrderBy(type => type.Name)
            .ToList();
        var trips = new List<string>();
        foreach (var kind in Enum.GetValues<Kind>())
        {
            using var player = new ApiClient(server, kind.ToString()).Login();
            player.Batch(new AdvReadRequestDto("quest-main-1-1", false, 0));
            var ids = Ids(player);
            foreach (var type in requests)
            {
                var before = server.LastFault;
                var constructor = type.GetConstructors().MaxBy(each => each.GetParameters().Length)!;
                player.Send(
                    [
                        (UserDataRequestDto)
                            constructor.Invoke([
                                .. constructor
                                    .GetParameters()
                                    .Select(parameter => Make(parameter.ParameterType, kind, ids, parameter.Name!, 0)),
                            ]),
                    ],
                    Guid.NewGuid().ToString()
                );
                if (server.LastFault != before)
                    trips.Add(
                        $"{type.Name} with {kind}: {server.LastFault!.GetType().Name} {server.LastFault.Message}\n{server.LastFault.StackTrace!.Split('\n').FirstOrDefault(line => line.Contains("Velto.Server"))}"
                    );
            }
            Assert.NotEmpty(player.Login().UserId);
        }
        Assert.True(trips.Count == 0, string.Join('\n', trips));
    }

    enum Kind
    {
        Nothing,
        Negative,
        Huge,
        Empty,
        Own,
    }

    /// <summary>Things that exist, so that the calls get as far as they can.</summary>
    static Dictionary<string, string> Ids(ApiClient player)
    {
        var weapon = player.Batch(new UserGetWeaponRequestDto(0)).userGetWeapon.list[^1].user_weapon_id;
        return new()
        {
            ["user_weapon_id"] = weapon,
            ["base_user_weapon_id"] = weapon,
            ["consumption_user_weapon_ids"] = weapon,
            ["user_weapon_ids"] = weapon,
            ["quest_id"] = "quest-main-1-2",
            ["deck_id"] = "deck_0",
            ["item_id"] = "item-elbow-grease",
            ["character_id"] = "character-aria",
            ["warehouse_id"] = "warehouse_0",
            ["exchange_id"] = "exchange-dew",
            ["mission_id"] = "mission-normal-9",
            ["battle_id"] = player.Batch(new BattleStartRequestDto("quest-main-1-2", "solo", "", 0)).battleStart.battle_id,
            ["gacha_id"] = "gacha-first-day",
            ["tutorial_id"] = "ADV0",
        };
    }

    static object? Make(Type type, Kind kind, Dictionary<string, string> ids, string name, int depth)
    {
        if (type == typeof(string))
            return kind switch
            {
                Kind.Nothing => null,
                Kind.Own => ids.GetValueOrDefault(name, "x"),
                Kind.Huge => new string('w', 5_000),
                _ => "",
            };
        if (type == typeof(int))
            return kind switch
            {
                Kind.Negative => -1,
                Kind.Huge => int.MaxValue,
                Kind.Own => 1,
                _ => 0,
            };
        if (type == typeof(long))
            return kind switch
            {
                Kind.Negative => -1L,
                Kind.Huge => long.MaxValue,
                _ => 0L,
            };
        if (type == typeof(double))
            return kind == Kind.Huge ? double.NaN : 0.0;
        if (type == typeof(bool))
            return kind != Kind.Nothing;
        if (kind == Kind.Nothing || depth > 3)
            return null;
        if (type.IsArray)
        {
            var array = Array.CreateInstance(type.GetElementType()!, kind == Kind.Empty ? 0 : 2);
            for (var i = 0; i < array.Length; i++)
                array.SetValue(
                    type == typeof(byte[]) ? (byte)7 : Make(type.GetElementType()!, i == 1 ? Kind.Nothing : kind, ids, name, depth + 1),
                    i
                );
            return array;
        }
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>))
        {
            var list = (System.Collections.IList)Activator.CreateInstance(type)!;
            if (kind != Kind.Empty)
                for (var i = 0; i < 2; i++)
                    list.Add(Make(type.GenericTypeArguments[0], i == 1 ? Kind.Nothing : kind, ids, name, depth + 1));
            return list;
        }
        if (type.GetConstructor([]) is null)
            return null;
        var record = Activator.CreateInstance(type)!;
        foreach (var field in type.GetFields(BindingFlags.Public | BindingFlags.Instance))
            field.SetValue(record, Make(field.FieldType, kind, ids, field.Name, depth + 1));
        return record;
    }
}
