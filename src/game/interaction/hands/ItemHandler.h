/*
 * Keeps, for each place on the body, the object that serves as its container and what is attached
 * there. Places are looked up by EItemPlace and pools by object type. The list of pools is fixed
 * at construction.
 */
#pragma once

#include <map>
#include <vector>

#include "engine/scene/Object.h"
#include "game/interaction/hands/IItemHandler.h"

namespace game::interaction {

class IItemPool;

class ItemHandler : public IItemHandler {
 public:
  explicit ItemHandler(std::vector<IItemPool*> pools) : _pools(std::move(pools)) {}

  void SetItemContainer(const ItemsContainer& container) override;
  ItemInHand& HandleAttachItem(EItemPlace place, ecs::ObjectType type) override;
  Attached GetAttachedItem(EItemPlace place) const override;
  void HandleDetachItem(EItemPlace place) override;

 private:
  struct Place {
    engine::scene::Ref<engine::scene::Object> Container;
    Attached Holds;
  };

  IItemPool& PoolOf(ecs::ObjectType type) const;

  const std::vector<IItemPool*> _pools;
  std::map<EItemPlace, Place> _itemPlaces;
};

}  // namespace game::interaction
