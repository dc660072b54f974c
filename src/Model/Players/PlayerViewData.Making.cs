namespace Quendrix.Model.Players;

partial class PlayerViewData
{
    private const int Skills = 15;
    private const int Groups = 3;

    public static readonly IReadOnlyList<string> BattingSkills = QualityUtil.BattingGroup;
    public static readonly IReadOnlyList<string> BowlingSkills = ["Bowling", "Strength", "Speed", "Stamina", "BowlCreativity"];
    public static readonly IReadOnlyList<string> FieldingSkills = ["Catching", "Diving", "Throwing", "Reaction", "Communication"];

    /// <param name="quality">What ability is worth for the manager who looks.</param>
    public static PlayerViewData Make(PlayerData player, string clubName, QualityUtil quality, DateTime serverTime)
    {
        var view = new PlayerViewData
        {
            ID = player.ID,
            FirstName = player.FirstName,
            LastName = player.LastName,
            ClubName = clubName,
            Age = player.Age,
            Nationality = player.Nationality,
            ShirtNumber = player.ShirtNumber,
            Height = player.Height,
            Weight = player.Weight,
            Hand = player.Hand,

            CAStar = quality.GetStarFromCA(player.CA),
            Roles = [player.Role],
            Speciality = player.SpecialityID,
            IsInjured = player.IsPlayerInjured(serverTime),
            injuryDate = player.injuryDate,
            injuryRecoveryDate = player.injuryRecoveryDate,
            injuryDay = player.RecoveryRemain,
            Morale = Math.Clamp((player.Morale + 19) / 20, 1, 5),
            Condition = player.ConditionInt,
            ContractDuration = player.ContractDuration,
            MarketValue = player.MarketValue,
            Wage = player.Wage,
            SaleNow = player.SellingPrice,
            Stats = player.Stats,
        };
        view.RateSkills(player, quality);
        return view;
    }

    private void RateSkills(PlayerData player, QualityUtil quality)
    {
        Batting = Rate("Batting");
        Dexterity = Rate("Dexterity");
        DecisionMaking = Rate("DecisionMaking");
        Anticipation = Rate("Anticipation");
        BattingCreativity = Rate("BattingCreativity");
        Bowling = Rate("Bowling");
        Strength = Rate("Strength");
        Speed = Rate("Speed");
        Stamina = Rate("Stamina");
        BowlCreativity = Rate("BowlCreativity");
        Catching = Rate("Catching");
        Diving = Rate("Diving");
        Throwing = Rate("Throwing");
        Reaction = Rate("Reaction");
        Communication = Rate("Communication");

        (CAScore, CARating) = Score(player.CA);
        (BattingCAScore, BattingCARating) = Score(player.SumOf(BattingSkills) * Groups);
        (BowlingCAScore, BowlingCARating) = Score(player.SumOf(BowlingSkills) * Groups);
        (FieldingCAScore, FieldingCARating) = Score(player.SumOf(FieldingSkills) * Groups);

        float Rate(string skill) => Math.Max(quality.GetCAPercentValue(player.Attributes.GetValueOrDefault(skill) * Skills), 0);

        (float, float) Score(float ability)
        {
            var score = Math.Max(quality.GetCAPercentValue(ability), 0);
            return (score, score / quality.QualityStarPercentRange);
        }
    }
}
