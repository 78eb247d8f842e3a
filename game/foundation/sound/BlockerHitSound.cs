namespace Core;

public enum BlockerHitSound
{
    WakeUpHit = 0,
    WakeUpActive = 1,
    SideVulnerableHit = 2,
    SideVulnerableActivation = 3,
}
