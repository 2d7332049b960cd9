/*
 * Fills the table of the game's events, once, when GameEvents is first called. Signals are entered
 * by topic together with their services, keys and conditions; calls are entered by the record they
 * return or by the keys of their arguments. Signals without an event are only marked, so that
 * handlers hear of them. The check comes last and sees the complete table, which is not changed
 * afterwards.
 */
#include "analytics/events/GameEvents.h"

#include "core/ads/AdSignals.h"
#include "core/signals/MessageSignals.h"
#include "core/signals/SpinnerSignals.h"
#include "core/signals/TutorialSignals.h"
#include "ecs/model/ContainerSignals.h"
#include "game/building/DoPlacementResponse.h"
#include "game/items/CraftResponse.h"
#include "game/items/CraftSignals.h"
#include "game/world/GameSignals.h"
#include "game/world/MatchSignals.h"
#include "quests/DailyQuestSignals.h"
#include "quests/DiarySignals.h"
#include "quests/MissionSignals.h"

namespace analytics::events {
namespace {

using namespace signals;
using enum Services;

// Signal also marks its type for the game scene, so an entry here is enough for it to be listened
// to there. A type can have one event: a second entry would replace the name and the services and
// append its fields to the first ones.
void AddItems(EventTable& table) {
  // The services add up to 8 + 16 + 4 + 32 = 60. Zx (1) and Countly (2) are not in it, so
  // FindSignal gives their handlers null and they send nothing.
  table.Signal<SignalAddItemInContainer>("add_item_to_container", AppMetrica | Engine | Facebook | Flurry)
      .Field(&SignalAddItemInContainer::ObjectType, "object_type")
      .Field(&SignalAddItemInContainer::AddedCount, "added_count")
      .Field(&SignalAddItemInContainer::Source, "source")
      .Field(&SignalAddItemInContainer::IsInventory, "inventory");
  // The price is sent under its key like the other fields. Sum only adds a parameter type, which
  // IParameters::Fill gets along with the value.
  table.Signal<SignalContainerExpand>("container_expand", All)
      .Field(&SignalContainerExpand::AddedSlots, "added_slots")
      .Field(&SignalContainerExpand::TotalSlots, "total_slots")
      .Field(&SignalContainerExpand::IsInventory, "inventory")
      .Field(&SignalContainerExpand::SourceType, "source_type")
      .Sum(&SignalContainerExpand::Price, "price");
  // A key has to be unique within its own event only, so item_type can return in other events.
  table.Signal<SignalEquipItem>("equip_item", AppMetrica | Zx | Facebook | Flurry)
      .Field(&SignalEquipItem::ItemType, "item_type")
      .Field(&SignalEquipItem::EquipmentType, "equipment_type");
  // The condition binds Engine, Zx and Countly. AppMetrica, Facebook and Flurry get this event for
  // other containers as well, so their numbers are not comparable with those of the first three.
  table.Signal<SignalTakeAllItemsFromContainer>("take_items_drop_con", All)
      .Field(&SignalTakeAllItemsFromContainer::RewardX2, "reward_x2")
      .OnlyIf(&SignalTakeAllItemsFromContainer::IsDropContainer, Engine | Zx | Countly)
      .Numbered();
  // Fields without services of their own are for All, but that does not widen the event: a service
  // outside the signal's list is turned away before its fields are looked at.
  table.Signal<SignalTakeCraftedItem>("take_crafted_item", AppMetrica | Facebook | Flurry)
      .Field(&SignalTakeCraftedItem::CraftSlotIndex, "slot_index")
      .Field(&SignalTakeCraftedItem::StationType, "station_type")
      .Field(&SignalTakeCraftedItem::ItemType, "item_type")
      .Field(&SignalTakeCraftedItem::ItemCount, "item_count");
  // Numbered sets a flag of the event and not of the field before it, so its place in the chain
  // does not matter.
  table.Signal<SignalUnlockCraftSlot>("unlock_craft_slot", All)
      .Field(&SignalUnlockCraftSlot::CraftSlotIndex, "slot_index")
      .Field(&SignalUnlockCraftSlot::StationType, "station_type")
      .Sum(&SignalUnlockCraftSlot::CoinPrice, "coin_price")
      .Field(&SignalUnlockCraftSlot::CompleteActionSourceType, "action_source_type")
      .Numbered();
  table.Signal<SignalUnlockFuelSlot>("unlock_fuel_slot", All)
      .Field(&SignalUnlockFuelSlot::FuelSlotIndex, "slot_index")
      .Sum(&SignalUnlockFuelSlot::CoinPrice, "coin_price")
      .Field(&SignalUnlockFuelSlot::CompleteActionSourceType, "action_source_type")
      .Numbered();
  table.Signal<SignalUnlockDropContainer>("unlock_drop_container", All)
      .Field(&SignalUnlockDropContainer::SourceType, "source_type")
      .Sum(&SignalUnlockDropContainer::Price, "price")
      .Numbered();
  // A response by name, but entered as a signal: it comes through HandleSignal and not as the
  // result of a call. It has no condition either, unlike CraftResponse below, so each one that is
  // fired is reported.
  table.Signal<SpeedUpCraftingItemResponse>("speedup_crafting_item", All)
      .Field(&SpeedUpCraftingItemResponse::CraftSlotIndex, "slot_index")
      .Field(&SpeedUpCraftingItemResponse::StationType, "station_type")
      .Field(&SpeedUpCraftingItemResponse::ItemType, "item_type")
      .Field(&SpeedUpCraftingItemResponse::ItemCount, "item_count")
      .Sum(&SpeedUpCraftingItemResponse::CoinPrice, "coin_price")
      .Field(&SpeedUpCraftingItemResponse::CompleteActionSourceType, "action_source_type")
      .Numbered();
  // Without Numbered, UseNumberInSameSession stays false for this event.
  table.Signal<SignalOpenStation>("station_opened", AppMetrica | Facebook | Flurry)
      .Field(&SignalOpenStation::StationType, "station_type");
}

// Where an entry lists fewer services than its neighbours, that holds for the whole event; a
// service given to a single field narrows just that field.
void AddWorld(EventTable& table) {
  // The signal tells of damage, and the condition lets only the deadly hit through, for both
  // services. The parameter enemy_killed is therefore true whenever it is sent, and only Zx gets
  // it.
  table.Signal<SignalDealDamageEnemy>("kill_enemy", AppMetrica | Zx)
      .Field(&SignalDealDamageEnemy::WeaponType, "weapon_type")
      .Field(&SignalDealDamageEnemy::EnemyType, "enemy_type")
      .Field(&SignalDealDamageEnemy::EnemyKilled, "enemy_killed", Zx)
      .OnlyIf(&SignalDealDamageEnemy::EnemyKilled);
  table.Signal<SignalFlyingBoxDestroyed>("flyingbox_destroyed", AppMetrica | Zx)
      .Field(&SignalFlyingBoxDestroyed::RewardType, "reward_type")
      .Field(&SignalFlyingBoxDestroyed::RewardCount, "reward_count");
  table.Signal<SignalRevive>("revive", All).Field(&SignalRevive::Full, "full");
  // Without fields, the event carries nothing but the tutorial flag that the handler adds.
  table.Signal<SignalSeekerAppear>("seeker_appear", AppMetrica | Engine | Facebook | Flurry);
  // Engine hears of entering a location, but not of leaving it, so the two events cannot be paired
  // there.
  table.Signal<SignalEnterLocation>("location_enter", AppMetrica | Engine | Zx | Facebook | Flurry)
      .Field(&SignalEnterLocation::LocationName, "name");
  table.Signal<SignalExitLocation>("location_exit", AppMetrica | Zx | Facebook | Flurry)
      .Field(&SignalExitLocation::LocationName, "name");
  table.Signal<SignalLocationDespawned>("location_despawned", AppMetrica | Zx)
      .Field(&SignalLocationDespawned::LocationName, "name")
      .Field(&SignalLocationDespawned::Counter, "counter");
  table.Signal<SignalAcceptHint>("hint_accepted", All).Field(&SignalAcceptHint::HintType, "type").Numbered();
  // One member under two keys: AppMetrica gets reward_type and Countly rewardType. Each service
  // sees the reward once, so the check passes. A new service for this event would get neither
  // until one of these fields names it.
  table.Signal<SignalSpinCompleted>("spin_completed", AppMetrica | Countly)
      .Field(&SignalSpinCompleted::RewardType, "reward_type", AppMetrica)
      .Field(&SignalSpinCompleted::RewardType, "rewardType", Countly)
      .Field(&SignalSpinCompleted::Amount, "amount")
      .Field(&SignalSpinCompleted::SpinType, "spinType")
      .Duration(&SignalSpinCompleted::SpinDurationSeconds, "duration");
}

// The three game events have no fields of their own.
void AddCourse(EventTable& table) {
  table.Signal<SignalGameStart>("game_started", All).Numbered();
  table.Signal<SignalNewGame>("game_new", All).Numbered();
  table.Signal<SignalGameEnded>("game_ended", All).Numbered();
  table
      .Signal<SignalTutorialStepComplete>("tutorial_step_complete",
                                          AppMetrica | Engine | Zx | Facebook | Flurry)
      .Field(&SignalTutorialStepComplete::TutorialType, "type")
      .Field(&SignalTutorialStepComplete::StepIndex, "step_index")
      .Field(&SignalTutorialStepComplete::StepName, "step_name");
  // The tutorial flag is read while the signal is handled, so its value here depends on whether
  // the tutorial state changes before or after the signal is fired.
  table.Signal<SignalTutorialComplete>("tutorial_complete", AppMetrica | Zx);
}

// Missions and their quests go to AppMetrica and Zx; only the claim at the end goes to all
// services.
void AddQuests(EventTable& table) {
  table.Signal<SignalMissionCreated>("mission_created", AppMetrica | Zx)
      .Field(&SignalMissionCreated::Name, "name");
  table.Signal<SignalMissionStarted>("mission_started", AppMetrica | Zx)
      .Field(&SignalMissionStarted::Name, "name");
  table.Signal<SignalMissionStopped>("mission_stopped", AppMetrica | Zx)
      .Field(&SignalMissionStopped::Name, "name");
  table.Signal<SignalMissionCompleted>("mission_completed", AppMetrica | Zx)
      .Field(&SignalMissionCompleted::Name, "name");
  // Here name is the quest's, and the mission has a key of its own. In the mission events above,
  // name is the mission's.
  table.Signal<SignalMissionQuestStarted>("mission_quest_started", AppMetrica | Zx)
      .Field(&SignalMissionQuestStarted::QuestName, "name")
      .Field(&SignalMissionQuestStarted::MissionName, "mission_name");
  table.Signal<SignalMissionQuestCompleted>("mission_quest_completed", AppMetrica | Zx)
      .Field(&SignalMissionQuestCompleted::QuestName, "name")
      .Field(&SignalMissionQuestCompleted::MissionName, "mission_name");
  // A value that is an enumeration goes out as its name, so renaming an enumerator changes what
  // the services receive.
  table.Signal<SignalClaimQuest>("quest_claim", All)
      .Field(&SignalClaimQuest::QuestIndex, "quest_index")
      .Field(&SignalClaimQuest::Type, "quest_type")
      .Field(&SignalClaimQuest::ConditionType, "condition_type")
      .Field(&SignalClaimQuest::ClaimType, "claim_type")
      .Sum(&SignalClaimQuest::Coins, "coins")
      .Numbered();
}

// All diary events go to AppMetrica and Zx, and all are numbered within the session.
void AddDiary(EventTable& table) {
  table.Signal<SignalDiaryQuestsDisplayed>("diary_quests_displayed", AppMetrica | Zx)
      .Field(&SignalDiaryQuestsDisplayed::RecordDay, "record_day")
      .Field(&SignalDiaryQuestsDisplayed::CompletedQuests, "completed_quests")
      .Field(&SignalDiaryQuestsDisplayed::DiaryType, "diary_type")
      .Numbered();
  // Shares three keys with the completed event below, so both can be matched by quest, condition
  // and day. Only this one has the progress, and only the other has the points.
  table.Signal<SignalDiaryQuestUpdated>("diary_quest_updated", AppMetrica | Zx)
      .Field(&SignalDiaryQuestUpdated::QuestIndex, "quest_index")
      .Field(&SignalDiaryQuestUpdated::ConditionType, "condition_type")
      .Field(&SignalDiaryQuestUpdated::RecordDay, "record_day")
      .Field(&SignalDiaryQuestUpdated::Progress, "progress")
      .Numbered();
  table.Signal<SignalDiaryQuestCompleted>("diary_quest_completed", AppMetrica | Zx)
      .Field(&SignalDiaryQuestCompleted::QuestIndex, "quest_index")
      .Field(&SignalDiaryQuestCompleted::ConditionType, "condition_type")
      .Field(&SignalDiaryQuestCompleted::RecordDay, "record_day")
      .Field(&SignalDiaryQuestCompleted::RewardPoints, "reward_points")
      .Numbered();
  // The direction is told by the name of the event alone; the next and the previous record have
  // the same parameters.
  table.Signal<SignalDiaryQuestsRecordNext>("diary_quests_record_next", AppMetrica | Zx)
      .Field(&SignalDiaryQuestsRecordNext::RecordDay, "record_day")
      .Field(&SignalDiaryQuestsRecordNext::DiaryType, "diary_type")
      .Numbered();
  table.Signal<SignalDiaryQuestsRecordPrevious>("diary_quests_record_previous", AppMetrica | Zx)
      .Field(&SignalDiaryQuestsRecordPrevious::RecordDay, "record_day")
      .Field(&SignalDiaryQuestsRecordPrevious::DiaryType, "diary_type")
      .Numbered();
  table.Signal<SignalDiaryNextDayRecordUnlocked>("diary_next_day_record_unlocked", AppMetrica | Zx)
      .Field(&SignalDiaryNextDayRecordUnlocked::RecordDay, "record_day")
      .Field(&SignalDiaryNextDayRecordUnlocked::UnlockRecordType, "unlock_record_type")
      .Field(&SignalDiaryNextDayRecordUnlocked::DiaryType, "diary_type")
      .Numbered();
  // The points and the rewards are plain fields and not sums, so Fill gets them with the parameter
  // type None.
  table.Signal<SignalDiaryLevelAndRewardsDisplayed>("diary_level_rewards_displayed", AppMetrica | Zx)
      .Field(&SignalDiaryLevelAndRewardsDisplayed::DiaryLevel, "diary_level")
      .Field(&SignalDiaryLevelAndRewardsDisplayed::DiaryPoints, "diary_points")
      .Field(&SignalDiaryLevelAndRewardsDisplayed::DiaryLevelProgress, "diary_level_progress")
      .Field(&SignalDiaryLevelAndRewardsDisplayed::DiaryType, "diary_type")
      .Field(&SignalDiaryLevelAndRewardsDisplayed::TotalCollectedRewards, "total_collected_rewards")
      .Numbered();
  table
      .Signal<SignalDiaryCollectRewardPopupDisplayed>("diary_collect_reward_popup_displayed", AppMetrica | Zx)
      .Field(&SignalDiaryCollectRewardPopupDisplayed::CollectedRewardLevel, "collected_reward_level")
      .Field(&SignalDiaryCollectRewardPopupDisplayed::DiaryType, "diary_type")
      .Numbered();
  // The level is called diary_level here, but collected_reward_level in the popup's event above.
  table.Signal<SignalDiaryRewardCollected>("diary_reward_collected", AppMetrica | Zx)
      .Field(&SignalDiaryRewardCollected::DiaryLevel, "diary_level")
      .Field(&SignalDiaryRewardCollected::RegularCollected, "regular_collected")
      .Field(&SignalDiaryRewardCollected::FullCollected, "full_collected")
      .Field(&SignalDiaryRewardCollected::DiaryType, "diary_type")
      .Numbered();
  table.Signal<SignalDiaryTypeUpgraded>("diary_type_upgraded", AppMetrica | Zx)
      .Field(&SignalDiaryTypeUpgraded::DiaryType, "diary_type")
      .Numbered();
}

// Calls of services. The mark ReportEvent of an operation names its event.
void AddCalls(EventTable& table) {
  using game::building::DoPlacementResponse;
  using game::items::CraftResponse;
  // Describes a returned record and is no event by itself, so it has neither a name nor services.
  // The events that use it are entered below. A result whose Success is false cancels them, and
  // nothing is sent for a failed craft.
  table.Object<CraftResponse>()
      .Field(&CraftResponse::SlotIndex, "slot_index")
      .Field(&CraftResponse::StationType, "station_type")
      .Field(&CraftResponse::ItemType, "item_type")
      .Field(&CraftResponse::ItemCount, "item_count")
      .Field(&CraftResponse::CompleteActionSourceType, "action_source_type")
      .Sum(&CraftResponse::CoinsPrice, "price")
      .OnlyIf(&CraftResponse::Success);
  // Has no sum and no list of services either: each service that gets the event gets all four
  // fields.
  table.Object<DoPlacementResponse>()
      .Field(&DoPlacementResponse::ObjectType, "object_type")
      .Field(&DoPlacementResponse::PlaceX, "placeX")
      .Field(&DoPlacementResponse::PlaceY, "placeY")
      .Field(&DoPlacementResponse::PlaceZ, "placeZ")
      .OnlyIf(&DoPlacementResponse::Success);

  // Both craft events share one description of the result, and the mark on the operation decides
  // which of them is sent. The arguments have no keys and are left out. A successful result with
  // no absent value gives six parameters, and the tutorial flag makes seven.
  table.Returning<CraftResponse>({.Event = "craft_item", .UseNumberInSameSession = true}, All);
  table.Returning<CraftResponse>({.Event = "craft_item_instant", .UseNumberInSameSession = true}, All);
  // Not numbered, and not for Zx and Countly: FindMethod gives them null, and the call passes
  // without a report.
  table.Returning<DoPlacementResponse>({.Event = "place_object"}, AppMetrica | Engine | Facebook | Flurry);
  // The only key belongs to the first argument, so the operation needs at least one, or the
  // handler throws. The result has no key and no description, so the event is sent whatever the
  // call returns.
  table.Method({{.Event = "run_spin"}, {{"spinType"}}}, AppMetrica | Countly);
}

// The order of the groups is free, as a call's entry only points to the description of its record,
// which is looked up later.
EventTable Build() {
  EventTable table;
  AddItems(table);
  AddWorld(table);
  AddCourse(table);
  AddQuests(table);
  AddDiary(table);
  AddCalls(table);
  // These have handlers of their own, or none yet.
  table.Mark<SignalAd, SignalChangeVirtualCurrencyBalance, SignalGameOver, SignalGameOverDefeat,
             SignalPauseGame, SignalCompleteQuest, SignalQuestProgressUpdated>(ReportedIn::Game);
  // Already marked for the game scene by its entry in AddWorld. It is the only signal of the menu,
  // and without it SignalsOf would throw for that scene.
  table.Mark<SignalSpinCompleted>(ReportedIn::Menu);
  // After the last entry, or later ones would go unchecked. It throws for a repeated key and for a
  // returned record that has no description.
  table.Check();
  return table;
}

}  // namespace

// The table lives until the program ends, so handlers can keep a reference to it. Initialization
// of a local static is thread-safe, and if Build throws, the next call tries again.
const EventTable& GameEvents() {
  static const EventTable table = Build();
  return table;
}

}  // namespace analytics::events
