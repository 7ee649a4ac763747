namespace Emberway;

/// <summary>Runs one dialogue at a time: sends each line to the dialogue popup, and picks the next line by the answer.</summary>
public static class DialogueTreeManager
{
    const int NoChoice = (int)DialogChoice.NoChoice;

    static DialogueTree? currentTree;
    static DialogueNode? _currentNode;
    static Action? _onFinish;

    /// <summary>True from the start of a dialogue until its first answer.</summary>
    public static bool dialogueActive;

    public static void BeginNewDialogueTree(DialogueTree tree, Action? onFinish = null)
    {
        dialogueActive = true;
        _onFinish = onFinish;
        SetcurrentDialogueTree(tree);
        _currentNode = GetNextNode(tree.topNodes, NoChoice);
        if (_currentNode is null)
        {
            DialogueFinished(NoChoice);
            return;
        }
        Game.localDataInstance.SetDialogueSeen(tree.dialogueTree, _currentNode.id);
        UI.ShowDialogPopup(CreateDataFromNode(_currentNode));
    }

    /// <summary>Makes the lines of a dialogue available without starting it.</summary>
    public static void SetcurrentDialogueTree(DialogueTree tree)
    {
        currentTree = tree;
        tree.Init();
    }

    public static IReadOnlyList<DialogueNode> CurrentNodes() => currentTree?.nodes ?? [];

    public static IReadOnlyList<string> CurrentTokens() => currentTree?.GetRawTokens() ?? [];

    public static IEnumerator BeginNewDialogueTreeCR(DialogueTree tree)
    {
        var finished = false;
        BeginNewDialogueTree(tree, () => finished = true);
        while (!finished)
            yield return null;
    }

    /// <param name="choiceMade">The index of the answer, or -1 for a plain Next.</param>
    public static void DialogueFinished(int choiceMade)
    {
        dialogueActive = false;
        _currentNode = _currentNode is null ? null : GetNextNode(_currentNode.subNodes, choiceMade);
        if (_currentNode is not null)
        {
            Game.localDataInstance.SetDialogueSeen(currentTree!.dialogueTree, _currentNode.id);
            PopupDialog.Say(CreateDataFromNode(_currentNode));
            return;
        }
        var finish = _onFinish;
        _onFinish = null;
        finish?.Invoke();
        PopupDialog.Instance.OrNone()?.Close();
    }

    /// <summary>Closes the dialogue. Nobody is told that it has ended.</summary>
    public static void BreakOff()
    {
        Reset();
        UI.Withdraw(request => request.subType == UISubType.PopupDialog);
    }

    /// <summary>
    /// Picks the next node. A single link is always followed. Of several links, those whose answer and conditions match are considered; only the
    /// highest priority counts, and among equals a weighted random choice decides.
    /// </summary>
    /// <param name="choice">The index of the answer; -1 matches every link.</param>
    public static DialogueNode? GetNextNode(List<DialogueSubNode> subNodes, int choice)
    {
        if (subNodes is [var only])
            return GetNodeById(only.nodeId);
        var candidates = new List<(DialogueNode Node, int Weight)>();
        var priority = 0;
        foreach (var link in subNodes)
        {
            if (
                choice != NoChoice && choice != (int)link.choiceId
                || GetNodeById(link.nodeId) is not { disabled: false } node
                || link.priority < priority
                || !link.EvaluateConditions()
            )
                continue;
            if (link.priority > priority)
                candidates.Clear();
            priority = link.priority;
            candidates.Add((node, link.weight));
        }
        return candidates.Count == 0 ? null : candidates[Utils.Array.Weights([.. candidates.Select(candidate => candidate.Weight)])].Node;
    }

    public static DialogueNode? GetNodeById(int id) => currentTree?.GetNodeById(id);

    public static DialogueData CreateDataFromNode(DialogueNode node)
    {
        var answers = node.subNodes.Where(link => link.choiceId != DialogChoice.NoChoice).Select(link => link.choiceId).ToList();
        return new DialogueData
        {
            preLocalizedText = Game.TEXT(node.token),
            speaker = node.speaker,
            mood = node.mood,
            startDelay = node.startDelay,
            dialogFlag = node.dialogFlag,
            itemTurnInFlag = node.turnInDefId,
            choiceCallback = DialogueFinished,
            dialogueChoices = answers.Count < 2 ? null : [.. answers.Distinct().Order().Select(node.GetAnswer)],
        };
    }

    [StaticReset]
    public static void Reset() => (currentTree, _currentNode, _onFinish, dialogueActive) = (null, null, null, false);
}
