using Emberway.Utils;

namespace Emberway;

public sealed partial class ScreenHUD
{
    /// <summary>
    /// A widget that slides in and out. Its position in the template is the visible one; the hidden one is mirrored at the edge to which the widget
    /// belongs.
    /// </summary>
    public sealed class HUDElement(
        HUDElementType type,
        HUDHideDirection hideDirection,
        UIWidget container,
        float transitionSpeed,
        Curve curveIn,
        Curve curveOut,
        SoundFXType startSlideInSound
    )
    {
        public readonly HUDElementType type = type;
        public readonly Transform transform = container.Transform;

        public Vector2 showingPosition;
        public Vector2 hiddenPosition;

        /// <summary>An additional condition for showing the element.</summary>
        public Func<bool>? showPredicate;

        /// <summary>Seconds before the element slides in.</summary>
        public float showDelay;

        /// <summary>True when the element is visible or sliding in.</summary>
        public bool showing;

        Routine? slide;

        public static void AddHUDElementToLists(HUDElement element, Dictionary<HUDElementType, List<HUDElement>> byType, List<HUDElement> all)
        {
            if (!byType.TryGetValue(element.type, out var ofType))
                byType[element.type] = ofType = [];
            ofType.Add(element);
            all.Add(element);
        }

        /// <param name="size">How far outside the edge the elements are hidden; -1 mirrors their positions.</param>
        public static void UpdateAllPositions(List<HUDElement> elements, int size)
        {
            foreach (var element in elements)
            {
                if (size == -1)
                    element.UpdatePositions();
                else
                    element.UpdatePositionsFromSize(size);
            }
        }

        public static void UpdatePositionsOfType(HUDElementType type, Dictionary<HUDElementType, List<HUDElement>> byType, int size)
        {
            if (byType.TryGetValue(type, out var elements))
                UpdateAllPositions(elements, size);
        }

        public static HUDElement? GetElementAtIndex(HUDElementType type, Dictionary<HUDElementType, List<HUDElement>> byType, int index) =>
            byType.GetValueOrDefault(type)?.ElementAtOrDefault(index);

        public void UpdatePositions()
        {
            showingPosition = transform.LocalPosition.Vec2();
            hiddenPosition = hideDirection is HUDHideDirection.Up or HUDHideDirection.Down
                ? showingPosition * new Vector2(1, -1)
                : showingPosition * new Vector2(-1, 1);
        }

        public void UpdatePositionsFromSize(int size)
        {
            showingPosition = transform.LocalPosition.Vec2();
            hiddenPosition = hideDirection switch
            {
                HUDHideDirection.Up => showingPosition with { Y = size },
                HUDHideDirection.Down => showingPosition with { Y = -size },
                HUDHideDirection.Left => showingPosition with { X = -size },
                _ => showingPosition with { X = size },
            };
        }

        public void InstantHide()
        {
            slide?.Stop();
            transform.LocalPosition = new Vector3(hiddenPosition, 0);
            Hidden();
        }

        public static void InstantHideAll(List<HUDElement> elements) => elements.ForEach(element => element.InstantHide());

        public void InstantShow()
        {
            slide?.Stop();
            transform.Object.SetActive(true);
            transform.LocalPosition = new Vector3(showingPosition, 0);
            Showing();
        }

        public static void InstantShowAll(List<HUDElement> elements) => elements.ForEach(element => element.InstantShow());

        public void Showing() => showing = true;

        public void Hidden()
        {
            transform.Object.SetActive(false);
            showing = false;
        }

        /// <summary>True when the mask contains the element's type and its own condition is met.</summary>
        public bool IsWanted(HUDElementType mask) => (mask & type) != 0 && showPredicate?.Invoke() != false;

        public IEnumerator ShowTransitionCR(ref float time)
        {
            time = MathF.Max(time, transitionSpeed + showDelay);
            var from = transform.Object.ActiveSelf ? transform.LocalPosition : new Vector3(hiddenPosition, 0);
            transform.Object.SetActive(true);
            showing = true;
            return TweenRoutines.Move(
                transform,
                from,
                new Vector3(showingPosition, 0),
                transitionSpeed,
                curveIn,
                startDelay: showDelay,
                actuallyStarted: PlaySlideInSound
            );
        }

        public IEnumerator HideTransitionCR(ref float time)
        {
            time = MathF.Max(time, transitionSpeed);
            showing = false;
            return TweenRoutines.Move(transform, transform.LocalPosition, new Vector3(hiddenPosition, 0), transitionSpeed, curveOut, finishAction: Hidden);
        }

        /// <summary>Starts from the current position, also in the middle of a slide.</summary>
        /// <returns>False when the element already is in the requested state or sliding there.</returns>
        public bool Slide(bool show, SceneObject owner, ref float time)
        {
            if (show == showing)
                return false;
            slide?.Stop();
            slide = Routines.Start(show ? ShowTransitionCR(ref time) : HideTransitionCR(ref time), owner);
            return true;
        }

        public void PlaySlideInSound() => Audio.PlaySound(startSlideInSound);
    }
}
