namespace Loc.Models.Config;

/// <summary>The files of one set of skeletal animations.</summary>
public sealed record BonesData(string DataName, string FolderPath, bool IsUi)
{
    public string SkeletonPath => FolderPath + "/skeleton";
    public string TextureJsonPath => FolderPath + "/texture";
    public string TexturePath => FolderPath + "/texture";
    public string MaterialPath => FolderPath + "/texture_Mat";
    public string? UiMaterialPath => IsUi ? FolderPath + "/texture_UI_Mat" : null;
}
