using Quendrix.Model.Nations;

namespace Quendrix.Server.World;

/// <summary>A country that plays cricket, and what its people and towns are called.</summary>
internal sealed record Homeland(string Code, string[] FirstNames, string[] LastNames, string[] Cities)
{
    public static readonly Homeland[] All =
    [
        Make("IND",
            "Aadesh,Bhavin,Chirag,Devesh,Eshan,Girish,Harish,Jatin,Lalit,Mihir,Naveen,Omkar,Pranav,Ritesh,Tarun,Uday,Vivek,Yash",
            "Acharya,Bhosale,Chauhan,Deshmukh,Gaekwad,Hegde,Kulkarni,Menon,Naidu,Oberoi,Pillai,Rathod,Saxena,Thakkar,Upadhyay",
            "Nagpur,Indore,Mysuru,Kochi,Surat,Bhopal,Vadodara"),
        Make("PAK",
            "Adnan,Bilal,Ehsan,Faizan,Ghulam,Hamid,Jawad,Kamil,Laiq,Nadir,Owais,Qasim,Rehan,Saqib,Tahir,Usama,Waleed,Zeeshan",
            "Abbasi,Baloch,Chishti,Durrani,Farooqi,Gilani,Hashmi,Janjua,Kiyani,Lodhi,Mirza,Qureshi,Siddiqui,Tareen,Warraich",
            "Sialkot,Bahawalpur,Gujrat,Sukkur,Abbottabad,Sargodha"),
        Make("AUS",
            "Angus,Blake,Callum,Ethan,Flynn,Grady,Hamish,Jarrod,Lachlan,Nate,Oscar,Patrick,Reid,Spencer,Toby,Wade,Zac",
            "Ashdown,Bramley,Carmody,Dunstan,Eastwood,Fairfax,Gilmore,Hargrave,Kirwan,Lockyer,Maddern,Norwood,Quinlan,Redfern",
            "Ballarat,Geelong,Cairns,Bendigo,Newcastle,Albany"),
        Make("GBR",
            "Alfie,Archie,Barnaby,Dominic,Edmund,Freddie,George,Harvey,Isaac,Jasper,Leo,Noah,Oliver,Rory,Rupert,Stanley,Theo",
            "Ackroyd,Birkett,Cawthorne,Dewhurst,Entwistle,Fothergill,Garside,Hebden,Ingham,Kershaw,Lumley,Nettleton,Ormerod",
            "Whitby,Ludlow,Lancaster,Truro,Norwich,Exeter,Lincoln"),
        Make("NZL",
            "Ari,Brodie,Caleb,Eli,Hemi,Jonty,Kahu,Logan,Nikau,Ollie,Quinn,Rawiri,Reuben,Tane,Wiremu,Zane",
            "Aldridge,Bainbridge,Dalziel,Erskine,Fenwick,Galbraith,Hohepa,Ihaka,Kereama,Leggett,McAllister,Ngata,Oakley,Parata",
            "Napier,Nelson,Timaru,Rotorua,Whanganui"),
        Make("ZAF",
            "Andries,Bongani,Corne,Ettienne,Gerhard,Hennie,Jabu,Kobus,Lwazi,Mandla,Neels,Ockert,Ruan,Sipho,Thabo,Vusi,Wandile",
            "Bezuidenhout,Coetsee,Dlamini,Engelbrecht,Fourie,Gumede,Hattingh,Khumalo,Mahlangu,Ndlovu,Oosthuizen,Radebe,Steenkamp",
            "Kimberley,Polokwane,Stellenbosch,Knysna,Welkom"),
        Make("LKA",
            "Amila,Buddhika,Chathura,Dilan,Gihan,Harsha,Janith,Kavinda,Malith,Nuwan,Oshada,Pasan,Ruwan,Sahan,Tharindu,Yasas",
            "Abeysekara,Dissanayake,Ekanayake,Gamage,Hettiarachchi,Jayakody,Karunathilaka,Liyanage,Munasinghe,Pathirage",
            "Matara,Negombo,Kurunegala,Badulla,Trincomalee"),
        Make("BGD",
            "Babul,Emon,Fahim,Habib,Imtiaz,Jubair,Kamrul,Likhon,Mahin,Opu,Rakib,Sajid,Tanvir,Ujjal,Yeasin,Zahid",
            "Akanda,Bhuiyan,Chowdhury,Dewan,Faraji,Gazi,Howlader,Joarder,Khondakar,Laskar,Majumder,Mridha,Patwary,Shikder",
            "Rajshahi,Barisal,Comilla,Jessore,Bogra"),
        Make("BRB",
            "Akeem,Brandon,Curtis,Deon,Emerson,Fabian,Garfield,Hayden,Jermaine,Leroy,Marlon,Orlando,Rashawn,Tyrell,Vernon",
            "Alleyne,Bascombe,Drakes,Eastmond,Forde,Gittens,Hinkson,Inniss,Jemmott,Kellman,Layne,Maynard,Pilgrim,Quintyne,Rouse",
            "Speightstown,Holetown,Oistins,Bathsheba"),
        Make("AFG",
            "Abdul,Basir,Daud,Esmat,Farid,Gulab,Hekmat,Jamil,Khalil,Latif,Mirwais,Naseer,Omid,Qais,Sharif,Tariq,Zahir",
            "Ahmadzai,Barakzai,Daudzai,Ghilzai,Hotak,Jalalzai,Karimi,Mohmand,Noorzai,Omarkhel,Popalzai,Rahimi,Safi,Tokhi,Wardak",
            "Herat,Khost,Jalalabad,Kunduz"),
        Make("IRL",
            "Aidan,Brendan,Cathal,Cormac,Declan,Donal,Fergal,Kieran,Liam,Lorcan,Malachy,Niall,Oisin,Padraig,Ronan,Tadhg",
            "Brannigan,Carrigan,Costello,Devaney,Doolan,Egan,Fallon,Gilligan,Hanrahan,Keogh,Lenihan,Nolan,Phelan,Quigley",
            "Sligo,Galway,Kilkenny,Wexford"),
        Make("ZWE",
            "Admire,Clive,Farai,Garikai,Innocent,Kudzai,Lovemore,Munashe,Nyasha,Prince,Simba,Takudzwa,Tawanda,Tinashe",
            "Banda,Chikowore,Chirwa,Gumbo,Hove,Jongwe,Kaseke,Makoni,Mapfumo,Mhlanga,Moyo,Ncube,Nyoni,Rusike,Tshuma,Zhou",
            "Mutare,Gweru,Masvingo,Kadoma"),
        Make("NPL",
            "Aarav,Anil,Bibek,Bikash,Dipesh,Gopal,Hari,Kiran,Manish,Milan,Nabin,Prakash,Rabin,Rajan,Sujan,Umesh",
            "Adhikari,Basnet,Bista,Chhetri,Dahal,Gurung,Karki,Lama,Magar,Neupane,Ojha,Poudel,Rijal,Shrestha,Subedi,Tamang",
            "Pokhara,Butwal,Dharan,Janakpur"),
        Make("THA",
            "Anan,Boon,Chai,Decha,Kasem,Krit,Manop,Narong,Niran,Prasert,Sakda,Somchai,Tanin,Thawat,Udom,Wichai",
            "Amnuay,Boonmee,Chaiyasit,Damrong,Intharat,Jaidee,Kaewmanee,Lertpanya,Maneerat,Nakhorn,Phongphan,Saetang,Srisai",
            "Chiang Rai,Ayutthaya,Trang,Lampang"),
    ];

    /// <summary>Null for a country that isn't among them.</summary>
    public static Homeland? Find(string code) => Array.Find(All, nation => nation.Code == NationUtil.FindTeam(code));

    public string NamePerson(Random random) => $"{random.Pick(FirstNames)} {random.Pick(LastNames)}";

    private static Homeland Make(string code, string first, string last, string cities) =>
        new(code, first.Split(','), last.Split(','), cities.Split(','));
}
