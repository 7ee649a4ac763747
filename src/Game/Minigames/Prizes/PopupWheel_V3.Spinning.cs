namespace Emberway;

/// <summary>The spinning of the wheel: a light runs round it, slows down and stops on the prize.</summary>
public sealed partial class PopupWheel_V3
{
    void SetWheelState(SpinWheelState next) => (wheelState, curActionTime) = (next, 0);

    public override void Tick(float dt)
    {
        base.Tick(dt);
        if (OrvADS.IsShowingAd)
            return;
        var rests = wheelState is SpinWheelState.Idle or SpinWheelState.Finished;
        if (canClose && rests && (BackPressed() || Game.autoModeEnabled && Game.DecrementTimer(ref autoSkipTime, dt)))
            TryClose();
        curActionTime += dt;
        switch (wheelState)
        {
            case SpinWheelState.Accelerating:
                SpeedUp(dt);
                break;
            case SpinWheelState.Spinning:
                currentSpinProgress += args.maxSpinSpeed * dt;
                if (curActionTime >= args.totalSpinTime)
                    BeginStopping();
                break;
            case SpinWheelState.Stopping:
                SlowDown();
                break;
            case SpinWheelState.BlinkReward when curActionTime >= BlinkTime:
                Blink();
                break;
        }
        if (wheelState != SpinWheelState.BlinkReward)
            SetCurrentSelected();
    }

    void SpeedUp(float dt)
    {
        var t = float.Clamp(curActionTime / args.accelTime, 0, 1);
        currentSpinProgress += (args.accelCurve?.Evaluate(t) ?? t) * args.maxSpinSpeed * dt;
        if (t >= 1)
            SetWheelState(SpinWheelState.Spinning);
    }

    /// <summary>Sets the goal to the middle of the prize's segment, after several full turns.</summary>
    void BeginStopping()
    {
        SetWheelState(SpinWheelState.Stopping);
        startDecelProgress = currentSpinProgress;
        goalProgress = MathF.Round(currentSpinProgress + args.decelSpins) + (goalIndex + 0.5f) / Segments;
    }

    void SlowDown()
    {
        // The time is in proportion to the distance left, so that the light slows down smoothly from its current speed.
        var time = args.decelTime * (goalProgress - startDecelProgress) / args.decelSpins;
        var t = float.Clamp(curActionTime / time, 0, 1);
        currentSpinProgress = startDecelProgress + (goalProgress - startDecelProgress) * (args.decelCurve?.Evaluate(t) ?? t);
        if (t >= 1)
            SetWheelState(SpinWheelState.BlinkReward);
    }

    void Blink()
    {
        curActionTime = 0;
        rewardBlinkCount++;
        cmps[goalIndex].Set(rewardBlinkCount % 2 == 0 ? SpinComponent.State.Selected : SpinComponent.State.Idle);
        if (rewardBlinkCount >= Blinks)
            Finish();
    }

    void Finish()
    {
        SetWheelState(SpinWheelState.Finished);
        canClose = true;
        autoSkipTime = AutoSkip;
        AdButton_OrvButton.Object.SetActive(true);
        ShowAdvertOffer(false);
        CmpTopInfo.Arrive(Prize);
        Audio.PlaySound(SoundFXType.UISpinWheelReward);
        Game.LaunchFireworks(Fireworks);
        var place = cmps[goalIndex].icon.Transform.Position;
        var currency = Prize.rewardType switch
        {
            RewardType.Gems => CurrencyType.Gem,
            RewardType.Energy => CurrencyType.Energy,
            RewardType.Gold => CurrencyType.Gold,
            _ => CurrencyType.None,
        };
        for (var i = 0; currency != CurrencyType.None && i < int.Min(Prize.amount, MostCurrencyBits); i++)
            CmpUIAnim.MakeCurrencyCollectBurst(currency, place.Vec2());
        CmpUIAnim.ShowStarBurst(place.Vec2());
        UI.ShowText($"+{Prize.amount.ToCommaString()}", place, UILabelColorType.White);
    }

    void SetCurrentSelected()
    {
        var selected = (int)(currentSpinProgress % 1 * Segments);
        for (var i = 0; i < Segments; i++)
            cmps[i]
                .Set(
                    wheelState == SpinWheelState.Idle ? SpinComponent.State.Idle
                    : i == selected ? SpinComponent.State.Selected
                    : wheelState == SpinWheelState.Finished ? SpinComponent.State.Disabled
                    : SpinComponent.State.Idle
                );
    }

    /// <summary>One of the wheel's segments.</summary>
    public sealed class SpinComponent
    {
        public enum State
        {
            Selected = 0,
            Idle = 1,
            Disabled = 2,
        }

        static readonly Color dark = Color.Black.WithAlpha(0.8f);

        readonly UISprite bg;
        readonly UILabel amount;
        readonly UISprite amountSprite;
        readonly float middle;
        State previousState;

        public readonly UISprite icon;
        public RewardDef rewardDef = new();

        /// <param name="number">Counts from 1, like the names of the template's objects.</param>
        public SpinComponent(SceneObject view, int number)
        {
            bg = Find<UISprite>($"Highlight{number}");
            icon = Find<UISprite>($"Icon{number}");
            amount = Find<UILabel>($"QuantityLabel{number}");
            amountSprite = Find<UISprite>($"CurrencyIcon{number}");
            middle = icon.Transform.LocalPosition.X;

            T Find<T>(string name)
                where T : Component =>
                view.GetAllInChildren<T>(true).Find(part => part.Name == name) ?? throw new InvalidOperationException($"The wheel has no {name}");
        }

        public void SetContent(RewardDef reward)
        {
            (rewardDef, previousState) = (reward, State.Selected);
            reward.SetIcon(icon);
            reward.SetQuantity(amount);
            reward.SetSmallIcon(amountSprite);
            var saysCurrency = reward.rewardType != RewardType.SpecialEventCurrency;
            amountSprite.Object.SetActive(saysCurrency);
            PlaceAmount(saysCurrency ? amountSprite.Width : 0);
            Set(State.Idle);
        }

        /// <summary>The number and the icon behind it stand side by side below the middle of the segment.</summary>
        void PlaceAmount(int behind)
        {
            var number = amount.PrintedSize.X;
            var start = middle - (number + behind) / 2;
            amount.Transform.LocalPosition = amount.Transform.LocalPosition.SetX(MathF.Floor(start + number / 2));
            amountSprite.Transform.LocalPosition = amountSprite.Transform.LocalPosition.SetX(MathF.Ceiling(start + number + behind / 2f));
        }

        public void Set(State state)
        {
            if (state == State.Selected && previousState == State.Idle)
                Audio.PlaySound(SoundFXType.UISpinWheel);
            previousState = state;
            bg.Object.SetActive(state != State.Idle);
            bg.Color = state == State.Disabled ? dark : Color.White;
            var tint = state == State.Disabled ? Colors.DISABLED_COLOR : Colors.NORMAL_COLOR;
            (icon.Color, amountSprite.Color, amount.Color) = (tint, tint, tint);
        }
    }
}
