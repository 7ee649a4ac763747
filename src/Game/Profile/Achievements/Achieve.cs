namespace Emberway;

/// <summary>The achievements by definition id. The numbers are saved, so they must not change.</summary>
public enum Achieve
{
    Omnipotent = 0,
    BountyHunter = 1,
    Hero = 2,
    HerosBestFriend = 3,
    Sharpshooter = 4,
    KnowledgeisPower = 5,
    HelpfromBeyond = 6,
    MegatonSlam = 7,
    FamiliarFaces = 8,
    PigeonPlucking = 9,
    CurseCleanser = 10,
    StealThis = 11,
    TheEnd = 12,
    ChampionofLight = 13,
    NoTimetoExplain = 14,
    DistanceRunner = 15,
    CollateralDamage = 16,
    Talented = 17,
    Resourceful = 18,
    ItsJustforLooks = 19,
    NowYoureLearning = 20,
    Indecisive = 21,
    FishFighter = 22,
    PayRespect = 23,
    Supercharged = 29,
}
