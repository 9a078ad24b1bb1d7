/*
 * Raises a character's limit break by one step, after checking that a step is left and taking the
 * consumption set and gold that it costs.
 */
namespace Velto.Server;

/// <summary>People can grow too. It's a bit like paperwork.</summary>
static class CharacterCalls
{
    [Endpoint("character.limitBreak")]
    static CharacterLimitBreakResponseDto LimitBreak(Call call, string characterId)
    {
        var character = call.Player.Character(characterId);
        var row = call.Data.Get<CharacterRow>(characterId);
        var setting = call.Setting.character;
        // The lower of the two bounds wins, which also keeps the index into row.limit_break within
        // the array.
        if (character.limit_break >= Math.Min(setting.max_limit_break, row.limit_break.Length))
            throw new Refusal("there is no limit left to break");
        // The count before the raise picks the price: a character at 0 pays by entry 0 and ends at
        // 1.
        call.Player.Pay(call, row.limit_break[character.limit_break].consumption_set_id);
        call.Player.PayPoints(
            "gold",
            (
                row.rarity switch
                {
                    "SSR" => setting.limit_break_gold_cost_ssr,
                    "SR" => setting.limit_break_gold_cost_sr,
                    _ => setting.limit_break_gold_cost_r,
                }
            )[character.limit_break]
        );
        character.limit_break++;
        character.time.update = call.Now;
        call.Count("limit_break");
        return new() { success = true };
    }
}
