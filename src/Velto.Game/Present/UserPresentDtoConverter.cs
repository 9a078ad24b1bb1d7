using static Velto.GameState;

namespace Velto;

/// <summary>Makes presents of the server's records, and the questions that ask for them.</summary>
public class UserPresentDtoConverter
{
    public Dictionary<PresentTab, IUserPresentTabData> ConvertPresentListResponse(PresentListResponseDto? response)
    {
        var tabs = new Dictionary<PresentTab, IUserPresentTabData>();
        foreach (var row in response?.list ?? [])
        {
            var tab = Utility.PresentTabStringToEnum(row.tab);
            List<IUserPresentData> presents = [.. (row.presents ?? []).Where(present => present is not null).Select(Convert)];
            tabs[tab] = new UserPresentTabData
            {
                TabType = tab,
                Page = row.page,
                IsComplete = presents.Count < VeltoConfig.PRESENT_PAGE_SIZE, // a page that isn't full has none after it
                Presents = presents,
            };
        }
        return tabs;
    }

    public UserOpenedPresentData ConvertPresentOpenResponse(PresentOpenResponseDto? response) =>
        response is null
            ? new()
            : new()
            {
                Weapon = Opened(response.weapon?.quantity, response.weapon?.upper_limit),
                Stone = Opened(response.stone?.quantity, response.stone?.upper_limit),
                Item = Opened(response.item?.quantity, response.item?.upper_limit),
                Gold = Opened(response.gold?.quantity, response.gold?.upper_limit),
                Stamina = Opened(response.stamina?.quantity, response.stamina?.upper_limit),
                Other = Opened(response.other?.quantity, response.other?.upper_limit),
            };

    /// <summary>A package brings the same kinds of things, but no stamina.</summary>
    public UserOpenedPresentData ConvertPresentOpenPackageResponse(PresentOpenPackageResponseDto? response) =>
        ConvertPresentOpenResponse(response?.As<PresentOpenResponseDto>());

    public PresentListQueriesDto ConvertToPresentListQueriesDtoRequest(PresentTab tab, int page, PresentFilter? filter) =>
        new()
        {
            tab = tab.ToString().ToLowerInvariant(),
            page = page,
            filter = filter is null
                ? null
                : new()
                {
                    category = filter.Category.ToString().ToLowerInvariant(),
                    position = Utility.WeaponPositionEnumToStrings(filter.Positions),
                    rarity = Utility.RarityEnumToStrings(filter.Raritys),
                    attribute = Utility.AttributeEnumToStrings(filter.Attributes),
                },
        };

    public PresentOpenPackageFilterDto ConvertToPresentOpenPackageFilterDtoRequest(PresentFilter? filter) =>
        filter is null
            ? new()
            : new()
            {
                category = filter.Category.ToString().ToLowerInvariant(),
                position = Utility.WeaponPositionEnumToStrings(filter.Positions),
                rarity = Utility.RarityEnumToStrings(filter.Raritys),
                attribute = Utility.AttributeEnumToStrings(filter.Attributes),
            };

    static IUserPresentData Convert(PresentListPresentsResponseData row)
    {
        var reward = Works.RewardDataManager.Converter.ConvertRewardSetRewardsResponse(row.reward);
        return new UserPresentData
        {
            PresentId = row.user_present_id,
            Name = Works.RewardDataManager.GetRewardName(reward),
            Description = row.description,
            Openable = row.openable,
            Reward = reward,
            SendTime = row.time?.send ?? 0,
            Term = row.time?.term ?? 0,
            OpenTime = row.time?.open ?? 0,
        };
    }

    static UserOpenedPresentCategoryData? Opened(int? quantity, bool? upperLimit) =>
        quantity is null ? null : new() { Quantity = quantity.Value, IsUpperLimit = upperLimit ?? false };
}
