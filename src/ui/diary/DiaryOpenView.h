#pragma once

#include "engine/canvas/Button.h"
#include "engine/canvas/Group.h"
#include "engine/canvas/TextView.h"
#include "ui/framework/UiView.h"

namespace ui::diary {

// The button beside the world that opens the diary, with a sign when something waits there.
class DiaryOpenView : public UiView {
 public:
  Link<engine::canvas::Group> Canvas;
  Link<engine::canvas::Button> ButtonOpen;
  Link<engine::scene::Object> Notification;
  Link<engine::canvas::TextView> TextNotificationLabel;
};
DESCRIBE_FIELDS(DiaryOpenView, Canvas, ButtonOpen, Notification, TextNotificationLabel)

}  // namespace ui::diary
