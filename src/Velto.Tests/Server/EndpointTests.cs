/*
 * Compares the calls the client declares with those the server answers. Request types are found by
 * reflection and paired by name with their answer types, and each must be either a slot endpoint
 * of Player or an Endpoint with that very answer type. A made-up call shows what happens to the
 * rest.
 */
using Velto.Server;

namespace Velto.Tests;

public class EndpointTests
{
    /// <summary>The 145 calls and the records that the client expects, as the client declares them.</summary>
    static IEnumerable<(string Name, Type Answer)> Calls =>
        typeof(UserDataRequestDto)
            .Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(UserDataRequestDto)))
            .Select(type =>
                (Name: Example(type).method, Answer: type.Assembly.GetType(type.FullName!.Replace("RequestDto", "ResponseDto"))!)
            );

    /// <summary>
    /// A call's name is known only to an instance, so one is built with zeros and nulls. This needs
    /// a single public constructor that accepts them.
    /// </summary>
    static UserDataRequestDto Example(Type call)
    {
        var parameters = call.GetConstructors().Single().GetParameters();
        return (UserDataRequestDto)
            Activator.CreateInstance(
                call,
                [
                    .. parameters.Select(parameter =>
                        parameter.ParameterType.IsValueType ? Activator.CreateInstance(parameter.ParameterType) : null
                    ),
                ]
            )!;
    }

    [Fact]
    public void EveryCallIsAnsweredWithTheClientsOwnRecord()
    {
        // Assert.All passes on an empty list, so the count is checked first.
        Assert.Equal(145, Calls.Count());
        Assert.All(
            Calls,
            call =>
                Assert.True(
                    Player.SlotEndpoints.Contains(call.Name)
                        || Endpoint.All.TryGetValue(call.Name, out var endpoint) && endpoint.AnswerType == call.Answer,
                    $"{call.Name} is not answered with {call.Answer}"
                )
        );
    }

    [Fact]
    public void AnUnknownCallIsRefusedByName()
    {
        using var server = SteadyServer.Start();
        using var client = new ApiClient(server).Login();
        Assert.Equal("common.errors", client.Refused(new NobodysCall()));
        Assert.Contains("nobody.answers", client.Error!.message);
    }

    sealed class NobodysCall() : UserDataRequestDto("nobody.answers", [], 0);
}
