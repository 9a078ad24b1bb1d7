namespace Velto.Server;

// What a few words mean where a record stands: rewards, prices, conditions, effects, tree nodes and waves.
partial class RowBinder
{
    // csharpier-ignore
    static readonly Dictionary<string, string> IdMembers = new()
    {
        ["item"] = "item_id", ["weapon"] = "weapon_id", ["character"] = "character_id", ["emblem"] = "emblem_id",
    };

    RowRecord? Expand(Type type, RowNode node)
    {
        if (node is RowWord single && Fields(type) is { Count: 1 } only)
            return Only(only.Keys.First(), single);
        var words = (node is RowPhrase phrase ? phrase.Words : [(RowWord)node]).ConvertAll(Filled);
        var record = new Phrase(node.Line);
        var fields = Fields(type);
        var fault =
            fields.ContainsKey("reward_type") ? Reward(record, words)
            : fields.ContainsKey("consumption_type") ? Consumption(record, words)
            : fields.ContainsKey("condition_type") ? Condition(record, words)
            : fields.ContainsKey("effect_type") ? Effect(record, words, type.Name.Contains("Passive") ? 10 : 5)
            : fields.ContainsKey("tree_node_id") ? TreeNode(record, words)
            : fields.ContainsKey("enemy_sets") ? Wave(record, words)
            : fields.ContainsKey("trigger_type") ? Trigger(record, words)
            : fields.ContainsKey("restriction_type") ? Restriction(record, words)
            : fields.ContainsKey("chain") ? Chain(record, words)
            : fields.ContainsKey("weight") ? Prize(record, words)
            : fields is { Count: 2 } && fields.ContainsKey("weapon_id") ? Feature(record, words)
            : fields is { Count: 2 } && fields.ContainsKey("category") && words.Count == 2 ? Child(record, words)
            : "a record in braces belongs here";
        if (fault == null)
            return record.Node;
        Fault(node, $"\"{string.Join(' ', words)}\": {fault}");
        return null;
    }

    /// <summary>"20 stones", "500 solka", "2 item-dew-drop", "weapon-boathook level 5", "30% item-number".</summary>
    static string? Reward(Phrase record, List<string> words)
    {
        if (words[0].EndsWith('%'))
        {
            record["probability"] = words[0];
            words = words[1..];
        }
        var counted = words.Count > 0 && int.TryParse(words[0], out _);
        record["quantity"] = counted ? words[0] : "1";
        if (counted)
            words = words[1..];
        string? level = null;
        if (words is [.., "level", var asked])
        {
            level = asked;
            words = words[..^2];
        }
        if (words is [var before, "becomes", var after])
        {
            record["reward_type"] = "change_character";
            record["before_character_id"] = before;
            record["after_character_id"] = after;
            record["level"] = level ?? "1"; // for whoever has nobody who could change
        }
        else if (words.Count != 1)
            return "a reward is how many of one thing";
        else if (IdMembers.TryGetValue(words[0].Split('-')[0], out var member))
        {
            record["reward_type"] = words[0].Split('-')[0];
            record[member] = words[0];
            if (words[0].StartsWith("weapon-") || words[0].StartsWith("character-"))
                record["level"] = level ?? "1";
        }
        else if (words[0] is "stones" or "stone")
            record["reward_type"] = "stone";
        else if (words[0] == "places")
            record["reward_type"] = "weapon_box_expand";
        else
        {
            record["reward_type"] = "point";
            record["type"] = words[0] == "solka" ? "gold" : words[0];
            record["min"] = record["max"] = record["quantity"];
        }
        return level == null || record.Node.Members.ContainsKey("level") ? null : "only weapons and characters have a level";
    }

    /// <summary>"5 stones", "5 paid stones", "100 solka", "3 item-loose-screw", "1 gacha_ticket".</summary>
    static string? Consumption(Phrase record, List<string> words)
    {
        const string Form = "a price is a number and what it is of";
        if (!int.TryParse(words[0], out _))
            return Form;
        record["quantity"] = words[0];
        switch (words[1..])
        {
            case [.. var paid, "stones" or "stone"] when paid is [] or ["paid"]:
                record["consumption_type"] = "stone";
                record["payment_type"] = paid is [] ? "earned_first" : "paid_only";
                return null;
            case [var item] when item.StartsWith("item-"):
                record["consumption_type"] = "item";
                record["item_id"] = item;
                return null;
            case [var point]:
                record["consumption_type"] = "point";
                record["type"] = point == "solka" ? "gold" : point;
                return null;
            default:
                return Form;
        }
    }

    /// <summary>"cleared quest-main-1-2", "rank 5", "until \"2030-01-01\"", "draws 1 total gacha-first-day", "owns 3 item-key".</summary>
    static string? Condition(Phrase record, List<string> words)
    {
        switch (words)
        {
            case ["cleared", var quest]:
                record["condition_type"] = "quest";
                record["type"] = "normal";
                record["quest_id"] = quest;
                return null;
            case ["rank", var rank]:
                record["condition_type"] = "point";
                record["type"] = "rank";
                record["min"] = rank;
                return null;
            case ["power", var power]:
                record["condition_type"] = "total_power";
                record["total_power"] = power;
                return null;
            case ["hours", var first, var last] when int.TryParse(first, out var opens) && int.TryParse(last, out var closes):
                record["condition_type"] = "day_of_time";
                record["start"] = $"{opens * 3_600_000}";
                record["end"] = $"{closes * 3_600_000}";
                return null;
            case ["level", var level, var character]:
                record["condition_type"] = "character_level";
                record["character_id"] = character;
                record["level"] = level;
                return null;
            case ["owns", var quantity, var item]:
                record["condition_type"] = "item";
                record["item_id"] = item;
                record["quantity"] = quantity;
                return null;
            case ["days", var from, var to]:
                record["condition_type"] = "play_days";
                record["min"] = from;
                record["max"] = to;
                return null;
            case ["on", var day]:
                record["condition_type"] = "day_of_week";
                record["day_of_week"] = day;
                return null;
            case ["draws", var most, var span, .. var gachas] when span is "daily" or "total":
                record["condition_type"] = "gacha_count_restriction";
                record.Node.Members["gacha_ids"] = new RowList([.. gachas.Select(record.Word)], record.Node.Line);
                var limit = new RowRecord(record.Node.Line);
                // Zero would mean "none after the first draw", so the other span gets a limit that nobody reaches.
                limit.Members["total"] = record.Word(span == "total" ? most : "1000000");
                limit.Members["daily"] = record.Word(span == "daily" ? most : "1000000");
                record.Node.Members["execute_count_limit"] = limit;
                return null;
            default:
                return "not a condition that is known: cleared, rank, power, hours, level, owns, days, on, draws";
        }
    }

    /// <summary>"damage one 100%..140% hit 95 break 10 if zoo other 0 else 80%", "speed_up party 20 12s", "burn all 20 12s hit 60", "heal party 80%".</summary>
    /// <remarks>A number is a share when it has a %, else it counts points; <see cref="EffectUnits"/> knows which one the effect takes.</remarks>
    string? Effect(Phrase record, List<string> words, int levels)
    {
        if (words.Count < 2)
            return "an effect needs somebody: one, all, random, self, deck or party";
        if (!Enum.TryParse<SkillEffectType>(words[0], ignoreCase: true, out var effect))
            return $"there is no effect '{words[0]}'; {Nearest(words[0], Enum.GetNames<SkillEffectType>().Select(Lower))}";
        var units = EffectUnits.Of(effect);
        record["effect_type"] = words[0];
        (record["effect_target"], record["range"]) = words[1] switch
        {
            "one" => ("other", "one"),
            "random" => ("other", "one_party"),
            "all" => ("other", "party"),
            "whole" => ("other", "deck"),
            "self" => ("self", "one"),
            "friend" => ("self", "one_party"),
            "deck" => ("self", "deck"),
            // Also who rests: texts say "everybody".
            "party" => ("self", "all"),
            _ => ("", ""),
        };
        if (record["range"] == "")
            return $"nobody is called '{words[1]}': one, all, random, whole, self, friend, deck or party";
        // Who casts looks so, also while he only helps.
        var usual = Member("category") == "magic_attack" ? "magic_attack" : "physical_attack";
        record["dependence"] = units.Measures is [var first, ..] && !units.Measures.Contains(usual) ? first : usual;
        var values = new RowRecord(record.Node.Line);
        string? otherwise = null;
        RowList Levels(string text) =>
            new([new RowPhrase([record.Word(text), record.Word($"x{levels}")], record.Node.Line)], record.Node.Line);
        void Set(string member, string text) => values.Members[member] = Levels(text);
        Set("hit", "100");
        var expected = new Queue<(string Member, EffectUnits.Unit Unit)>(
            new[] { ("x_value", units.Value), ("y_value", units.Other) }.Where(static each => each.Item2 != EffectUnits.Unit.None)
        );
        var said = new HashSet<string>();
        for (var i = 2; i < words.Count; i++)
        {
            var word = words[i];
            var next = i + 1 < words.Count ? words[i + 1] : "";
            if (char.IsAsciiDigit(word[0]))
            {
                if (word.EndsWith('s'))
                {
                    if (!values.Members.TryAdd("duration", Levels(word.TrimEnd('s'))))
                        return $"'{word}' is one too many";
                    continue;
                }
                if (!expected.TryDequeue(out var value))
                    return $"'{word}' is one too many";
                if (Misfit(effect, value.Unit, word) is { } misfit)
                    return misfit;
                Set(value.Unit == EffectUnits.Unit.Whole ? "int_x_value" : value.Member, Travelling(value.Unit, word));
            }
            else
            {
                if (next == "")
                    return $"'{word}' stands alone";
                if (!said.Add(word))
                    return $"'{word}' is given twice";
                i++;
                switch (word)
                {
                    case "hit":
                        Set("hit", next);
                        break;
                    case "cap":
                        Set("max_value", next);
                        break;
                    case "break":
                        record["break_point"] = next;
                        break;
                    case "by" when units.Measures.Contains(next):
                        record["dependence"] = next;
                        break;
                    case "by":
                        return units.Measures is []
                            ? $"'{words[0]}' measures by nobody's strength"
                            : $"'{words[0]}' measures by {string.Join(" or ", units.Measures)}, not by '{next}'";
                    case "gears":
                        record["x_value_scale_pattern_id"] = next;
                        break;
                    case "id":
                        record["id"] = next;
                        break;
                    case "with":
                        record.Node.Members["ids"] = new RowList([.. words[i..].Select(record.Word)], record.Node.Line);
                        i = words.Count;
                        break;
                    case "if" when i + 2 < words.Count:
                        var trigger = new RowRecord(record.Node.Line);
                        trigger.Members["trigger_type"] = record.Word(next);
                        trigger.Members["trigger_target"] = record.Word(words[i + 1]);
                        trigger.Members["value"] = record.Word(words[i + 2] + "0000"); // counted in whole percent
                        record.Node.Members["trigger"] = new RowList([trigger], record.Node.Line);
                        i += 2;
                        break;
                    case "else" when Misfit(effect, units.Value, next) is { } misfit:
                        return misfit;
                    case "else":
                        otherwise = next;
                        break;
                    default:
                        return $"'{word}' means nothing to an effect";
                }
            }
        }
        // Without a number one buff is taken away.
        if (expected.TryPeek(out var missing) && effect != SkillEffectType.BUFF_CLEANSE)
            return $"'{words[0]}' needs {(missing.Unit == EffectUnits.Unit.Share ? "a share, such as 20%" : "a number, such as 20")}";
        record.Node.Members["trigger_true"] = values;
        if (otherwise != null)
        {
            var others = new RowRecord(record.Node.Line);
            foreach (var (member, value) in values.Members)
                others.Members[member] = value;
            others.Members[units.Value == EffectUnits.Unit.Whole ? "int_x_value" : "x_value"] = Levels(Travelling(units.Value, otherwise));
            record.Node.Members["trigger_false"] = others;
        }
        return null;
    }

    static string Lower(string name) => name.ToLowerInvariant();

    /// <summary>What is wrong with a number, and how it would be right.</summary>
    static string? Misfit(SkillEffectType effect, EffectUnits.Unit unit, string word)
    {
        var ends = word.Split("..");
        var isShare = unit == EffectUnits.Unit.Share;
        if (Array.TrueForAll(ends, end => end.EndsWith('%') == isShare))
            return null;
        var right = string.Join("..", ends.Select(end => end.TrimEnd('%') + (isShare ? "%" : "")));
        return $"'{Lower($"{effect}")}' {(isShare ? "is a share" : "counts points")}: '{right}' instead of '{word}'";
    }

    static string Travelling(EffectUnits.Unit unit, string word) =>
        unit == EffectUnits.Unit.Points ? string.Join("..", word.Split("..").Select(static end => end + "00%")) : word;

    /// <summary>"few_hp self 50%", "death_count ally 1", "always".</summary>
    static string? Trigger(Phrase record, List<string> words)
    {
        record["trigger_type"] = words[0];
        record["trigger_target"] = words.ElementAtOrDefault(1) ?? "self";
        // Counts are compared as rates too: one is 100%.
        if (words.Count > 2)
            record["value"] = words[2].EndsWith('%') ? words[2] : words[2] + "0000";
        return words.Count > 3 ? "a trigger is what, whose and how much" : null;
    }

    /// <summary>"speed_up self party", "battle_status other all blind": the computer spares those who have it already.</summary>
    static string? Restriction(Phrase record, List<string> words)
    {
        if (words.Count is < 3 or > 4)
            return "a restriction is what, whose and how many of them";
        record["restriction_type"] = words[0];
        record["target"] = words[1];
        record["range"] = words[2];
        if (words.Count > 3)
            record["battle_status"] = words[3];
        return null;
    }

    /// <summary>"weapon-x" or "3 weapon-x", which is three times as likely.</summary>
    static string? Prize(Phrase record, List<string> words)
    {
        record["id"] = words[^1];
        if (words.Count > 1)
            record["weight"] = words[0];
        return words.Count > 2 ? "a prize is one thing and its weight" : null;
    }

    /// <summary>A weapon or somebody, to be shown on a page.</summary>
    static string? Feature(Phrase record, List<string> words)
    {
        if (words.Count > 1 || !IdMembers.TryGetValue(words[0].Split('-')[0], out var member))
            return "a weapon or a character belongs here";
        record[member] = words[0];
        return null;
    }

    /// <summary>"quest quest-main-1-1": what kind of thing, and which.</summary>
    static string? Child(Phrase record, List<string> words)
    {
        record["category"] = words[0];
        record["id"] = words[1];
        return null;
    }

    /// <summary>"0 0 1 weight 50": places in the enemy's skill set, one after the other; -1 is its guard, held "for" seconds.</summary>
    static string? Chain(Phrase record, List<string> words)
    {
        var places = words.TakeWhile(word => int.TryParse(word, out _)).ToList();
        record.Node.Members["chain"] = new RowList([.. places.Select(record.Word)], record.Node.Line);
        record["probability"] = "100";
        if (Unpaired(words.Skip(places.Count)) is { } fault)
            return fault;
        for (var i = places.Count; i < words.Count; i += 2)
            record[
                words[i] switch
                {
                    "weight" => "probability",
                    "for" => "duration",
                    var other => other,
                }
            ] = words[i + 1];
        return places.Count == 0 ? "a chain is places in the skill set" : null;
    }

    /// <summary>"3 hp 20" or "4 skill skill-charge-hush-shot".</summary>
    static string? TreeNode(Phrase record, List<string> words)
    {
        if (words.Count != 3)
            return "a node is its number, what it raises and by how much";
        record["tree_node_id"] = words[0];
        var effect = new RowRecord(record.Node.Line);
        effect.Members[words[1] == "skill" ? "skill_id" : words[1]] = record.Word(words[2]);
        record.Node.Members["tree_effect"] = effect;
        return null;
    }

    /// <summary>"2 enemy-spoon-dun 1 enemy-hat-dun level 3": the enemies, how strong they are, and what they are worth.</summary>
    /// <remarks>What they are worth follows from their level unless "exp" or "solka" says otherwise.</remarks>
    string? Wave(Phrase record, List<string> words)
    {
        if (Unpaired(words) is { } fault)
            return fault;
        var enemies = new List<RowNode>();
        int level = 1,
            exp = -1,
            gold = -1;
        for (var i = 0; i < words.Count; i += 2)
        {
            var (name, value) = (words[i], words[i + 1]);
            if (name == "music")
                record["bgm_id"] = value;
            else if (int.TryParse(name, out var count) && count > 0)
                enemies.AddRange(Enumerable.Repeat(record.Word(value), count));
            else if (!int.TryParse(value, out var number))
                return $"'{value}' is no number";
            else if (name == "level")
                level = number;
            else if (name == "exp")
                exp = number;
            else if (name == "solka")
                gold = number;
            else
                return $"'{name}' means nothing to a wave";
        }
        if (enemies.Count is 0 or > 5)
            return "a wave has one to five enemies";
        var id =
            "wave-"
            + string.Join(
                "-",
                enemies.Cast<RowWord>().GroupBy(enemy => enemy.Text).Select(same => $"{same.Count()}-{same.Key.Replace("enemy-", "")}")
            );
        if (!_sets.ContainsKey(id))
        {
            var members = new RowRecord(record.Node.Line);
            members.Members["name"] = record.Word(id);
            members.Members["enemy_ids"] = new RowList(enemies, record.Node.Line);
            _sets[id] = new("enemy_set", id, [], members, _row.Place with { Line = record.Node.Line });
        }
        var set = new RowRecord(record.Node.Line);
        RowRecord Both(int value)
        {
            var pair = new RowRecord(record.Node.Line);
            pair.Members["normal"] = pair.Members["friend"] = record.Word(value.ToString());
            return pair;
        }
        set.Members["enemy_set_id"] = record.Word(id);
        set.Members["enemy_level"] = record.Word(level.ToString());
        set.Members["reward_character_exp"] = Both(exp >= 0 ? exp : enemies.Count * (4 + 5 * level));
        set.Members["reward_gold"] = Both(gold >= 0 ? gold : enemies.Count * (15 + 5 * level));
        set.Members["probability"] = record.Word("1.0");
        record.Node.Members["enemy_sets"] = new RowList([set], record.Node.Line);
        return null;
    }

    /// <summary>Words that belong together two by two, such as "weight 50 for 3": what is wrong when one is left over or said twice.</summary>
    static string? Unpaired(IEnumerable<string> words)
    {
        var names = new HashSet<string>();
        foreach (var pair in words.Chunk(2))
        {
            if (pair.Length < 2)
                return $"'{pair[0]}' stands alone";
            // Two kinds of enemies may come in equal numbers.
            if (!names.Add(pair[0]) && !int.TryParse(pair[0], out _))
                return $"'{pair[0]}' is given twice";
        }
        return null;
    }

    /// <summary>The record that a phrase grows into.</summary>
    sealed class Phrase(int line)
    {
        public RowRecord Node { get; } = new(line);

        public string this[string member]
        {
            get => ((RowWord)Node.Members[member]).Text;
            set => Node.Members[member] = Word(value);
        }

        public RowWord Word(string text) => new(text, false, Node.Line);
    }
}
