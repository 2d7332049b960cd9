#pragma once

#include <optional>

#include "ecs/model/ObjectType.h"
#include "engine/canvas/Button.h"
#include "engine/canvas/TextView.h"
#include "ui/framework/UiView.h"

namespace ui::containers {

// The name of the selected thing, and a button that shows its description.
class ItemNameInfoView : public UiView {
 public:
  Link<engine::canvas::TextView> TextItemName;
  Link<engine::canvas::Button> ButtonInfo;

  std::optional<ecs::ObjectType> ObjectType;
};
DESCRIBE_FIELDS(ItemNameInfoView, TextItemName, ButtonInfo)

}  // namespace ui::containers
