#pragma once

#include "ecs/model/FrictionlessCraftRequest.h"
#include "ecs/model/StationType.h"

namespace ui::crafting {

// The windows in which the player makes things.
class ICraftWindows {
 public:
  virtual ~ICraftWindows() = default;
  // StationType Regular is for crafts by hand.
  virtual void Open(ecs::Uid stationUid, ecs::StationType stationType) = 0;
  virtual void OpenOffer(ecs::FrictionlessCraftRequest offer) = 0;
};

}  // namespace ui::crafting
