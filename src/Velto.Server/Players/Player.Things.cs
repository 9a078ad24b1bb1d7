namespace Velto.Server;

// Getting and giving: rewards of every kind come in here, prices of every kind go out.
partial class Player
{
    public int ItemCount(string itemId) => Items.Find(item => item.item_id == itemId)?.quantity ?? 0;

    public int WeaponLimit => Point("weapon_box_limit").current;

    /// <summary>Adds a reward; weapons that find no room wait among the presents, each by itself.</summary>
    /// <returns>What has come in fact: somebody who is here already doesn't come again.</returns>
    public RewardDto Give(Call call, RewardDto reward, string note)
    {
        if (HasRoomFor(reward))
            return Take(call, reward);
        var one = reward.As<RewardDto>()!;
        one.quantity = 1;
        for (var left = Math.Max(1, reward.quantity); left > 0; left--)
            if (HasRoomFor(one))
                Take(call, one);
            else
                Send(call, one, $"{note} (you carried too much already)");
        return reward;
    }

    public bool HasRoomFor(RewardDto reward) =>
        reward.reward_type != "weapon" || Weapons.Count + Math.Max(1, reward.quantity) <= WeaponLimit;

    /// <summary>Puts a reward among the presents, where it waits to be opened.</summary>
    public void Send(Call call, RewardDto reward, string note, long until = 0) =>
        Notes.Presents.Add(
            new()
            {
                Id = Call.NewId(),
                Reward = Reward.Of(reward),
                Note = note,
                Sent = call.Now,
                Until = until,
            }
        );

    RewardDto Take(Call call, RewardDto reward)
    {
        var quantity = Math.Max(1, reward.quantity);
        switch (reward.reward_type)
        {
            case "point" when reward.type == "stone":
                AddStones(quantity, paid: false);
                break;
            case "point":
                AddPoints(call, reward.type, quantity);
                break;
            case "stone":
                AddStones(quantity, paid: false);
                break;
            case "item":
                AddItem(call, reward.item_id, quantity);
                break;
            case "weapon":
                for (var i = 0; i < quantity; i++)
                    AddWeapon(call, reward.weapon_id, Math.Max(1, reward.level));
                break;
            case "weapon_box_expand":
                Point("weapon_box_limit").current += quantity;
                break;
            case "character" when !AddCharacter(call, reward.character_id, reward.level):
                return SlipsOf(call, reward.character_id);
            case "character":
                break;
            case "emblem":
                if (!Notes.Emblems.Contains(reward.emblem_id))
                    Notes.Emblems.Add(reward.emblem_id);
                break;
            default:
                throw new InvalidDataException($"nobody knows how to give a reward of the kind '{reward.reward_type}'");
        }
        return reward;
    }

    public void AddStones(int quantity, bool paid)
    {
        if (paid)
            Stones.paid += quantity;
        else
            Stones.earned += quantity;
        Stones.current = Stones.paid + Stones.earned;
    }

    public void AddPoints(Call call, string type, int quantity)
    {
        if (type == "exp")
            AddRankExp(call, quantity);
        else
            Point(type).current = (int)
                Math.Clamp((long)Point(type).current + quantity, 0, type == "stamina" ? call.Setting.user.max_stamina : int.MaxValue);
    }

    public void AddItem(Call call, string itemId, int quantity)
    {
        var item = Items.Find(each => each.item_id == itemId);
        if (item == null)
            Items.Add(
                item = new()
                {
                    item_id = call.Data.Get<ItemRow>(itemId).item_id,
                    time = new() { create = call.Now },
                }
            );
        item.quantity = checked(item.quantity + quantity);
        item.time.update = call.Now;
        if (item.quantity < 0)
            throw new Refusal($"not enough of {itemId}");
        if (item.quantity == 0)
            Items.Remove(item);
    }

    /// <summary>Pays a price from the game's data, several times over if need be: all of it or nothing.</summary>
    public void Pay(Call call, string? consumptionSetId, int times = 1)
    {
        foreach (var price in call.Data.Get<ConsumptionSetMasterResponseData>(consumptionSetId).consumptions ?? [])
        {
            var quantity = checked(price.quantity * times);
            switch (price.consumption_type)
            {
                case "stone":
                    PayStones(quantity, price.payment_type == "paid_only");
                    break;
                case "item":
                    AddItem(call, price.item_id, -quantity);
                    break;
                case "point":
                    PayPoints(price.type, quantity);
                    break;
                case "set":
                    Pay(call, price.set_id, times);
                    break;
                default:
                    throw new InvalidDataException($"nobody knows how to pay a price of the kind '{price.consumption_type}'");
            }
        }
    }

    /// <summary>Earned stones go first, because they are never given back.</summary>
    public void PayStones(int quantity, bool paidOnly = false)
    {
        if (quantity < 0 || (paidOnly ? Stones.paid : Stones.current) < quantity)
            throw new Refusal("not enough stones");
        var earned = paidOnly ? 0 : Math.Min(quantity, Stones.earned);
        Stones.earned -= earned;
        Stones.paid -= quantity - earned;
        Stones.current = Stones.paid + Stones.earned;
    }

    public void PayPoints(string type, int quantity)
    {
        var point = Point(type);
        if (quantity < 0 || point.current < quantity)
            throw new Refusal($"not enough {type}");
        point.current -= quantity;
    }
}
