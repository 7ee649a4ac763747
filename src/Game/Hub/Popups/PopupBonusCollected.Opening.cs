using Emberway.Utils;

namespace Emberway;

/// <summary>One chest: it waits, shakes, flies open, and its contents pop up line by line.</summary>
public sealed partial class PopupBonusCollected
{
    const float WaitTime = 0.5f;
    const float ShakeTime = 0.5f;
    const float ShakeRadius = 3;
    const float ButtonFadeTime = 0.5f;

    Transform ChestParent_T = null!;
    UISprite Chest_UISprite = null!;
    UIOrvAnimator Chest_UIOrvAnimator = null!;
    Transform LightBurst_T = null!;
    UISprite OkButton_UISprite = null!;

    bool _isChestAnimationFinished;
    bool _cancelledOpenAnimation;

    IEnumerator ShowRewardData(BonusPopupData shown)
    {
        loot.SetContent(ListOf(shown.rewardData), null);
        loot.gameObject.SetActive(false);
        LightBurst_T.SetActive(false);
        OkButton_UISprite.Alpha = 0;
        _isChestAnimationFinished = _cancelledOpenAnimation = false;

        Chest_UIOrvAnimator.PlayOneShotAnim(shown.chestOpenClip ?? Game.Def.genericChestClip, 1, () => _isChestAnimationFinished = true);
        Chest_UIOrvAnimator.Pause();
        for (var t = 0f; t < WaitTime && !_cancelledOpenAnimation; t += Clock.Delta)
            yield return null;
        Audio.PlaySound(SoundFXType.UiCollectSequence);
        for (var t = 0f; t < ShakeTime && !_cancelledOpenAnimation; t += Clock.Delta)
        {
            ChestParent_T.LocalPosition = new Vector3(Rng.InsideUnitCircle * ShakeRadius, 0);
            yield return null;
        }
        ChestParent_T.LocalPosition = Vector3.Zero;
        Chest_UIOrvAnimator.Play(true);
        yield return Wait.Until(() => _isChestAnimationFinished);

        LightBurst_T.SetActive(true);
        TweenRoutines.Pop(ChestParent_T, 0.2f, 0.2f);
        Chest_UISprite.Sparkle(4, 8, 0.06f);
        loot.gameObject.SetActive(true);
        yield return loot.TransInCR(true);
        (gold, gems) = (gold + shown.rewardData.gold, gems + shown.rewardData.gems);
        Game.StartCR(TweenRoutines.Fade(OkButton_UISprite, 0, 1, ButtonFadeTime));
    }

    List<ILootDrop> ListOf(RewardData reward)
    {
        _allPendingGear.AddRange(reward.pendingGear ?? []);
        List<ILootDrop> list = [.. reward.pendingGear ?? [], .. reward.gear ?? [], .. reward.items ?? [], .. reward.tools ?? [], .. reward.keyItems ?? []];
        if (reward.gold > 0)
            list.Add(new CurrencyLoot { type = CurrencyType.Gold, amount = reward.gold });
        if (reward.gems > 0)
            list.Add(new CurrencyLoot { type = CurrencyType.Gem, amount = reward.gems });
        if (reward.xp > 0)
            list.Add(new XpLoot { amount = reward.xp });
        list.AddRange((reward.chestRewardInsts ?? []).Select(chest => new ChestInst { defId = chest.chestDefId, level = chest.level }));
        return list;
    }
}
