#pragma once

#include "quests/IGameQuestCondition.h"
#include "quests/builders/QuestWorld.h"

namespace quests {

// Listens to the game while its quest runs. A kind says what it listens to, and calls Complete when that is
// what the quest asked for.
class AGameQuestCondition : public IGameQuestCondition {
 public:
  explicit AGameQuestCondition(const QuestWorld& world) : World(world) {}

  void Configure(std::int64_t questId) override;
  void Clear() override { _signals.End(); }

 protected:
  virtual engine::Subscription Listen() = 0;
  virtual bool AlreadyCompleted() const { return false; }  // there is nothing left to be done

  std::int64_t QuestId() const { return _questId; }
  bool Completed() const;
  void Complete();

  const QuestWorld World;

 private:
  std::int64_t _questId = 0;
  engine::Subscription _signals;
};

}  // namespace quests
