/*
 * Keeps two independent lists of icons by interact type, one for the button and one for the
 * crosshair. A type without a button icon is an error and throws, while one without a crosshair
 * icon is an ordinary case.
 */
#pragma once

#include "core/settings/FindFirst.h"
#include "core/settings/IInteractingIconBase.h"
#include "engine/describe/Describe.h"

namespace core::settings {

struct InteractingIconVo {
  ecs::InteractType Type{};
  std::string Icon;
};
DESCRIBE(InteractingIconVo, Type, Icon)

struct InteractingIcons {
  std::vector<InteractingIconVo> OfButton;
  std::vector<InteractingIconVo> OfCrosshair;
};
DESCRIBE(InteractingIcons, OfButton, OfCrosshair)

class InteractingIconBase : public IInteractingIconBase {
 public:
  InteractingIcons Data;

  const std::string& Get(ecs::InteractType type) const override {
    return GetFirst(Data.OfButton, &InteractingIconVo::Type, type,
                    "[InteractingIconBase] No icon for interact type: {0}")
        .Icon;
  }
  std::string GetAimable(ecs::InteractType type) const override {
    const InteractingIconVo* icon = FindFirst(Data.OfCrosshair, &InteractingIconVo::Type, type);
    // Returned by value, since without an entry there is no stored string to refer to.
    return icon ? icon->Icon : "";
  }
};

}  // namespace core::settings
