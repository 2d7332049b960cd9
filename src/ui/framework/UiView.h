#pragma once

#include "engine/scene/Link.h"
#include "ui/framework/IUiView.h"

namespace ui {

using engine::scene::Link;

// A panel: holds links to the elements that its controller fills in and listens to. The file
// assets/Panels/CoinsView.json says which elements those are.
//
//   class CoinsView : public UiView {
//    public:
//     Link<engine::canvas::TextView> TextCoins;
//   };
//   DESCRIBE_FIELDS(CoinsView, TextCoins)
class UiView : public engine::scene::Script, public IUiView {
 public:
  bool IsShow() const override { return Owner().IsActiveItself(); }
  void Show() override;
  void Hide() override;
  std::vector<IUiElement*> GetUiElements() override;
  engine::scene::Object* GetCustomObjectByName(std::string_view objName) override;
  void SetOrder(int index) override;
  void SetParent(engine::scene::Object* parent) override;
  void Destroy() override { Owner().Destroy(); }

 protected:
  virtual void OnShow() {}
  virtual void OnHide() {}
};

}  // namespace ui
