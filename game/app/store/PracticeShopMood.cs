/// <summary>How the practice shop treats its customers.</summary>
public enum PracticeShopMood
{
    Asks,
    Declines,
    Fails,
    AnswersLate,
    NeverAnswers,
}
