/*
 * Checks how a QuestCondition counts the signals on the bus for the kinds of task that it knows. A
 * table gives each kind its settings, a row of signals with the count expected after each, and the
 * text that must be stored in the end. The same loop runs them and then builds a second condition
 * from the stored text, which has to show the same progress.
 */
#include "ecs/model/ContainerSignals.h"
#include "ecs/model/ItemSources.h"
#include "game/items/CraftSignals.h"
#include "game/world/GameSignals.h"
#include "quests/diary/QuestCondition.h"

#include "quests/diary/Diary.h"

namespace quests {
namespace {

using namespace signals;
using core::settings::ConditionSettings;
using core::settings::DiaryQuestVo;
using core::settings::EQuestConditionType;
using ecs::ItemToContainerSource;
using ecs::ObjectType;
using ecs::Uid;

struct Step {
  std::function<void(engine::compose::SignalBus&)> Happens;
  int Count;  // afterwards
};
// The signal is captured by value, because the step fires it later, when the argument is long
// gone.
template <class Signal>
Step After(Signal signal, int count) {
  return {[signal](auto& bus) { bus.Fire(signal); }, count};
}
// A source of nullopt stands for items that came without one; such items do not count for
// CollectItems.
SignalAddItemInContainer Added(ObjectType type, int count, std::optional<ItemToContainerSource> source,
                               bool isInventory = true) {
  return {.ObjectType = type, .AddedCount = count, .Source = source, .IsInventory = isInventory};
}
SignalEnterLocation Entered(int uid, const char* name) {
  return {.LocationUid = Uid(uid), .LocationName = name};
}

// Kept is a bare number for kinds that merely count. Kinds that count a place or crate once also
// store the identifiers that they have seen.
struct Case {
  EQuestConditionType Type;
  ConditionSettings Settings;
  std::vector<Step> Steps;
  std::string Kept;  // after the last step
};

struct QuestConditionTest : Diary {};

TEST_F(QuestConditionTest, CountsWhatItIsAboutAndNothingElse) {
  using enum ItemToContainerSource;
  using enum EQuestConditionType;
  // The trailing arguments are the source and, if given, whether it went into the inventory.
  const auto wood = [](int count, auto... where) { return Added(ObjectType::Wood, count, where...); };
  // For CollectItems, 3 looted and 1 harvested make 4; other sources, other containers and stone
  // leave it there, and 4 more stop at the target of 5. EnterLocations counts identifier 7 once
  // and ignores a place without a name, while FindSpecificLocation counts each visit and minds
  // upper and lower case. InventoryExpand counts the expansion, not its 5 slots. Tutorial takes
  // loot of different types, but nothing harvested.
  const Case cases[] = {
      {CollectItems,
       {.ExpectedObjectType = ObjectType::Wood, .ExpectedTotalAmount = 5},
       {After(wood(3, Loot), 3), After(wood(1, Harvest), 4), After(wood(9, std::nullopt), 4),
        After(wood(9, OtherContainer), 4), After(wood(9, Craft), 4), After(wood(9, Loot, false), 4),
        After(Added(ObjectType::Stone, 9, Loot), 4), After(wood(4, Loot), 5), After(wood(1, Loot), 5)},
       "5"},
      {CraftObject,
       {.ExpectedObjectType = ObjectType::Plank, .ExpectedTotalAmount = 4},
       {After(SignalTakeCraftedItem{.ItemType = ObjectType::Plank, .ItemCount = 2}, 2),
        After(SignalTakeCraftedItem{.ItemType = ObjectType::Rope, .ItemCount = 2}, 2)},
       "2"},
      {EnterLocations,
       {.TotalTimes = 3},
       {After(Entered(7, "Oasis_first"), 1), After(Entered(7, "Oasis_first"), 1), After(Entered(8, ""), 1),
        After(Entered(9, "Oasis_second"), 2)},
       R"({"TotalTimes":2,"EnterLocationsUids":[7,9]})"},
      {OpenDropContainer,
       {.ExpectedOpenTimes = 2},
       {After(SignalOpenDropContainer{Uid(4)}, 1), After(SignalOpenDropContainer{Uid(4)}, 1)},
       R"({"OpenTimes":1,"OpenContainerUids":[4]})"},
      {PlaceObject,
       {.ExpectedObjectType = ObjectType::Chest, .ExpectedPlaceCount = 2},
       {After(SignalPlaceObject{.ObjectType = ObjectType::Bed}, 0),
        After(SignalPlaceObject{.ObjectType = ObjectType::Chest}, 1)},
       "1"},
      {FindSpecificLocation,
       {.LocationName = "Oasis_first", .TotalTimes = 3},
       {After(Entered(7, "oasis_first"), 0), After(Entered(7, "Oasis_first"), 1),
        After(Entered(7, "Oasis_first"), 2)},
       "2"},
      {InventoryExpand,
       {.ExpectedOpenSlotAmount = 2},
       {After(SignalContainerExpand{.AddedSlots = 5}, 0),
        After(SignalContainerExpand{.AddedSlots = 5, .IsInventory = true}, 1)},
       "1"},
      {Tutorial,
       {.ExpectedTotalAmount = 4},
       {After(wood(1, Loot), 1), After(Added(ObjectType::Stone, 1, Loot), 2), After(wood(9, Harvest), 2),
        After(wood(9, Loot, false), 2)},
       "2"},
  };
  for (const Case& task : cases) {
    SCOPED_TRACE(engine::NameOf(task.Type));
    const DiaryQuestVo quest{
        .Index = 1, .CompleteConditionType = task.Type, .CompleteConditionSettings = task.Settings};
    // Each case has its own store, so no count passes from one kind to the next.
    DiaryDao dao;
    DiaryPersistence persistence(dao);
    // The quest has to be stored before the condition counts, because SaveCount throws for an
    // index that it does not know.
    persistence.SaveQuests({quest});
    const QuestCondition condition(quest, false, persistence, Signals);
    for (const Step& step : task.Steps) {
      step.Happens(Signals);
      // This is checked after each step, so a signal that wrongly counts is found where it happens
      // and not just in the sum.
      EXPECT_EQ(condition.GetProgress(), (ecs::QuestProgress{step.Count, quest.Target()}));
      EXPECT_EQ(condition.Completed(), step.Count == quest.Target());
    }
    EXPECT_EQ(dao.Kept->Quests[0].ParamsStr, task.Kept);
    // This one starts from the stored text alone, as after a restart.
    EXPECT_EQ(QuestCondition(quest, false, persistence, Signals).GetProgress(), condition.GetProgress());
  }
}

TEST_F(QuestConditionTest, RefusesKindsThatItCannotCount) {
  DiaryPersistence persistence(Dao);
  const DiaryQuestVo flight{.CompleteConditionType = EQuestConditionType::FlyDistance};
  // The constructor itself throws, so an unsupported task cannot sit in the diary without ever
  // moving.
  EXPECT_THROW(QuestCondition(flight, false, persistence, Signals), engine::ArgumentError);
}

}  // namespace
}  // namespace quests
