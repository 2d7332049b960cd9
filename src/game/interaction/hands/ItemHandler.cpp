/*
 * Moves shapes between the pools and the places of one body. SetItemContainer must come first, as
 * it fills the table of places; attaching then takes a shape from the pool of its type and hangs
 * it at the place, and detaching returns it to the pool of that type.
 */
#include "game/interaction/hands/ItemHandler.h"

#include <algorithm>

#include "engine/base/Errors.h"
#include "engine/base/Format.h"
#include "game/interaction/hands/IItemPool.h"
#include "game/interaction/hands/ItemInHand.h"
#include "game/interaction/hands/ItemsContainer.h"

namespace game::interaction {

void ItemHandler::SetItemContainer(const ItemsContainer& container) {
  _itemPlaces.clear();
  // Two entries for one place are an error; emplace keeps the first and reports that nothing was
  // added.
  for (const ItemPlace& place : container.ItemPlaces)
    if (!_itemPlaces.emplace(place.Place, Place{place.Transform.Get(), {}}).second)
      throw engine::ArgumentError("An item with the same key has already been added.");
}

ItemInHand& ItemHandler::HandleAttachItem(EItemPlace place, ecs::ObjectType type) {
  const auto at = _itemPlaces.find(place);
  if (at == _itemPlaces.end() || !at->second.Container)
    throw engine::Error(engine::Format("[ItemHandler] The body has no place {0}", place));
  ItemInHand& item = PoolOf(type).Spawn();
  // The type is kept so that detaching finds the right pool.
  at->second.Holds = {type, &item};
  item.Owner().SetActive(true);
  item.Owner().SetParent(at->second.Container.Get());
  // A shape from the pool may still have the placement of its last use.
  item.Owner().SetLocalPosition({});
  item.Owner().SetLocalRotation({});
  item.Owner().SetLocalScale(engine::Vector3::One());
  return item;
}

IItemHandler::Attached ItemHandler::GetAttachedItem(EItemPlace place) const {
  const auto at = _itemPlaces.find(place);
  return at == _itemPlaces.end() ? Attached{} : at->second.Holds;
}

void ItemHandler::HandleDetachItem(EItemPlace place) {
  // A copy, because the place is emptied while the item and its type are still needed.
  const Attached held = GetAttachedItem(place);
  if (!held.Item) return;
  _itemPlaces.at(place).Holds = {};
  held.Item->Owner().SetActive(false);  // ends its motion, or a blow would still be heard and strike
  PoolOf(held.Type).Despawn(*held.Item);
}

IItemPool& ItemHandler::PoolOf(ecs::ObjectType type) const {
  const auto pool = std::ranges::find(_pools, type, &IItemPool::Type);
  if (pool == _pools.end())
    throw engine::Error(engine::Format("[ItemRepository] No hand can hold {0}", type));
  return **pool;
}

}  // namespace game::interaction
