#pragma once

#include <functional>
#include <map>
#include <string>

#include "ui/framework/UiBindExtensions.h"

namespace ui {

// Panels of which a scene binds one, by a key that is known only while the program runs, such as a server's
// answer. It is not used yet.
//
//   patch.Add<ShopController, ShopView, IInitializable>("big", "BigShopView").Add<…>("small", "ShopView");
//   ApplyUiPatch(scene, "big", patch, canvas);
template <class TKey>
class UiPatch {
 public:
  using Container = engine::compose::Container;
  using Bind = std::function<void(Container& scene, engine::scene::Object& parent)>;

  // The panel is a file in assets/Panels. Further bindings come first. Each key can be used once.
  template <class TController, class TView, class... ControllerInterfaces>
  UiPatch& Add(TKey key, std::string panel, std::function<void(Container&)> bindings = {}) {
    const Bind bind = [panel = std::move(panel), bindings = std::move(bindings)](
                          Container& scene, engine::scene::Object& parent) {
      if (bindings) bindings(scene);
      scene.CachedFrom([&parent, panel](Container& services) -> TView& {
        return services.Get<UiPanels>().Create<TView>(parent, panel);
      });
      scene.Single<TController>().template As<TController, ControllerInterfaces...>();
    };
    if (!_data.emplace(std::move(key), bind).second)
      throw engine::ArgumentError("An item with the same key has already been added.");
    return *this;
  }
  const Bind& GetData(const TKey& key) const { return _data.at(key); }

 private:
  std::map<TKey, Bind> _data;
};

template <class TKey>
void ApplyUiPatch(engine::compose::Container& scene, const std::type_identity_t<TKey>& key,
                  const UiPatch<TKey>& patch, engine::scene::Object& parent) {
  patch.GetData(key)(scene, parent);
}

}  // namespace ui
