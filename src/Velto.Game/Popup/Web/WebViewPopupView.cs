namespace Velto;

/// <summary>A page of the game's own site in a popup. Its links lead on to other pages, or into the game.</summary>
public class WebViewPopupView : WebViewPopupViewBase
{
    const float BesideBack = 123,
        BelowPage = 20,
        Unnoticed = 0.3f;

    [Scene]
    protected WebPage _webView;

    [Scene]
    SceneObject _indicator,
        _failIndicator;

    [Scene]
    protected VeltoButtonBase _backButton,
        _footerCloseButton;

    Routine? _slowPage;

    protected override void Bind()
    {
        base.Bind();
        _footerCloseButton.OnClickHandler = ExecuteClosePopup;
        _backButton.OnClickHandler = _webView.GoBack;
        _webView.MessageReceived += OnReceivedMessage;
        _webView.LoadStarted += OnLoadStarted;
        _webView.LoadCompleted += LoadCompleteHandler;
    }

    public virtual void LoadWeb(string url, bool isOtherDomain)
    {
        // Nothing about the player leaves for other sites.
        if (!isOtherDomain)
        {
            _webView.SetHeader(Marlo.MarloClient.HEADER_KEY_PLATFORM, VeltoConfig.USER_PLATFORM);
            _webView.SetHeader(Marlo.MarloClient.HEADER_KEY_APP_VERSION, Marlo.AppVersion.Version);
            _webView.SetHeader("x-tovik-user-token", QVX.QVXBase.UserToken ?? "");
            if (VeltoConfig.BASIC_AUTH is { Length: > 0 } secret)
                _webView.SetHeader("Authorization", "Basic " + secret);
        }
        ShowIndicator();
        _webView.Load(url);
    }

    // Most pages come at once: the mark would only flicker over the one that is left.
    void OnLoadStarted()
    {
        _failIndicator.Active = false;
        _slowPage?.Stop();
        _slowPage = Run(ShowIndicatorSoon());
    }

    async Routine ShowIndicatorSoon()
    {
        await Wait.RealSeconds(Unnoticed); // some of these popups lie over a battle that stands still
        ShowIndicator();
    }

    protected virtual void OnReceivedMessage(string path, Dictionary<string, string> arguments)
    {
        if (arguments.ContainsKey("back") && _webView.CanGoBack)
            _webView.GoBack();
        else if (path == "move" && arguments.TryGetValue("module", out var module))
            ExecuteMoveContent(new() { Type = module, Pramas = arguments });
        else if (path == "mailto")
            MailUtil.ShowContractMailer();
        else if (path == "web" && arguments.TryGetValue("url", out var url))
            Screen.OpenInBrowser(url);
    }

    /// <summary>For popups that lead through the game's own pages: opens the one that a link names. False for any other message.</summary>
    protected bool TurnPage(Dictionary<string, string> arguments)
    {
        if (!arguments.TryGetValue("page", out var page))
            return false;
        var part = arguments.TryGetValue("pid", out var pid) ? "/" + pid : "";
        var from = arguments.TryGetValue("frm", out var frm) ? "?frm=" + frm : "";
        _webView.Load($"{VeltoUrlConfig.PAGE_URL}/{page}{part}{from}");
        return true;
    }

    protected virtual void LoadCompleteHandler(bool success, string? error)
    {
        _slowPage?.Stop();
        HideIndicator();
        _webView.Object.Active = success;
        _failIndicator.Active = !success;
        _backButton.Object.Active = _webView.CanGoBack;
        _footerCloseButton.Object.Offset = _footerCloseButton.Object.Offset with { X = _webView.CanGoBack ? BesideBack : 0 };
        if (!success)
            Log.Warn($"A page can't be shown: {error}");
    }

    /// <summary>A few lines would be lost in a frame for long pages.</summary>
    protected void FitPage(float lowest, float highest)
    {
        var size = _bg.Object.Size;
        var height = Math.Clamp(size.Y + _webView.Overhang + BelowPage, lowest, highest);
        _bg.Object.SizeTo(size with { Y = height }, 0.2f);
    }

    public virtual void ShowIndicator() => _indicator.Active = true;

    public virtual void HideIndicator() => _indicator.Active = false;
}
