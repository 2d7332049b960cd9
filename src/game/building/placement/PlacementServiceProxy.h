/*
 * Wraps a placement service behind the same interface. Questions go straight to the wrapped
 * service without being announced, while calls that begin, carry out or end a placement go through
 * CallProxy. Its base is private, so users see only IPlacementService.
 */
#pragma once

#include "core/proxies/CallProxy.h"
#include "game/building/IPlacementService.h"

namespace game::building {

// Announces each call, for those who count what the player builds.
class PlacementServiceProxy final : public IPlacementService,
                                    private core::proxies::CallProxy<IPlacementService> {
 public:
  using CallProxy::CallProxy;

  ecs::ObjectType PlacementObject() const override { return _service.PlacementObject(); }
  std::optional<ecs::Uid> ChangePlaceObjectUid() const override { return _service.ChangePlaceObjectUid(); }
  bool CanPlace() const override { return _service.CanPlace(); }

  void BeginPlacementItem(ecs::ObjectType objectType) override;
  void BeginPlacementItemById(ecs::Uid uid) override;
  DoPlacementResponse DoPlacement() override;
  void EndPlacement() override;
};

}  // namespace game::building
