#pragma once

#include <concepts>

#include "engine/scene/Link.h"
#include "ui/framework/IUiCollection.h"
#include "ui/framework/IUiLinkableCollectionPool.h"

namespace ui {

// Where the rows are. The panel's file gives the name of that element: "Slots": "Rows".
struct UiRowsRoot {
  engine::scene::Link<engine::scene::Object> Root;
};

// What rows that show entities have in common, whether they come and go or not.
template <class TView>
class UiLinkableRows : public UiRowsRoot, public IUiLinkableCollectionPool<TView>, public IUiCollection {
 public:
  const std::vector<TView*>& GetItems() const override { return Rows; }
  int Count() const override { return static_cast<int>(Rows.size()); }
  void UnlinkAll() override {
    for (TView* row : Rows) row->Unlink();
  }
  void Clear() override {
    for (TView* row : std::exchange(Rows, {})) Remove(*row);
  }

 protected:
  static void Remove(TView& row) {
    row.Unlink();
    row.Destroy();
  }

  std::vector<TView*> Rows;
};

}  // namespace ui

template <std::derived_from<ui::UiRowsRoot> Rows>
struct engine::describe::TypeFor<Rows> {
  static constexpr const Type& Root = TypeOf<decltype(Rows::Root)>;
  static constexpr Type Make() {
    return {.Is = Kind::Coded,
            .Example = Root.Example,
            .Print = [](const void* rows) { return Root.Print(&static_cast<const Rows*>(rows)->Root); },
            .Parse = [](void* rows,
                        std::string_view text) { return Root.Parse(&static_cast<Rows*>(rows)->Root, text); }};
  }
};
