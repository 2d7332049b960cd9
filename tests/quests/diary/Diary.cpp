/*
 * Builds the ground on which the diary tests stand: one signal bus, one calendar and one kept
 * file, with a service that can be closed and opened again over them. Open plays a start of the
 * game and reads what earlier starts have saved through Dao. Turn lets the running service notice
 * a new date, and Find tells it over the bus that the player has harvested something.
 */
#include "quests/diary/Diary.h"

#include "core/settings/DatabaseFile.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/ContainerSignals.h"
#include "game/items/CraftSignals.h"
#include "game/world/GameSignals.h"

namespace quests {

void DeclareDiarySignals(engine::compose::SignalBus& bus) {
  // The record types cannot be deduced from arguments, so the lambda is called through
  // declare.operator()<...>, and the fold declares them one after another.
  const auto declare = [&bus]<class... Records>() {
    (bus.Declare<Records>(engine::compose::Listeners::Optional), ...);
  };
  using namespace signals;
  declare.operator()<SignalAddItemInContainer, SignalTakeCraftedItem, SignalEnterLocation,
                     SignalOpenDropContainer, SignalPlaceObject, SignalContainerExpand>();
  declare.operator()<SignalDiaryQuestUpdated, SignalDiaryQuestCompleted, SignalDiaryNextDayRecordUnlocked,
                     SignalDiaryRewardCollected, SignalDiaryQuestsDisplayed, SignalDiaryQuestsRecordNext,
                     SignalDiaryQuestsRecordPrevious, SignalDiaryLevelAndRewardsDisplayed,
                     SignalDiaryCollectRewardPopupDisplayed, SignalOpenDiaryNotes>();
}

Diary::Diary()
    : Base(core::settings::ReadDatabase<core::settings::DiaryDatabase>(
          "../tests/scenarios/BaseGameLoop/Diary/DiaryDatabase3RecordsTest.json")) {
  DeclareDiarySignals(Signals);
}

DiaryService& Diary::Open(const char* date) {
  // The old service was built on *Persistence, so it has to be disposed of before that object is
  // replaced below.
  Close();
  Days.Today = Calendar::Date(date);
  Persistence = std::make_unique<DiaryPersistence>(Dao);
  // The generator starts anew with each opening, as in a new process; only Dao carries something
  // over.
  Uids = {};
  Service = std::make_unique<DiaryService>(Base, *Persistence, Days, Days, Contexts.action(), Uids,
                                           Notifications, Scheduler, Signals);
  Service->Initialize();
  return *Service;
}

void Diary::Close() {
  // A second call finds Service empty and does nothing, so a test may close the diary before the
  // destructor does.
  if (Service) Service->Dispose();
  Service.reset();
}

void Diary::Turn(const char* date) {
  // The date comes first, because what Update runs may ask the calendar for it. The clock moves by
  // 1.1 however far the date leaps.
  Days.Today = Calendar::Date(date);
  Clock.Advance(1.1);
  Scheduler.Update();
}

void Diary::Find(ecs::ObjectType type, int count) {
  Signals.Fire(signals::SignalAddItemInContainer{.ObjectType = type,
                                                 .AddedCount = count,
                                                 .Source = ecs::ItemToContainerSource::Harvest,
                                                 .IsInventory = true});
}

}  // namespace quests
