/*
 * Implements quests about crates, which differ in what completes them and in which crate is shown.
 * Two of them wait for items that reach the inventory from a crate, and look for crates by the
 * stacks inside, counted with AsksFor. The third waits for one certain crate to be opened, and
 * finds it by its place. Crates are looked up anew each time and not remembered, because those of
 * an oasis change.
 */
#include "quests/builders/DropContainerQuests.h"

#include <algorithm>
#include <tuple>

#include "ecs/model/GameMatcher.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/ObjectType.h"
#include "game/GameExtensions.h"
#include "game/items/CraftSignals.h"
#include "quests/IPreStartAction.h"
#include "quests/builders/ItemConditions.h"
#include "quests/builders/QuestUtils.h"

namespace quests {

using ecs::GameEntity;
using ecs::GameMatcher;
using ecs::ItemToContainerSource;

namespace {

class OpenDropContainerCondition : public AGameQuestCondition {
 public:
  // Which crate it is shows when one is opened: an oasis that comes back brings new ones.
  OpenDropContainerCondition(const QuestWorld& world, std::function<const GameEntity*()> findExpected)
      : AGameQuestCondition(world), _findExpected(std::move(findExpected)) {}

 private:
  engine::Subscription Listen() override {
    return World.Signals.On<signals::SignalOpenDropContainer>(
        [this](const signals::SignalOpenDropContainer& opened) {
          // Null when there is no such crate, and then no opening counts. The uid is compared, so
          // opening another crate of the same oasis does not complete the quest.
          const GameEntity* const expected = _findExpected();
          if (expected && expected->uid().Value == opened.DropContainerUid && !Completed()) Complete();
        });
  }

  const std::function<const GameEntity*()> _findExpected;
};

// Searches when it is executed, not when it is built, as the crate may not be there yet at that
// time. Finding none is no error.
class UnlockDropContainerPsa : public IPreStartAction {
 public:
  explicit UnlockDropContainerPsa(std::function<GameEntity*()> find) : _find(std::move(find)) {}
  void Execute(const std::string&) override {
    if (GameEntity* const crate = _find()) Unlock(*crate);
  }

 private:
  const std::function<GameEntity*()> _find;
};

// The stacks in the container that the quest asks for.
int CountStacks(ecs::GameContext& game, const GameEntity& container, const IQuestBuilder& quest) {
  int count = 0;
  // Each fitting stack adds 1, whatever its amount, so two stacks of one type count as 2. The type
  // is read only after hasObjectType.
  for (const GameEntity& stack : game.GetEntitiesWithInContainer(container.uid().Value))
    count += stack.hasObjectType() && !stack.isDestroyed() && quest.AsksFor(stack.objectType().Value);
  return count;
}

}  // namespace

bool DropContainerQuest::VerifyQuestItem(const GameEntity& dropContainer) {
  return VerifyDropContainerInOasis(dropContainer, LocationName(), World.Game);
}

// The setting is dereferenced without a check, so this kind may only be built for a quest that has
// it.
std::shared_ptr<IGameQuestCondition> ObtainItemFromDropContainerQb::BuildCompleteCondition() {
  return std::make_shared<ObtainItemCondition>(World, ItemToContainerSource::DropContainer,
                                               *Quest.ObtainItemFromDropContainerQb);
}

bool ObtainItemFromDropContainerQb::AsksFor(ecs::ObjectType type) const {
  return type == *Quest.ObtainItemFromDropContainerQb;
}

ecs::EntitySet<GameEntity> ObtainItemFromDropContainerQb::GetGroupForQuestItems() {
  return World.Game.GetGroup(
      GameMatcher::AllOf(GameMatcher::DropContainer()).NoneOf(GameMatcher::Destroyed()));
}

// What the quest has given lies in an open crate of its oasis. All others may have the same by chance.
std::vector<GameEntity*> ObtainItemFromDropContainerQb::GetAllQuestItems() {
  const GameEntity* const player = World.Game.playerEntity();
  if (!player) return {};
  std::vector<GameEntity*> crates;
  for (GameEntity& crate : GetGroupForQuestItems())
    if (!crate.isLocked() && CountStacks(World.Game, crate, *this)) crates.push_back(&crate);
  // The keys count in this order, false before true: in the quest's oasis, within walking range,
  // nearest. A crate of the oasis that is too far to walk to still comes before one close by that
  // stands elsewhere.
  const auto first = std::ranges::min_element(crates, {}, [&](const GameEntity* crate) {
    return std::tuple(!VerifyQuestItem(*crate), IsTooFarToWalk(World, *crate),
                      (PositionOf(*crate) - game::GetPosition(*player)).LengthSquared());
  });
  // For an empty list min_element gives the end, which must not be dereferenced.
  return first == crates.end() ? std::vector<GameEntity*>() : std::vector{*first};
}

std::shared_ptr<IGameQuestCondition> ObtainMultipleItemsFromDropContainerQb::BuildCompleteCondition() {
  return std::make_shared<ObtainMultipleItemsCondition>(World, ItemToContainerSource::DropContainer,
                                                        Quest.ObtainMultipleItemsFromDropContainerQb);
}

// A thing that is recorded as obtained is no longer asked for. So the count of missing things, the
// stacks that are counted and the answer of WantedItems all shrink as the player goes on.
bool ObtainMultipleItemsFromDropContainerQb::AsksFor(ecs::ObjectType type) const {
  return std::ranges::count(Quest.ObtainMultipleItemsFromDropContainerQb, type) &&
         !World.Records.HasObtained(Id(), type);
}

ecs::EntitySet<GameEntity> ObtainMultipleItemsFromDropContainerQb::GetGroupForQuestItems() {
  return World.Game.GetGroup(GameMatcher::AllOf(GameMatcher::DropContainer(), GameMatcher::Parent())
                                 .NoneOf(GameMatcher::Invisible(), GameMatcher::Destroyed()));
}

std::vector<GameEntity*> ObtainMultipleItemsFromDropContainerQb::GetAllQuestItems() {
  const auto missing = std::ranges::count_if(Quest.ObtainMultipleItemsFromDropContainerQb,
                                             [this](ecs::ObjectType type) { return AsksFor(type); });
  for (GameEntity& container : GetGroupForQuestItems()) {
    if (container.isLocked() || !VerifyQuestItem(container) || IsCarriedByEnemy(container, World.Game))
      continue;
    // The number must match exactly. With three things wanted and one obtained, a crate with 2
    // fitting stacks is shown, but not one with 1.
    if (CountStacks(World.Game, container, *this) == missing) return {&container};
  }
  return {};
}

OpenDropContainerQb::OpenDropContainerQb(const core::settings::MissionQuestVo& quest, const QuestWorld& world)
    : DropContainerQuest(quest, world) {
  // The lambda keeps a pointer to this builder. That holds because the builder owns the action,
  // and its unique pointers keep it from being copied.
  Add(std::make_unique<UnlockDropContainerPsa>([this] { return FindDropContainer(); }));
}

// Unlocking, the condition and the mark all go through this one search, so they mean the same
// crate as long as the crates stay as they are. Null when none is found.
GameEntity* OpenDropContainerQb::FindDropContainer() const {
  const engine::Vector3 point = GetPointInOasis(World.Game, LocationName(), *Quest.OpenDropContainerQb);
  return GetNearestDropContainerInOasis(World.Game, point, LocationName());
}

std::shared_ptr<IGameQuestCondition> OpenDropContainerQb::BuildCompleteCondition() {
  // This lambda points to the builder too, but the condition is shared with others, so the builder
  // must outlive it.
  return std::make_shared<OpenDropContainerCondition>(World, [this] { return FindDropContainer(); });
}

ecs::EntitySet<GameEntity> OpenDropContainerQb::GetGroupForQuestItems() {
  // Locked crates are left in, since this quest may ask for one.
  return World.Game.GetGroup(GameMatcher::DropContainer());
}

// Gives one crate at most, or an empty list while none is found.
std::vector<GameEntity*> OpenDropContainerQb::GetAllQuestItems() {
  GameEntity* const found = FindDropContainer();
  return found ? std::vector{found} : std::vector<GameEntity*>();
}

}  // namespace quests
