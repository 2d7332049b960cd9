#pragma once

namespace ui::crafting {

// A panel with the button that begins a craft. There is one for stations and one for crafts by hand.
class ICraftStartViewController {
 public:
  virtual ~ICraftStartViewController() = default;
  // Whether the button makes things at once and for nothing, as in the tutorial.
  virtual void SetInstantCraftOnly(bool val) = 0;
  virtual void UpdateView() = 0;  // when the bag has changed
};

}  // namespace ui::crafting
