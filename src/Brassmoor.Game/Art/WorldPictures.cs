using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>The pictures that a world's bundle holds for what is in it.</summary>
public static class WorldPictures
{
    extension(World world)
    {
        /// <summary>What the world's bundle holds under a path such as "/icon.png"; null when it holds nothing there.</summary>
        public Picture? Find(string path) => Pictures.Find((world as SagaWorld)?.AssetBundleName ?? "", path);

        public Picture Science => world.Find("/shopUpgrader/science.png") ?? SpriteManager.scienceSaga;

        /// <summary>A shop's ware, which stands for it wherever there is little space.</summary>
        public Picture ShopIcon(int shopId) => world.Find($"/shops/{shopId}_icon.png") ?? SpriteManager.questionMark;

        /// <summary>A face of the world's cast.</summary>
        public Picture? Character(string expression) => world.Find($"/characters/{expression}.png");
    }

    extension(Area area)
    {
        /// <summary>The money in which the area pays.</summary>
        public Picture Coin => area.world.Find($"/coins/{area.areaConfig.coinAsset}.png") ?? SpriteManager.coin_g;
    }

    extension(WorldShopConfig shop)
    {
        /// <summary>The badge of its research, the finer the more of it is done; null before the first level.</summary>
        public Picture? ShopBadge
        {
            get
            {
                var badges = SpriteManager.shopLevelBadgeImages;
                return shop.ShopTier < 1 ? null : badges[(int)(Math.Min(1, shop.ShopTierPercentProgress) * (badges.Length - 1))];
            }
        }
    }
}
