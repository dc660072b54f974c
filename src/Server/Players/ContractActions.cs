using Quendrix.Model.Nations;
using Quendrix.Model.Players;
using Quendrix.Model.Rewards;
using Quendrix.Model.Squad.SquadValidation;
using Quendrix.Model.Wire;
using Quendrix.Server.Account;
using Quendrix.Server.Actions;
using Quendrix.Server.Balance;
using Quendrix.Server.Finance;
using Quendrix.Server.Squad;
using Quendrix.Server.World;

namespace Quendrix.Server.Players;

/// <summary>What a manager settles with a player of his own.</summary>
public sealed class ContractActions : Feature
{
    private const int HighestShirt = 99;

    /// <summary>Also lets somebody go for whom nobody pays any more.</summary>
    public ServerReply SellPlayer(Guid squadID, Guid playerID)
    {
        var player = Find(squadID, playerID);
        CheckNotPlaying();
        Refusal.If(Squad.Players.Count <= ValidationUtil.MIN_PLAYER_IN_SQUAD, "minimum_squad_reached");
        Promotion.Settle(Club, Now);
        Refusal.If(Club.Promoter.ContainPlayer(playerID), "error_promoted");

        Squad.RemovePlayer(playerID);
        Balance.Squads.Rate(Squad, Club.ClubLevel);
        Purse.Receive(Income.TransferOut, new Goods { Cash = player.SellingPrice });
        Fame.Add(Work, ClubId, Renown.GetFameOfSale(player));
        var league = Work.Look<League>(Club.LeagueID);
        if (player.SellingPrice > 0) TransferMarket.Open(Work, league).Add(Work, player, league.Level);
        Work.Tell(new PlayerSold(ClubId, player));
        return new ServerReply { CricketSquadData = Squad };
    }

    public ServerReply ExtendPlayerContract(Guid squadID, Guid playerID)
    {
        var player = Find(squadID, playerID);
        Refusal.If(player.Age >= player.RetireAge, "player_retire_this");
        Refusal.If(player.ContractDuration > Transfers.Renewal, "error_contract_long");
        Purse.Pay(Expense.ContractFee, new Goods { Cash = player.ContractRenewCost });
        var isLastSeason = player.ContractDuration <= 1;
        player.ContractDuration += Transfers.Renewal;
        if (isLastSeason) Signings.Bind(player, Now);
        else Transfers.SetPrices(player);
        return Tell(player);
    }

    /// <summary>Numbers cost nothing, new names and nationalities do.</summary>
    public ServerReply ChangePlayerDetail(Guid squadID, Guid playerID, string firstName, string lastName, string nationality, int shirtNumber)
    {
        var player = Find(squadID, playerID);
        (firstName, lastName) = (Names.CheckPlayer(firstName), Names.CheckPlayer(lastName));
        Refusal.If(shirtNumber is < 1 or > HighestShirt, "error_shirt_number");
        Refusal.If(Squad.Players.Exists(other => other != player && other.ShirtNumber == shirtNumber), "shirt_number_used");
        Refusal.If(NationUtil.Nations.All(nation => nation.ThreeLetterCode != nationality) && nationality != player.Nationality, "error_nation");

        if ((firstName, lastName, nationality) != (player.FirstName, player.LastName, player.Nationality))
            Purse.Pay(Expense.Identity, new Goods { Tokens = Money.Prices(Now).TokenCostForChangePlayerDetail });
        (player.FirstName, player.LastName, player.Nationality, player.ShirtNumber) = (firstName, lastName, nationality, shirtNumber);
        return Tell(player);
    }

    /// <summary>Towards the all-rounder. The progress comes from the club's trainings.</summary>
    /// <param name="pause">He goes on where he stopped.</param>
    public ServerReply TrainRole(Guid squadID, Guid playerID, string role, bool pause)
    {
        var player = Find(squadID, playerID);
        Refusal.If(role != nameof(ROLES.AR) || player.Role == role, "He can't learn that role.");
        Refusal.If(!pause && player.IsTrainingSpeciality, "error_learns_already");
        (player.CurrentRoleTraining, player.IsTrainingRole) = (role, !pause);
        return Tell(player);
    }

    /// <inheritdoc cref="TrainRole"/>
    public ServerReply TrainSpeciality(Guid squadID, Guid playerID, Guid speciality, bool pause)
    {
        var player = Find(squadID, playerID);
        var spec = CricketSpeciality.All.FirstOrDefault(known => known.ID == speciality).Spec;
        Refusal.If(player.HasSpeciality || !SpecialityRules.Suits(player.GetRole(), spec), "He can't learn that speciality.");
        Refusal.If(!pause && player.IsTrainingRole, "error_learns_already");
        // What he has learnt of another one is no use for this.
        if (player.CurrentSpecialityTraining != speciality) player.SpecialityTrainingProgress = 0;
        (player.CurrentSpecialityTraining, player.IsTrainingSpeciality) = (speciality, !pause);
        return Tell(player);
    }

    private PlayerData Find(Guid squadID, Guid playerID)
    {
        CheckSquad(squadID);
        return Squad.GetPlayerData(playerID) ?? throw new Refusal("error_player_gone");
    }

    private ServerReply Tell(PlayerData player) => new() { CricketPlayerList = [player] };
}
