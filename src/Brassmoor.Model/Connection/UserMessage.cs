namespace Brassmoor.Model;

/// <summary>A gift with a few words, from the makers of the game to one player.</summary>
public sealed class UserMessage
{
    public int id;
    public string? dialog_title;
    public string? name_thing_found;
    public string? note;
    public string? button;
    public RewardConfiguration[] rewards = [];
}

/// <summary>A message that waits to be shown. It is not saved: until it is confirmed, the server sends it again.</summary>
public sealed class UserMessageProcessor(GameState game, UserMessage userMessage) : FlowTask(game, FlowTaskKind.UserMessageProcessor)
{
    /// <summary>
    /// Its turn has come: the player gets the gift, unless the server has named it twice. It hears of it when no power cut can take it from him.
    /// </summary>
    public override void DeactivateTutorial()
    {
        base.DeactivateTutorial();
        if (!Game.Player.receivedMessageIds.Contains(userMessage.id))
            Give();
        Game.CampaignDataService.WhenSaved(() => Game.Server.ConfirmMessages(userMessage.id));
    }

    void Give()
    {
        var package = new RewardPackage(Game, Game.RewardManager.CreateList(userMessage.rewards, -1))
        {
            dialogTitle = userMessage.dialog_title,
            nameThingFound = userMessage.name_thing_found,
            description = userMessage.note,
            buttonText = userMessage.button,
            isUserMessage = true,
        };
        Game.Player.receivedMessageIds.Add(userMessage.id);
        Game.Player.IsDirty = true;
        package.ClaimAndOpenThingFound();
    }
}
