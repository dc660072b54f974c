namespace Quendrix.Model.Players;

/// <summary>
/// What the server tells of one player, of whatever club, for his card. Skills and scores are percent in the league of who asks.
/// </summary>
public sealed partial class PlayerViewData
{
    public Guid ID { get; set; }
    public string FirstName { get; set; } = "";
    public string LastName { get; set; } = "";

    /// <summary>Empty for a player without a club.</summary>
    public string ClubName { get; set; } = "";
    public int Age { get; set; }
    public string Nationality { get; set; } = "";
    public int ShirtNumber { get; set; }
    public int Height { get; set; }
    public int Weight { get; set; }
    public Aptitude Hand { get; set; }

    public int CAStar { get; set; }
    public float CAScore { get; set; }

    /// <summary>The score in stars.</summary>
    public float CARating { get; set; }
    public List<string> Roles { get; set; } = [];
    public Guid Speciality { get; set; }

    public bool IsInjured { get; set; }
    public DateTime injuryDate { get; set; }
    public DateTime injuryRecoveryDate { get; set; }

    /// <summary>Days until he is fit again.</summary>
    public int injuryDay { get; set; }
    public string injuryName { get; set; } = "";

    /// <summary>From 1, very poor, to 5.</summary>
    public int Morale { get; set; }
    public int Condition { get; set; }

    public float Batting { get; set; }
    public float Dexterity { get; set; }
    public float DecisionMaking { get; set; }
    public float Anticipation { get; set; }
    public float BattingCreativity { get; set; }
    public float BattingCAScore { get; set; }
    public float BattingCARating { get; set; }

    public float Bowling { get; set; }
    public float Strength { get; set; }
    public float Speed { get; set; }
    public float Stamina { get; set; }
    public float BowlCreativity { get; set; }
    public float BowlingCAScore { get; set; }
    public float BowlingCARating { get; set; }

    public float Catching { get; set; }
    public float Diving { get; set; }
    public float Throwing { get; set; }
    public float Reaction { get; set; }
    public float Communication { get; set; }
    public float FieldingCAScore { get; set; }
    public float FieldingCARating { get; set; }

    /// <summary>Seasons left.</summary>
    public int ContractDuration { get; set; }
    public decimal MarketValue { get; set; }
    public decimal Wage { get; set; }

    /// <summary>What his club would get for him.</summary>
    public decimal SaleNow { get; set; }
    public PlayerStatistics Stats { get; set; }

    public bool IsPlayerInjured(DateTime serverTime) => serverTime >= injuryDate && serverTime < injuryRecoveryDate;
}
