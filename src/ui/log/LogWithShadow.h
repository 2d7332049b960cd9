/*
 * Holds the parts of one pooled line, which DisplayLogView fills, moves and fades.
 */
#pragma once

#include "engine/canvas/Group.h"
#include "engine/canvas/ImageView.h"
#include "engine/canvas/TextView.h"
#include "ui/framework/UiView.h"

namespace ui::log {

// One line on its dark ground.
class LogWithShadow : public UiView {
 public:
  Link<engine::canvas::TextView> TextLog;
  // Its owner is switched off for messages without an icon.
  Link<engine::canvas::ImageView> ImageIcon;
  Link<engine::canvas::Group> CanvasGroup;
};
DESCRIBE_FIELDS(LogWithShadow, TextLog, ImageIcon, CanvasGroup)

}  // namespace ui::log
