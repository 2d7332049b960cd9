#pragma once

#include "engine/canvas/ImageView.h"
#include "engine/canvas/TextView.h"
#include "ui/framework/UiView.h"

namespace ui::containers {

// The picture of the dragged stack under the finger.
class SlotView : public engine::scene::Script {
 public:
  Link<engine::canvas::ImageView> Image;
  Link<engine::canvas::TextView> Count;
};
DESCRIBE_FIELDS(SlotView, Image, Count)

class DragView : public UiView {
 public:
  Link<SlotView> Slot;
};
DESCRIBE_FIELDS(DragView, Slot)

}  // namespace ui::containers
