namespace Emberway;

public sealed partial class LocalData
{
    public void SetDialogueSeen(DialogueTreeId tree, int dialogueId)
    {
        if (tree is >= DialogueTreeId.None and < DialogueTreeId.Count && !HasDialogueBeenSeen(tree, dialogueId))
            seenDialogues.Add(new DialogueSeenTracker { dialogueTreeId = tree, dialogueId = dialogueId });
    }

    public bool HasDialogueBeenSeen(DialogueTreeId tree, int dialogueId) =>
        seenDialogues.Exists(seen => seen.dialogueTreeId == tree && seen.dialogueId == dialogueId);

    public void SetCutSceneSeen(CutSceneId sceneId)
    {
        if (!HasCutSceneBeenSeen(sceneId))
            seenCutScenes.Add(sceneId);
    }

    public bool HasCutSceneBeenSeen(CutSceneId id) => seenCutScenes.Contains(id);

    public bool HasSeenNewsItem(int id) => seenNews.Contains(id);

    public void MarkNewsItemsSeen(IEnumerable<int> ids)
    {
        seenNews.AddRange(ids.Except(seenNews).ToArray());
        Game.SaveLocalDataToDisk();
    }

    public bool HasSetNewPersistentNewsNotif(int id) => persistentNewsNotifs.Exists(notif => notif.notifId == id);

    public void SetNewPersistentNewsNotif(int id, DateTime date)
    {
        if (!HasSetNewPersistentNewsNotif(id))
            persistentNewsNotifs.Add(new PersistentNewsNotif { notifId = id, notifDateTicks = date.Ticks });
    }
}
