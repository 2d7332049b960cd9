#include "app/composition/Signals.h"

#include "game/items/ContainerSignals.h"
#include "game/items/CraftSignals.h"
#include "game/items/OfferSignals.h"
#include "game/world/GameSignals.h"
#include "quests/DiarySignals.h"
#include "quests/MissionSignals.h"
#include "tutorial/TutorialSignals.h"
#include "ui/framework/MessageSignals.h"

namespace app {

using namespace signals;
using engine::compose::Listeners;

void DeclareGameSignals(engine::compose::SignalBus& bus) {
  // Most of them are for those who count or remember; a game without such listeners is in order.
  const auto declare = [&bus]<class... Signals>() { (bus.Declare<Signals>(Listeners::Optional), ...); };

  declare.operator()<SignalGameStart, SignalGameEnded, SignalGameStored, SignalRevive, SignalEnterLocation,
                     SignalExitLocation, SignalLocationDespawned, SignalSeekerAppear, SignalDealDamageEnemy,
                     SignalFlyingBoxDestroyed, SignalPlaceObject, SignalNoFuelInBalloon, SignalToolRequired,
                     SignalChangeVirtualCurrencyBalance>();
  declare.
  operator()<SignalAddItemInContainer, SignalRemoveItemFromContainer, SignalSplitItemInContainer,
             SignalFailAddItemToContainer, SignalContainerExpand, SignalTakeAllItemsFromContainer,
             SignalOpenDropContainer, SignalUnlockDropContainer, SignalEquipItem, SignalTakeCraftedItem,
             SignalUnlockCraftSlot, SpeedUpCraftingItemResponse, SignalUnlockFuelSlot, SignalAcceptHint>();

  declare.operator()<SignalMissionCreated, SignalMissionStarted, SignalMissionStopped, SignalMissionCompleted,
                     SignalMissionQuestStarted, SignalMissionQuestCompleted, SignalDiaryQuestCompleted>();

  declare.operator()<SignalTutorialStepComplete, SignalTutorialComplete>();

  declare.
  operator()<SignalDiaryQuestUpdated, SignalDiaryNextDayRecordUnlocked, SignalDiaryRewardCollected,
             SignalDiaryQuestsDisplayed, SignalDiaryQuestsRecordNext, SignalDiaryQuestsRecordPrevious,
             SignalDiaryLevelAndRewardsDisplayed, SignalDiaryCollectRewardPopupDisplayed>();

  // These ask for something, so somebody has to be there.
  bus.Declare<SignalNewGame>();
  bus.Declare<SignalPauseGame>();
  bus.Declare<SignalVideoAdOrCoins>();
  bus.Declare<SignalActionForCoins>();
  bus.Declare<SignalActionForAd>();
  bus.Declare<SignalAlert>();
  bus.Declare<SignalConfirmation>();
  bus.Declare<SignalDisplayHint>();
  bus.Declare<SignalShowItemInfo>();
  bus.Declare<SignalDisplayLog>();
  bus.Declare<SignalShowNotification>();
  bus.Declare<SignalInfoMessage>();
  bus.Declare<SignalNarrativeTip>();
}

}  // namespace app
