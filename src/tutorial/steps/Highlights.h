#pragma once

#include "engine/canvas/ImageView.h"
#include "engine/scene/Ref.h"
#include "engine/scene/Templates.h"
#include "ui/framework/UiElementView.h"

// Scripts that make an element of a panel stand out until they are reset. A step adds one to the element.
namespace tutorial {

// Base of the hands. The hand is drawn over all panels, beside the element: it goes where the element goes,
// and is hidden as long as the element is.
class AFingerElementHighlight : public ui::UiElementView {
 public:
  AFingerElementHighlight(engine::scene::Templates& templates, std::string trigger)
      : _templates(templates), _trigger(std::move(trigger)) {}

  std::string Name() const override { return Owner().Name(); }
  void Highlight() override;
  void Reset() override;

  void OnLateUpdate() override;
  void OnDisabled() override;
  void OnDestroyed() override;

 private:
  engine::scene::Templates& _templates;
  const std::string _trigger;  // of the hand's motion
  engine::scene::Ref<engine::scene::Object> _finger;
  bool _isPlaced = false;  // a panel that has just been opened lies in its place one frame later
};

// A hand that taps on the element.
class FingerElementHighlight : public AFingerElementHighlight {
 public:
  explicit FingerElementHighlight(engine::scene::Templates& templates)
      : AFingerElementHighlight(templates, "MoveCenter") {}
};

// A hand that wipes upwards. No lesson uses it yet; one about a list that scrolls could.
class FingerUpElementHighlight : public AFingerElementHighlight {
 public:
  explicit FingerUpElementHighlight(engine::scene::Templates& templates)
      : AFingerElementHighlight(templates, "MoveUp") {}
};

// A green frame round the element.
class FrameElementHighlight : public ui::UiElementView {
 public:
  explicit FrameElementHighlight(engine::scene::Templates& templates) : _templates(templates) {}

  std::string Name() const override { return Owner().Name(); }
  void Highlight() override;
  void Reset() override;

  void OnDestroyed() override;

 private:
  engine::scene::Templates& _templates;
  engine::scene::Ref<engine::scene::Object> _frame;
};

// Colours the element's own image green. No lesson uses it yet; it suits symbols, which a frame would hide.
class ImageColorHighlight : public ui::UiElementView {
 public:
  std::string Name() const override { return Owner().Name(); }
  void OnCreated() override;
  void Highlight() override;
  void Reset() override;

 private:
  engine::canvas::ImageView* _image = nullptr;
  engine::Color _initialColor;
};

}  // namespace tutorial
