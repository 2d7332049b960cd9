/*
 * Answers whether a thing is wanted by asking the builders of the running quests until one says
 * yes.
 */
#pragma once

#include <algorithm>

#include "ecs/model/QuestContext.h"
#include "ecs/model/quest/QuestBuilder.h"
#include "game/items/IWantedItems.h"
#include "quests/IQuestBuilder.h"
#include "quests/QuestExtensions.h"

namespace quests {

// What any quest that runs asks for.
class WantedItems : public game::items::IWantedItems {
 public:
  explicit WantedItems(ecs::QuestContext& quests) : _quests(quests) {}

  // Gathers the quests anew on each call, so nothing has to be updated when one starts or ends.
  // False when none runs.
  bool IsWanted(ecs::ObjectType type) const override {
    return std::ranges::any_of(GetRunningQuests(_quests), [type](const ecs::QuestEntity* quest) {
      return quest->questBuilder().Value->AsksFor(type);
    });
  }

 private:
  ecs::QuestContext& _quests;
};

}  // namespace quests
