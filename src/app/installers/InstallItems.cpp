/*
 * Binds the item services behind their interfaces: containers, paid actions, dropping, previews
 * and rewards. Rewards are split between one RewardService and several resolvers.
 */
#include "app/Installers.h"

#include "game/items/containers/AddItemProcessorChainFactory.h"
#include "game/items/containers/ContainerService.h"
#include "game/items/offers/ExecuteActionForAdOrCoinsService.h"
#include "game/items/preview/ObjectPreviewService.h"
#include "game/items/rewards/RewardResolvers.h"
#include "game/items/rewards/RewardService.h"
#include "game/items/slots/DropSlotStrategies.h"

namespace app {

using namespace game::items;

void InstallItems(engine::compose::Container& game) {
  game.Single<AddItemProcessorChainFactory>().As<IAddItemProcessorChainFactory>();
  game.Single<ContainerService>().As<IContainerService>();
  game.Single<ExecuteActionForAdOrCoinsService>().As<IExecuteActionService>();
  game.Single<DropSlotStrategies>().As<IDropSlotStrategies>();
  game.Single<ObjectPreviewService>().As<IObjectPreviewService>();

  game.Single<RewardService>().As<IRewardService>();
  // The three resolvers share the interface IRewardResolver, so they have to be asked for as a
  // list. A new kind of reward needs its own line here.
  game.Cached<CoinsRewardResolver>().As<IRewardResolver>();
  game.Cached<ObjectRewardResolver>().As<IRewardResolver>();
  game.Cached<GasolineRewardResolver>().As<IRewardResolver>();
}

}  // namespace app
