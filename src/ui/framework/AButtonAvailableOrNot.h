/*
 * Gives a button a different look while it cannot be pressed. SetAvailable sets the button's
 * Interactable flag and then calls the virtual InternalSetAvailable, in which the subclasses
 * change the body colour, the body and outline colours, or the sprite. Callers should go through
 * SetAvailable, because changing the flag directly would leave the look as it was.
 */
#pragma once

#include "engine/canvas/panels/Theme.h"
#include "ui/framework/FlatUiButtonOffset.h"

namespace ui {

// A button that grows under the finger, and shows by more than the one colour of its style whether it can be
// pressed.
class AButtonAvailableOrNot : public FlatUiButtonOffset {
 public:
  using FlatUiButtonOffset::FlatUiButtonOffset;

  engine::scene::Link<engine::canvas::Button> Value;

  void SetAvailable(bool val) {
    Value->Interactable = val;
    InternalSetAvailable(val);
  }
  // Reads the button's own flag, so there is no second copy to keep in step.
  bool IsAvailable() const { return Value->Interactable; }

 protected:
  // Runs after the flag is set, so IsAvailable already gives the new value inside an override.
  virtual void InternalSetAvailable(bool val) = 0;
};
DESCRIBE_DERIVED(AButtonAvailableOrNot, FlatUiButtonOffset, Value)

class ButtonBodyColorAvailableOrNot : public AButtonAvailableOrNot {
 public:
  using AButtonAvailableOrNot::AButtonAvailableOrNot;

  engine::Color AvailableBodyColor;
  engine::Color NotAvailableBodyColor;
  engine::scene::Link<engine::canvas::ImageView> ImageBody;

 protected:
  void InternalSetAvailable(bool val) override {
    ImageBody->Color = val ? AvailableBodyColor : NotAvailableBodyColor;
  }
};
DESCRIBE_DERIVED(ButtonBodyColorAvailableOrNot, AButtonAvailableOrNot, AvailableBodyColor,
                 NotAvailableBodyColor, ImageBody)

class ButtonColorAvailableOrNot : public ButtonBodyColorAvailableOrNot {
 public:
  using ButtonBodyColorAvailableOrNot::ButtonBodyColorAvailableOrNot;

  engine::Color AvailableOutlineColor;
  engine::Color NotAvailableOutlineColor;
  engine::scene::Link<engine::canvas::ImageView> ImageOutline;

 protected:
  void InternalSetAvailable(bool val) override {
    // Colours the body first; without this call only the outline would change.
    ButtonBodyColorAvailableOrNot::InternalSetAvailable(val);
    ImageOutline->Color = val ? AvailableOutlineColor : NotAvailableOutlineColor;
  }
};
DESCRIBE_DERIVED(ButtonColorAvailableOrNot, ButtonBodyColorAvailableOrNot, AvailableOutlineColor,
                 NotAvailableOutlineColor, ImageOutline)

class ButtonSpriteAvailableOrNot : public AButtonAvailableOrNot {
 public:
  // Written out instead of inherited, because this button needs the theme as well as the tweens.
  ButtonSpriteAvailableOrNot(engine::tween::Tweens& tweens, const engine::canvas::panels::Theme& theme)
      : AButtonAvailableOrNot(tweens), _theme(theme) {}

  // Both sprites are kept by name and looked up in the theme at each SetAvailable.
  std::string AvailableSprite;
  std::string NotAvailableSprite;
  engine::scene::Link<engine::canvas::ImageView> ImageButton;

 protected:
  void InternalSetAvailable(bool val) override {
    ImageButton->Sprite = _theme.Sprites().Find(val ? AvailableSprite : NotAvailableSprite);
  }

 private:
  // Kept by reference, so the theme must outlive the button.
  const engine::canvas::panels::Theme& _theme;
};
DESCRIBE_DERIVED(ButtonSpriteAvailableOrNot, AButtonAvailableOrNot, AvailableSprite, NotAvailableSprite,
                 ImageButton)

}  // namespace ui
