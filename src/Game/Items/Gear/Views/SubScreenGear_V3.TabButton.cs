namespace Emberway;

public sealed partial class SubScreenGear_V3
{
    /// <summary>A tab. The selected one is raised; a tab is golden when a better piece is affordable there.</summary>
    sealed class TabButton
    {
        const float SELECTED_HEIGHT = 4.5f;
        const float SMOOTH_TIME = 0.25f;

        readonly UISprite bg;
        readonly Func<bool> somethingNew;
        readonly float startY;
        readonly float selectedY;
        float goalY;
        float curV;

        public readonly Tab tabType;
        public readonly SceneObject notif;

        public TabButton(Tab tab, SceneObject view, Action<TabButton> onClick, Func<bool> somethingNew)
        {
            (tabType, this.somethingNew) = (tab, somethingNew);
            var button = view.Find($"Page/Tabs/{tab}Tab")!;
            (bg, notif) = (button.Get<UISprite>()!, button.Find("TabNotif")!);
            button.Get<OrvButton>()!.Subscribe(() => onClick(this), SoundFXType.UiTabSwitch);
            goalY = startY = bg.Transform.LocalPosition.Y;
            selectedY = startY + SELECTED_HEIGHT;
        }

        public void SetSelected(bool selected)
        {
            bg.Sprite =
                somethingNew() ? "button_med_selected"
                : selected ? "button_med_disabled"
                : "button_med";
            goalY = selected ? selectedY : startY;
        }

        /// <summary>Moves the tab like a spring that never overshoots.</summary>
        public void Tick(float dt)
        {
            const float Stiffness = 2 / SMOOTH_TIME;
            var place = bg.Transform.LocalPosition;
            var (away, decay) = (place.Y - goalY, MathF.Exp(-Stiffness * dt));
            var pull = (curV + Stiffness * away) * dt;
            curV = (curV - Stiffness * pull) * decay;
            bg.Transform.LocalPosition = place with { Y = goalY + (away + pull) * decay };
        }
    }
}
