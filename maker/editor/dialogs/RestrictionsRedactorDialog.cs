namespace Redactor;

/// <summary>Lists what has to be mended before the level can be played.</summary>
public sealed class RestrictionsRedactorDialog : InfoRedactorDialog;
