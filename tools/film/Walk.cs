namespace FilmTool;

/// <summary>Begins at a view that the tour knows, and goes on from there.</summary>
sealed class Walk : Play
{
    /// <exception cref="ArgumentException">The tour has no such view.</exception>
    public Walk(string start, Camera camera) : base(camera)
    {
        if (!new Tour(LanguagesList.Eng).Go().Contains(start)) throw new ArgumentException($"There is no view \"{start}\".");
    }
}
