using Emberway.Forge;

if (args is ["letters", var content, var assets])
    LetterForge.Build(content, assets);
