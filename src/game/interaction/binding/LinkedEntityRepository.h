/*
 * Maps view ids to entities that are owned elsewhere, with at most one entity for each id. Get and
 * Add throw on a missing or a taken id, so HasItem can be asked first.
 */
#pragma once

#include <memory>
#include <unordered_map>

#include "game/interaction/ILinkedEntityRepository.h"

namespace game::interaction {

class LinkedEntityRepository : public ILinkedEntityRepository {
 public:
  LinkedEntityRepository();
  ~LinkedEntityRepository() override;

  std::vector<ecs::GameEntity*> GetAllItems() const override;
  void Add(int id, ecs::GameEntity& entity) override;
  ecs::GameEntity& Get(int id) const override;
  bool HasItem(int id) const override { return _entries.contains(id); }
  void Update(int id, ecs::GameEntity& entity) override;
  void Delete(int id) override;

 private:
  class Entry;
  std::unordered_map<int, std::unique_ptr<Entry>> _entries;
};

}  // namespace game::interaction
