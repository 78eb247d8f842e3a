namespace ContentBuilder;

/// <summary>Files that are made together, how, and everything they are made of: the sources and the code that turns them into something else.</summary>
sealed record Recipe(string Name, IEnumerable<string> Ingredients, Func<IEnumerable<BuiltFile>> Make);
