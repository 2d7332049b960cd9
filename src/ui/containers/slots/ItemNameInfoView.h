#pragma once

#include <optional>

#include "ecs/model/ObjectType.h"
#include "engine/canvas/Button.h"
#include "engine/canvas/TextView.h"
#include "ui/framework/UiView.h"

namespace ui::containers {

// What the selected thing is called, and a button that tells more.
class ItemNameInfoView : public UiView {
 public:
  Link<engine::canvas::TextView> TextItemName;
  Link<engine::canvas::Button> ButtonInfo;

  std::optional<ecs::ObjectType> ObjectType;
};
DESCRIBE_FIELDS(ItemNameInfoView, TextItemName, ButtonInfo)

}  // namespace ui::containers
