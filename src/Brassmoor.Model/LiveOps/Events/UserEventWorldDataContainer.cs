namespace Brassmoor.Model;

/// <summary>All that a player has done in a live event. The server keeps the only copy.</summary>
public sealed class UserEventWorldDataContainer
{
    public long ca; // start of the first run; 0 = never
    public FeatureWindowData fwd = new(); // what stays from run to run
    public EventWorldRunData rd = new(); // the run
    public WorldLabSubcontainer lab = new();
    public WorldOffersData off = new();
    public long ls; // when it was written
    public int cv; // by which version of the game
}

/// <summary>What stays from run to run.</summary>
public sealed class FeatureWindowData
{
    public int fw; // id of the event
    public List<EarnedAchievement> ach = [];
    public int nrs; // runs started; the number of the current one
    public int nc; // runs that finished everything
    public int hsr; // furthest stage of the others; -1 = the endless one, which is behind all
    public int hsu; // furthest stage ever open
    public int hur; // most upgrades in one of the others
    public int hlur; // most levels of all shops together in one of them
    public int pem; // minutes added to every run
    public long lp; // from the first start to the latest progress, in milliseconds
    public List<FeatureWindowShopData> sh = [];
    public List<FeatureWindowStageData> st = [];
}

public sealed class EarnedAchievement
{
    public string aid = "";
    public int rid; // in which run
    public long msffs; // from the first start, in milliseconds
}

/// <summary>A shop in all runs.</summary>
public sealed class FeatureWindowShopData
{
    public int sid;
    public int hlr; // highest level
    public int rid; // the run that first opened it
    public List<ShopBoostData> ab = [];
}

/// <summary>A stage in all runs.</summary>
public sealed class FeatureWindowStageData
{
    public int sid;
    public int ns; // starts
    public long bms; // shortest play that won it
}

/// <summary>The run that goes on, or was the last.</summary>
public sealed class EventWorldRunData
{
    public long st; // start; 0 = there is no run
    public long re; // end; 0 = it goes on
    public int cs; // stage on which it stands
    public double c; // coins
    public double ciw; // coins in waiting
    public List<string> uo = []; // upgrades owned
    public int nuo; // how many
    public int hnuo; // and at most
    public int hlur; // most levels of all shops together
    public int tetm; // minutes added to this run
    public int hsb; // furthest stage beaten; -1 = everything
    public int hsc; // furthest stage whose end was seen
    public int hsa; // furthest stage whose opening was seen
    public int hsr; // furthest stage reached
    public long lff; // time up to which the world has lived
    public long lvms; // last visit
    public long skew; // sum of the clock's jumps back
    public List<EventWorldRunShopData> shd = [];
    public List<EventWorldRunStageData> std = [];
}

/// <summary>A shop in this run.</summary>
public sealed class EventWorldRunShopData
{
    public int sid;
    public int l; // level
    public long rs = -1; // run start
    public long es = -1; // robots' stop
}

/// <summary>A stage in this run.</summary>
public sealed class EventWorldRunStageData
{
    public int sid;
    public long st; // start
    public long ct; // completion
    public int extm; // minutes bought
    public int ns; // starts
    public int nv; // visits
    public bool oau; // owns all upgrades
    public long msp; // milliseconds that did not count
    public float secs; // on the screen
}
