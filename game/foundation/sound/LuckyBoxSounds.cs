namespace Core;

public sealed class LuckyBoxSounds : SoundSet
{
    public string PreShuffleLoop => Clip();
    public string ClickShuffle => Clip();
    public string ClickCollect => Clip();
    public string HideBoxes => Clip();
    public string Shuffling => Clip();
    public string PreOpenLoop => Clip();
    public string BoxOpen => Clip();
    public string RewardCollect => Clip();
}
