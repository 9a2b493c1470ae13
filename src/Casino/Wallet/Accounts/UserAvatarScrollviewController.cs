using Avalonia;
using Avalonia.Controls;

namespace Casino.Wallet.Accounts;

/// <summary>The avatars of a new account, of which one is chosen. Without avatars it takes no room.</summary>
public sealed class UserAvatarScrollviewController : SceneControl
{
    const int PerRow = 5;
    const double Gap = 8.5;

    readonly WrapPanel _items = new() { ItemSpacing = Gap, LineSpacing = Gap };
    UserAvatarScrollviewItem? _currentChoosenItem;
    bool _isListed;

    public UserAvatarScrollviewController() : base(TimeBase.Real) => Content = new ScrollViewer { Content = _items };

    /// <summary>Lists the avatars the first time; later they are as they were left.</summary>
    public void Show()
    {
        if (!_isListed) Play(AnimShow());
        _isListed = true;
    }

    public string GetCurrentChoosenAvatar() => _currentChoosenItem?.PhotoID ?? "";

    IEnumerable<Wait> AnimShow()
    {
        yield return Wait.Until(Play(AvatarList.Current.InitData()));
        var photos = AvatarList.Current.Photos;
        if (photos.Count == 0) yield break;
        // The room is taken at once, so that the dialog does not grow row by row.
        Margin = new Thickness(0, 24, 0, 0);
        Height = photos.Count > PerRow ? 2 * UserAvatarScrollviewItem.Side + Gap : UserAvatarScrollviewItem.Side;
        foreach (var (id, url) in photos)
        {
            var item = new UserAvatarScrollviewItem(id, _items.Children.Count);
            item.Click += (_, _) => OnClickItem(item);
            _items.Children.Add(item);
            Play(item.UpdateImage(url));
            if (_currentChoosenItem is null) OnClickItem(item);
            yield return Wait.Seconds(.05);
        }
    }

    void OnClickItem(UserAvatarScrollviewItem item)
    {
        _currentChoosenItem?.Classes.Remove("selected");
        (_currentChoosenItem = item).Classes.Add("selected");
    }
}
