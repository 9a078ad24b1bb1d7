namespace Velto;

/// <summary>Makes a view-model class the head of a screen family: controller base, view base, commands and registration are generated.</summary>
/// <remarks>
/// <code>
/// [Family(Loader = "Footer")]
/// public partial class FooterViewModel : ViewModel
/// {
///     [Bound] public partial bool IsHide { get; set; }                       // the view gets IsHideChanged
///     public partial string? Title { get; set; }                             // observable, but no view follows it
///     [Bound] public partial ObservableList&lt;BadgeViewModel&gt; Badges { get; }   // BadgesOnAdd, BadgesCreateView, BadgesAdded ...
///     [Command] public partial void ExecuteFooterButtonClicked(int arg);     // the controller gets FooterButtonClicked
/// }
/// public class FooterController : FooterControllerBase { ... }              // only where there is something to add
/// public class FooterView : FooterViewBase { ... }
/// </code>
/// A family whose view model derives from another family's stands on that family's controller and view as well.
/// </remarks>
[AttributeUsage(AttributeTargets.Class)]
public sealed class FamilyAttribute : Attribute
{
    /// <summary>The feature whose system loader registers the family: "Footer" gives FooterSystemLoader.</summary>
    public required string Loader { get; init; }

    /// <summary>Place among the families of the loader; then by name.</summary>
    public int Order { get; init; }

    /// <summary>Only where the view isn't called after the family.</summary>
    public Type? View { get; init; }
}

/// <summary>A property or list of a view model that its view follows.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class BoundAttribute : Attribute;

/// <summary>A command of a view model, with one argument or none.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class CommandAttribute : Attribute
{
    /// <summary>The command is also sent through the event aggregator, after the controller has handled it.</summary>
    public bool Published { get; init; }
}
