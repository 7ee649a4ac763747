/*
 * Shows one skill with its price and runs the purchase that the request carries. About builds such
 * a request from a skill, and SetContent copies it into the labels, the callback and the slide
 * settings. After a successful purchase the callback fills the active popup with a new request, so
 * the window changes its content without closing.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>One skill in a small window, which stays open when the skill is bought.</summary>
public sealed class PopupSkillInfo : UIBase
{
    UILabel Name_UILabel = null!;
    UILabel Level_UILabel = null!;
    UILabel Desc_UILabel = null!;
    UILabel Next_UILabel = null!;
    UILabel Buy_LBL_UILabel = null!;
    OrvButton Buy_OrvButton = null!;
    OrvButton Close_OrvButton = null!;
    /// <summary>
    /// Replaced by each SetContent, so the button always buys the skill that is shown.
    /// </summary>
    Action? buyCallBack;

    /// <summary>A request for a skill of the current class. After a purchase the window shows the next level.</summary>
    public static SkillInfoRequest About(SkillInst skill) =>
        new()
        {
            name = skill.skillDef!.LocalizedName,
            desc = skill.skillDef.LocalizedDesc,
            curLevel = skill.level,
            cost = skill.skillDef.costPerLevel,
            nextText = skill.NextString,
            buyCallBack = () =>
            {
                // A request holds the level and texts as they were when it was made, so a
                // successful upgrade needs a new one. A refused upgrade leaves the window
                // unchanged.
                if (SkillTraining.TryUpgrade(skill))
                    UI.activePopup?.SetContent(About(skill));
            },
            transInPos = UIPosition.BottomCenter,
            transOutPos = UIPosition.BottomCenter,
        };

    protected override void OnMade()
    {
        // The callback is read at the click, so one subscription is enough although SetContent
        // changes the field later.
        Buy_OrvButton.Subscribe(() => buyCallBack?.Invoke());
        Close_OrvButton.Subscribe(Close);
    }

    public override void SetContent(UIRequest request)
    {
        if (request is not SkillInfoRequest skill)
        {
            Log.Error($"{nameof(PopupSkillInfo)} needs a {nameof(SkillInfoRequest)}, not a {request.GetType().Name}");
            return;
        }
        (Name_UILabel.Text, Desc_UILabel.Text, Next_UILabel.Text) = (skill.name, skill.desc, skill.nextText);
        Level_UILabel.Text = Game.TEXT("ui_common_level").Replace("{LEVEL}", $"{skill.curLevel}");
        // A cost of 3 reads 3SP.
        Buy_LBL_UILabel.Text = $"{skill.cost}SP";
        buyCallBack = skill.buyCallBack;
        (transInPos, transOutPos, transInCurve, transOutCurve) = (skill.transInPos, skill.transOutPos, skill.transInCurve, skill.transOutCurve);
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        if (BackPressed())
            Close();
    }

    protected override IEnumerator TransInCR()
    {
        // Slides from the side named in the request to the main position; with None there is no
        // movement here.
        if (transInPos != UIPosition.None)
            yield return TweenRoutines.Move(Transform, new Vector3(TransInPos(), 0), mainPosition, windowTransSpeed, transInCurve);
    }

    protected override IEnumerator TransOutCR()
    {
        // Starts from where the window is now, so closing it during the opening slide causes no
        // jump.
        if (transOutPos != UIPosition.None)
            yield return TweenRoutines.Move(Transform, Transform.LocalPosition, new Vector3(TransOutPos(), 0), windowTransSpeed, transOutCurve);
    }
}
