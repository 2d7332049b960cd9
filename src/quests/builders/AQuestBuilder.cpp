/*
 * Holds what the kinds of quest have in common: texts and marks derived from the settings, and the
 * actions that belong to the quest. Actions come in through Add, are owned here, and go out as
 * plain pointers in the order in which they were added.
 */
#include "quests/builders/AQuestBuilder.h"

#include "quests/ICompleteAction.h"
#include "quests/IPreStartAction.h"

namespace quests {
namespace {

// The pointers hold as long as the builder lives. Adding more actions does not move those already
// there, only their owners.
template <class Action>
std::vector<Action*> PointersTo(const std::vector<std::unique_ptr<Action>>& actions) {
  std::vector<Action*> pointers;
  for (const auto& action : actions) pointers.push_back(action.get());
  return pointers;
}

}  // namespace

// Quest is a reference, so the settings must outlive the builder.
AQuestBuilder::AQuestBuilder(const core::settings::MissionQuestVo& quest, const QuestWorld& world)
    : Quest(quest), World(world) {}
// Defined here because both kinds of action are complete types in this place, which unique_ptr
// needs to delete them.
AQuestBuilder::~AQuestBuilder() = default;

ecs::MarkerInfo AQuestBuilder::MarkerInfo() const {
  ecs::MarkerInfo info = Quest.MarkerInfo;
  info.QuestId = Quest.Id;  // by which the marks are found again
  return info;
}

std::string AQuestBuilder::Description() const {
  constexpr std::string_view lineBreak = "\\n";  // as it is typed in a field of one line
  std::string text = Quest.Description;
  // Two typed characters become one, and the search goes on behind it: in a\nb the mark is found
  // at 1, and the next search starts at 2, at the b.
  for (std::size_t at = 0; (at = text.find(lineBreak, at)) != text.npos; ++at)
    text.replace(at, lineBreak.size(), 1, '\n');
  return text;
}

std::vector<ICompleteAction*> AQuestBuilder::CompleteActions() const {
  return PointersTo(_completeActions);
}
std::vector<IPreStartAction*> AQuestBuilder::PreStartActions() const {
  return PointersTo(_preStartActions);
}

void AQuestBuilder::Add(std::unique_ptr<ICompleteAction> action) {
  _completeActions.push_back(std::move(action));
}
void AQuestBuilder::Add(std::unique_ptr<IPreStartAction> action) {
  _preStartActions.push_back(std::move(action));
}

}  // namespace quests
