using System.Text.Json.Nodes;

namespace Brassmoor.Backend;

/// <summary>The words of the catalogue that the game itself lacks, in its languages. The English ones are the keys.</summary>
static class CatalogueTexts
{
    static readonly string[] languages = ["fr", "it", "de", "es-ES", "pt-br"];

    static readonly (string English, string[] Others)[] texts =
    [
        ("Gems for your town",
            ["Des gemmes pour ta ville", "Gemme per la tua città", "Edelsteine für deine Stadt", "Gemas para tu ciudad", "Gemas para a sua cidade"]),
        ("Cup of Gems", ["Tasse de gemmes", "Tazza di gemme", "Tasse Edelsteine", "Taza de gemas", "Xícara de gemas"]),
        ("Hatful of Gems", ["Chapeau de gemmes", "Cappello di gemme", "Hut voll Edelsteine", "Sombrero de gemas", "Chapéu de gemas"]),
        ("Bucket of Gems", ["Seau de gemmes", "Secchio di gemme", "Eimer Edelsteine", "Cubo de gemas", "Balde de gemas"]),
        ("Barrow of Gems", ["Brouette de gemmes", "Carriola di gemme", "Karre Edelsteine", "Carretilla de gemas", "Carrinho de gemas"]),
        ("Bathful of Gems", ["Baignoire de gemmes", "Vasca di gemme", "Wanne Edelsteine", "Bañera de gemas", "Banheira de gemas"]),
        ("Lorryload of Gems", ["Camion de gemmes", "Camion di gemme", "Laster Edelsteine", "Camión de gemas", "Caminhão de gemas"]),
        ("Coin Boosts", ["Bonus de pièces", "Bonus monete", "Münz-Boosts", "Potenciadores de monedas", "Bônus de moedas"]),
        ("Speed Boosts", ["Bonus de vitesse", "Bonus velocità", "Tempo-Boosts", "Potenciadores de velocidad", "Bônus de velocidade"]),
        ("Energy Boosts", ["Bonus d'énergie", "Bonus energia", "Energie-Boosts", "Potenciadores de energía", "Bônus de energia"]),
        ("Coin Warps", ["Sauts de pièces", "Salti di monete", "Münzsprünge", "Saltos de monedas", "Saltos de moedas"]),
        ("Gadget Upgrade", ["Gadget amélioré", "Gadget migliorato", "Besseres Gerät", "Artilugio mejorado", "Engenhoca melhorada"]),
        ("New Look", ["Nouveau look", "Nuovo look", "Neuer Look", "Nueva imagen", "Visual novo"]),
        ("Gems and Science", ["Gemmes et science", "Gemme e scienza", "Edelsteine und Wissenschaft", "Gemas y ciencia", "Gemas e ciência"]),
        ("Starter Pack", ["Pack de départ", "Pacchetto iniziale", "Starterpaket", "Lote inicial", "Pacote inicial"]),
        ("Lab Starter", ["Labo de départ", "Avvio del laboratorio", "Laborstart", "Impulso del laboratorio", "Arranque do laboratório"]),
    ];

    public static IEnumerable<JsonObject> Languages => languages.Select((code, index) => new JsonObject
    {
        ["languageCode"] = code,
        ["locStrings"] = new JsonArray([.. texts.Concat(Adverts.Texts)
            .Select(text => new JsonObject { ["key"] = text.English, ["value"] = text.Others[index] })]),
    });
}
