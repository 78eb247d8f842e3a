/*
 * Numbers the languages; each value indexes LanguageData.LangVec, so both orders must match.
 */
namespace Core;

public enum LanguagesList
{
    Eng = 0,
    Ukr = 1,
    Ger = 2,
    Fra = 3,
    Esp = 4,
    Por = 5,
    Ita = 6,
    Dut = 7,
}
