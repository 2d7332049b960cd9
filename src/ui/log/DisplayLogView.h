/*
 * Shows short messages as moving lines taken from a pool, so that several can be on their way at
 * once. OnCreated builds the pool, ShowMessage takes a line from it, and the line goes back when
 * its motion completes or the panel is disabled.
 */
#pragma once

#include <optional>

#include "engine/canvas/Rectangle.h"
#include "engine/tween/Tweens.h"
#include "ui/framework/TemplatePool.h"
#include "ui/log/LogWithShadow.h"

namespace engine::canvas::panels {
class Theme;
}

namespace ui::log {

// Lines that float from one point to another and fade on their way.
class DisplayLogView : public UiView {
 public:
  static constexpr int PoolCount = 10;
  // The fade starts after a third of this, at about 0.83 s, and lasts the other 1.67 s.
  static constexpr float MoveDurationS = 2.5f;

  DisplayLogView(UiPanels& panels, engine::tween::Tweens& tweens, const engine::canvas::panels::Theme& theme)
      : _panels(panels), _tweens(tweens), _theme(theme) {}

  Link<engine::canvas::Rectangle> StartPoint;
  Link<engine::canvas::Rectangle> EndPoint;

  void ShowMessage(const std::string& message, const std::string& icon);

  void OnCreated() override { _lines.emplace(_panels, Owner(), PoolCount); }
  // Takes back moving lines too; ShowMessage kills what is left of a line's motion before using it
  // again.
  void OnDisabled() override { _lines->ReleaseAll(); }

 private:
  UiPanels& _panels;
  engine::tween::Tweens& _tweens;
  const engine::canvas::panels::Theme& _theme;
  // Empty until OnCreated, as the pool is given Owner(). ShowMessage and OnDisabled use it
  // unchecked and must come later.
  std::optional<TemplatePool<LogWithShadow>> _lines;
};
DESCRIBE_FIELDS(DisplayLogView, StartPoint, EndPoint)

}  // namespace ui::log
