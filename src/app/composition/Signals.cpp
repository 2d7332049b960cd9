/*
 * Declares on the bus the signals that the game's parts send to each other. Each signal goes into
 * one of two kinds, news or requests, and the kind decides what happens when nobody listens: news
 * passes silently, while a request is logged. InstallSignals calls this on the bus of the process,
 * right after the signals of the windows are declared.
 */
#include "app/composition/Signals.h"

#include "core/ads/AdSignals.h"
#include "core/signals/MessageSignals.h"
#include "core/signals/TutorialSignals.h"
#include "ecs/model/ContainerSignals.h"
#include "ecs/model/OfferSignals.h"
#include "game/HudSignals.h"
#include "game/items/CraftSignals.h"
#include "game/items/DragSignals.h"
#include "game/world/GameSignals.h"
#include "game/world/MatchSignals.h"
#include "quests/DailyQuestSignals.h"
#include "quests/DiarySignals.h"
#include "quests/MissionSignals.h"
#include "ui/localization/LocalizationService.h"
#include "ui/rewards/SpinnerVo.h"

namespace app {

using namespace signals;
using engine::compose::Listeners;
using engine::compose::SignalBus;

namespace {

// Signals that tell of something. They may have no listener.
template <class... Signals>
void DeclareNews(SignalBus& bus) {
  (bus.Declare<Signals>(Listeners::Optional), ...);
}

// Signals that ask for something. Firing one without a listener is logged.
template <class... Signals>
void DeclareRequests(SignalBus& bus) {
  (bus.Declare<Signals>(), ...);
}

}  // namespace

// To add a signal, put its type into one of these lists. The grouping into several calls is only
// for reading, since each call does the same for every type it names. What matters is the choice
// between DeclareNews and DeclareRequests.
void DeclareGameSignals(SignalBus& bus) {
  // What happens in the match and the world. Moved to the requests, any of these would be logged
  // whenever it is fired while nothing listens.
  DeclareNews<SignalGameStart, SignalGameEnded, SignalGameStored, SignalRevive, SignalLocationSpawned,
              SignalEnterLocation, SignalExitLocation, SignalLocationDespawned, SignalSeekerAppear,
              SignalDealDamageEnemy, SignalFlyingBoxDestroyed, SignalPlaceObject, SignalNoFuelInBalloon,
              SignalToolRequired, SignalChangeVirtualCurrencyBalance>(bus);
  // Changes to containers, equipment and crafting, fired whether or not a panel that shows them is
  // there.
  DeclareNews<SignalAddItemInContainer, SignalRemoveItemFromContainer, SignalSplitItemInContainer,
              SignalFailAddItemToContainer, SignalContainerExpand, SignalTakeAllItemsFromContainer,
              SignalOpenDropContainer, SignalUnlockDropContainer, SignalEquipItem, SignalTakeCraftedItem,
              SignalUnlockCraftSlot, SpeedUpCraftingItemResponse, SignalUnlockFuelSlot>(bus);
  DeclareNews<SignalMissionCreated, SignalMissionStarted, SignalMissionStopped, SignalMissionCompleted,
              SignalMissionQuestStarted, SignalMissionQuestCompleted, SignalDiaryQuestCompleted>(bus);
  // The diary has signals both for its progress and for what its panels display, and all of them
  // may go unheard.
  DeclareNews<SignalDiaryQuestUpdated, SignalDiaryNextDayRecordUnlocked, SignalDiaryRewardCollected,
              SignalDiaryQuestsDisplayed, SignalDiaryQuestsRecordNext, SignalDiaryQuestsRecordPrevious,
              SignalDiaryLevelAndRewardsDisplayed, SignalDiaryCollectRewardPopupDisplayed,
              SignalDiaryTypeUpgraded>(bus);
  DeclareNews<SignalClaimQuest, SignalCompleteQuest, SignalShowQuestsCongratulation>(bus);
  DeclareNews<SignalTutorialStepComplete, SignalTutorialComplete, SignalAcceptHint, SignalLanguageChanged>(
      bus);
  DeclareNews<SignalDisplayHint>(bus);  // nothing listens while a window covers the place of hints
  // The call unfolds into one Declare for each type, from left to right: first SignalAd with
  // Listeners::Optional, then SignalLeaveAd with the same.
  DeclareNews<SignalAd, SignalLeaveAd>(bus);
  DeclareNews<SignalRoundTimerUpdate, SignalLeaderBoardUpdate, SignalCombatEvent,
              SignalOneLeaderCapturedAnother, SignalMarkerAdd, SignalMarkerUpdate, SignalMarkerRemove,
              SignalGameOver, SignalGameOverDefeat, SignalQuestProgressUpdated, SignalRefillBalloon,
              SignalOpenStation>(bus);
  DeclareNews<SignalSpinCompleted, SignalSpinnerRemainTimeUpdated, SignalSpinnerFreeSpinTimeReady>(bus);
  DeclareNews<SignalPlayerHealth, SignalPlayerHurt, SignalNoiseLevel, SignalLeaveArea, SignalPlayerShoots,
              SignalPlayerHits, SignalBuildingEnded, SignalDragSlot, SignalEndDragSlot, SignalShowStation,
              SignalFrictionlessCraft, SignalShowQuest, SignalTickOffQuest, SignalOpenDiaryNotes>(bus);

  // From here on the sender counts on someone to act, so these are declared without
  // Listeners::Optional. A new game or a pause that nobody carries out would otherwise go
  // unnoticed.
  DeclareRequests<SignalNewGame, SignalPauseGame>(bus);
  DeclareRequests<SignalVideoAdOrCoins, SignalActionForCoins, SignalActionForAd>(bus);
  // Each of these asks for something to be shown to the player. A scene that fires one needs a
  // listener for it, such as the window or panel that shows it, or the log fills with messages.
  DeclareRequests<SignalAlert, SignalConfirmation, SignalDisplayConsent, SignalShowItemInfo, SignalDisplayLog,
                  SignalShowNotification, SignalInfoMessage, SignalNarrativeTip>(bus);
}

}  // namespace app
