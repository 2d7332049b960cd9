#pragma once

#include <concepts>

#include "engine/scene/Link.h"

namespace ui {

// Where the rows are. The panel's file gives the name of that element: "Slots": "Rows".
struct UiRowsRoot {
  engine::scene::Link<engine::scene::Object> Root;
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
