namespace Emberway;

/// <summary>Notices about picked up loot. They are shown behind the hero, where there are no enemies, with older ones below.</summary>
public sealed partial class ScreenHUD
{
    const int MAX_LOOT_COMPONENTS = 2;

    Transform LootSlideoutContainer_T = null!;
    readonly List<CmpLootSlideout> _currentSlideouts = [];

    void TickLootNotices(float dt)
    {
        CheckForLootDrops();
        for (var i = _currentSlideouts.Count - 1; i >= 0; i--)
            _currentSlideouts[i].Tick(dt);
    }

    /// <summary>Shows one notice at a time: the next one waits until the last has been visible for long enough.</summary>
    void CheckForLootDrops()
    {
        if (Game.pendingLootDrops.Count == 0)
            return;
        if (_currentSlideouts.Count >= MAX_LOOT_COMPONENTS)
        {
            var oldest = _currentSlideouts[0];
            if (!oldest.WasRead)
                return;
            oldest.SlideOut();
            LootSlideoutFinished(oldest);
        }
        if (_currentSlideouts is [.., { currentState: not CmpLootSlideout.SlideoutState.Showing }])
            return;
        Audio.PlaySound(SoundFXType.UiItemAppear);
        var notice = CmpLootSlideout.Spawn(LootSlideoutContainer_T);
        notice.SetContent(Game.pendingLootDrops.Dequeue(), _currentSlideouts.Count, LootSlideoutFinished);
        _currentSlideouts.Add(notice);
        RefreshLootCounter();
    }

    void LootSlideoutFinished(CmpLootSlideout notice)
    {
        if (!_currentSlideouts.Remove(notice))
            return;
        for (var i = 0; i < _currentSlideouts.Count; i++)
            _currentSlideouts[i].MoveDown(i);
    }
}
