namespace Loc.Core.Matching;

/// <summary>What a figure is and which bomb it leaves; <see cref="ElementType.Null"/> leaves none.</summary>
public readonly record struct FigureData(
    FigureType Type, ElementType SpawnElement, ElementType SuperModeSpawnElement, FigureRotation Rotation)
{
    public ElementType GetSpawnElement(bool isSuperMode) => isSuperMode ? SuperModeSpawnElement : SpawnElement;
}
