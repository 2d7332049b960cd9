/*
 * Declares the source of random crate content, which works from the settings of the kinds and a
 * random provider. It creates no entities: the result is plain data that SetContent later turns
 * into requests.
 */
#pragma once

#include "core/services/IRandomProvider.h"
#include "core/settings/IDropContainersBase.h"
#include "game/items/IDropContainerService.h"

namespace game::items {

class DropContainerService : public IDropContainerService {
 public:
  DropContainerService(const core::settings::IDropContainersBase& kinds, core::IRandomProvider& random)
      : _kinds(kinds), _random(random) {}

  // Picks the kind itself and passes the rest on to the overload below.
  DropContainerContent GenerateItemsForDropContainer(ecs::Uid dropContainer, int capacity,
                                                     int maxItemCountInOneSlot) override;
  // For callers that know the kind, such as SetEnemyAsDropContainerSystem.
  DropContainerContent GenerateItemsForDropContainer(ecs::Uid dropContainer,
                                                     const core::settings::DropContainerVo& kind,
                                                     int capacity, int maxItemCountInOneSlot) override;

 private:
  const core::settings::IDropContainersBase& _kinds;
  core::IRandomProvider& _random;
};

}  // namespace game::items
