namespace Loc.Models.Config;

/// <summary>The files of one set of skeletal animations.</summary>
public sealed record BonesData(string DataName, string FolderPath, bool IsUi)
{
    [Spare] public string SkeletonPath => FolderPath + "/skeleton";
    [Spare] public string TextureJsonPath => FolderPath + "/texture";
    [Spare] public string TexturePath => FolderPath + "/texture";
    [Spare] public string MaterialPath => FolderPath + "/texture_Mat";
    [Spare] public string? UiMaterialPath => IsUi ? FolderPath + "/texture_UI_Mat" : null;
}
